namespace Common.Kit.Water;

/// <summary>
/// The great pool from close by: sky and sea behind its far edge, then the water up to the viewer, with a net of light on its ground.
/// </summary>
public sealed class PoolSide
{
    /// <summary>The heights of the far edge and of the line where the water meets it, in pixels of the stage.</summary>
    public const float Edge = 452, FarLine = 528;

    /// <summary>The sorting orders of things behind the pool, and of things on its far edge.</summary>
    public const int Behind = -170, OnEdge = -110;

    const float Bottom = 1092, Rim = 1020, ThingSize = 124, Net = 5.2f, NetDrift = 38, ViewShare = 0.45f;

    public static readonly StageArt Art = new("pool");

    readonly Node stage;
    readonly PoolLight light;
    readonly float left, right;

    /// <param name="left">The ends of the stage, in units.</param>
    public PoolSide(Node stage, float left, float right, PoolLight light)
    {
        (this.stage, this.left, this.right, this.light) = (stage, left, right, light);
        var view = stage.Add("View", default);
        view.Add(new FollowsEye { Share = ViewShare });
        StageArt.Repeat(view, $"pool/{light.Name}-view", new(left - 10, 5.4f), right - left + 20, -200);
        StageArt.Repeat(stage, $"pool/{light.Name}-basin", new(left, StageArt.At(0, Edge).Y), right - left, -150);
        var shine = StageArt.Repeat(stage, "pool/caustics", new(left - 9.6f, StageArt.At(0, Bottom).Y + Net), right - left + 9.6f, -148);
        shine.Tint = Color.White.WithAlpha(0.5f);
        shine.Node.MoveBy(new(9.6f, 0), NetDrift).With(Ease.Linear).Loop();
    }

    /// <summary>Adds the water along a line on which somebody swims or stands, in pixels of the stage.</summary>
    public WaterSheet AddWater(float line, int order) => stage.Add("Water", new(0, StageArt.At(0, line).Y)).Add(new WaterSheet(left, right)
    {
        ColorAt = depth => light.WaterAt((line + depth * 100 - FarLine) / (Bottom - FarLine)),
        Shine = light.Shine,
        SortingOrder = order,
    });

    /// <summary>Adds the near edge of the pool, with things that somebody has left there.</summary>
    /// <param name="things">The things, each with its distance to the right of the stage's middle.</param>
    public void AddRim(int order, params ReadOnlySpan<(string Picture, float X)> things)
    {
        StageArt.Repeat(stage, $"pool/{light.Name}-rim", new(left, StageArt.At(0, Rim - 20).Y), right - left, order);
        foreach (var (picture, x) in things)
        {
            var thing = stage.Add("Thing", new(x, StageArt.At(0, Rim + 46).Y));
            var (foot, size) = (ArtPoints.Anchor(picture), Picture.Load(picture).Size);
            var sprite = thing.Add(picture).Add(new Sprite(picture, order + 2) { Pivot = foot ?? size with { X = size.X / 2 } });
            if (foot != null) continue;
            sprite.Node.Scale = new(ThingSize / size.Y);
            thing.Add("Shadow").Add(new Sprite("pool/spot", order + 1) { Tint = Color.Hex("#3A2A6E88") }).Node.Scale = new(0.34f);
        }
    }

    /// <summary>Adds a far-away thing, which is tinted by the light of the day and moves less than near ones.</summary>
    /// <param name="share">How far the thing follows the camera: 0 moves with the pool, 1 with the camera.</param>
    public Sprite AddFar(string picture, Vector2 at, int order, float scale = 1, float share = 0)
    {
        var place = stage.Add("Far");
        if (share > 0) place.Add(new FollowsEye { Share = share });
        var sprite = Art.Put(place, picture, at, order);
        (sprite.Node.Scale, sprite.Veil) = (new(scale), share < 1 ? light.Veil : Color.White);
        return sprite;
    }

    /// <summary>Adds something that floats, drawn in one picture or in two halves, and lets it go up and down with the waves.</summary>
    /// <param name="y">The height of its water line, in pixels of the stage.</param>
    public Node AddFloat(string picture, float x, float y, float scale, int order)
    {
        var place = stage.Add("Float", new(x, StageArt.At(0, y).Y));
        place.Scale = new(scale);
        if (Picture.Exists(picture)) place.Add(new Sprite(picture, order) { Pivot = ArtPoints.Anchor(picture) });
        else
            foreach (var half in (ReadOnlySpan<string>)["back", "front"])
                place.Add(half).Add(new Sprite($"{picture}-{half}", order) { Pivot = ArtPoints.One($"{picture}-{half}", "water") });
        place.MoveYTo(place.Y + 0.07f, 1.5f + MathF.Abs(x) % 1).BackAndForth();
        return place;
    }

    /// <summary>Hangs flags or lanterns on a rope over the whole length of the pool.</summary>
    public Sprite Hang(string picture, float y, int order = -140) =>
        StageArt.Repeat(stage, picture, new(left, StageArt.At(0, y).Y), right - left, order);
}
