namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>The blender with ice in it: cubes fall in and become a white heap, which slides out of the tipped jug.</summary>
sealed class ShavedIceBlender(KitchenBlender blender) : Component
{
    const float AppearSeconds = 3, SlideSeconds = 1, Full = 0.55f;

    static readonly ParticleEffect falling = KitchenEffects.Grains with
    {
        Rate = 110,
        Seconds = SlideSeconds,
        Area = new(0.5f, 0.2f),
        Size = (0.3f, 0.95f),
        Life = (0.5f, 0.65f),
    };

    readonly List<ShavedIceWaterCube> cubes = [];
    Sprite crushed = null!, tipped = null!;

    /// <summary>Called when a cube has flown into the jug and begins to fall.</summary>
    public event Action? OnCubeAddingCompleted;

    public KitchenBlender Blender => blender;

    /// <summary>The ends of the line on which cubes are released, from the jug's bottom.</summary>
    static readonly Vector2 left = new(-0.48f, 3.2f), right = new(0.48f, 3.2f);

    protected override void OnPlaced()
    {
        if (crushed != null) return;
        PhysicsExtensions.IgnoreAllCollision2DExcept(true, ShavedIceWaterCube.Layer, ShavedIceWaterCube.Walls);
        var walls = blender.Jug.Add("Walls");
        walls.Layer = ShavedIceWaterCube.Walls;
        walls.Add(new WallCollider(KitchenEffects.Art.Points("blender-jug-back", "inside")));
        crushed = ShavedIceRecipe.Art.Put(blender.Jug, "crushed", order: KitchenBlender.Pieces + 1);
        crushed.Tint = Color.Clear;
        tipped = ShavedIceRecipe.Art.Put(blender.Jug, "crushed-tipped", order: KitchenBlender.Pieces + 1);
        tipped.Mask = blender.Liquid.Below;
        tipped.Enabled = false;
        blender.Sound = "shaved-ice-crush";
    }

    /// <summary>Takes a cube that the child carries. It belongs to the jug from then on, and is drawn in front of the tray.</summary>
    public void Hold(ShavedIceWaterCube cube) => blender.Take(cube.Node);

    /// <summary>Sends a cube that was held into the jug. Several cubes can fly at once.</summary>
    public void AddIceCube(ShavedIceWaterCube cube) => Run(async () =>
    {
        AudioController.PlaySound("shaved-ice-pop");
        await cube.Fly(blender.Jug.PointToWorld(Vector2.Lerp(left, right, cube.Across)));
        cubes.Add(cube);
        OnCubeAddingCompleted?.Invoke();
    });

    /// <summary>Switches the cubes' physics off, so that they move with the jug.</summary>
    public void HoldCubes()
    {
        foreach (var cube in cubes) cube.SetRigidbodyActive(false);
    }

    /// <summary>Fades the crushed ice in, while the cubes are ground.</summary>
    public void AppearCrushedIce() => crushed.FadeTo(1, AppearSeconds).From(0);

    public async Task Drop()
    {
        AudioController.PlaySound("shaved-ice-drop");
        var snow = blender.Node.Add("Snow", KitchenBlender.Mouth)
            .Add(new Particles(falling, IceCreamDepth.Effects) { StartsByItself = false });
        snow.Play();
        await blender.Liquid.RiseTo(0, SlideSeconds);
    }

    /// <summary>In the tipped jug the ice lies level. It takes its shape from an invisible liquid.</summary>
    protected override void OnUpdate()
    {
        if (crushed.Enabled && blender.Node.Rotation >= 12)
        {
            (crushed.Enabled, tipped.Enabled) = (false, true);
            (blender.Liquid.Level, blender.Liquid.Tint) = (Full, Color.Clear);
        }
        (tipped.Node.WorldPosition, tipped.Node.WorldRotation) = (blender.Liquid.Surface, 0);
    }
}
