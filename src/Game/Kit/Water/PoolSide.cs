namespace Game.Kit.Water;

/// <summary>The great pool from close by: behind it the wall of glass and the sea, below it tiles on which the light dances.</summary>
public static class PoolSide
{
    /// <summary>Where the far edge lies, and where the water meets it, in pixels of the stage.</summary>
    public const float Edge = 452, FarLine = 528;

    const float Tile = 9.6f, WallScale = 0.86f, Overlap = 0.14f;

    public static readonly StageArt Art = new("pool");

    /// <summary>Clear water, through which legs and tiles are seen, and its surface, that is seen from above.</summary>
    public static readonly Color[] Clear = [Color.Hex("#9BF0F599"), Color.Hex("#3CC3E47A"), Color.Hex("#1C9FD499")],
        Surface = [Color.Hex("#4CC6E6F2"), Color.Hex("#8CE9F2F2")];

    /// <summary>Of the water between two rows of dolls.</summary>
    public static readonly Color[] Between = [Color.Hex("#7FE4F0C8"), Color.Hex("#3DBFE2D8")];

    /// <param name="left">The ends of the stage, in units.</param>
    public static void Build(Node stage, float left, float right)
    {
        var far = stage.Add("Far", new(left, StageArt.At(0, Edge).Y));
        var wall = 650 * WallScale / 100;
        Repeat(far, "floor3/sea", new(0, wall), right - left, -200, WallScale);
        for (var x = 1.8f; x < right - left; x += 5.3f)
        {
            var palm = far.Add("Palm", new(x, wall - 4.2f))
                .Add(new Sprite("floor3/palm-outside", -196) { Pivot = ArtPoints.Anchor("floor3/palm-outside") });
            palm.Node.Scale = new(x % 2 > 1 ? 1 : 0.84f);
        }
        Repeat(far, "floor3/pool-background", new(0, wall - Overlap), right - left, -190, WallScale);
        Repeat(far, "pool/basin", default, right - left, -180);
        var light = Repeat(far, "pool/caustics", new(-Tile, -2.3f), right - left + Tile, -178);
        light.Tint = Color.White.WithAlpha(0.5f);
        light.Node.MoveBy(new(Tile, 0), 46).With(Ease.Linear).Loop();
    }

    /// <summary>Flags on a rope, over the whole length.</summary>
    public static void HangPennants(Node stage, float left, float right, float y) =>
        Repeat(stage, "pool/pennants", new(left, StageArt.At(0, y).Y), right - left, -150);

    /// <summary>Puts a picture side by side with itself, from its upper left corner on.</summary>
    public static Sprite Repeat(Node parent, string picture, Vector2 at, float length, int order, float scale = 1)
    {
        var node = parent.Add(picture, at);
        node.Scale = new(scale);
        var sprite = node.Add(new Sprite(picture, order) { Mode = SpriteMode.Tiled, Pivot = Vector2.Zero });
        sprite.Size = new(length / scale, sprite.Picture!.Size.Y / 100);
        return sprite;
    }
}
