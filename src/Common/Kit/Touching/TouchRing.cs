namespace Common.Kit.Touching;

/// <summary>
/// Shows a ring at every touch of the stage, even where there is nothing to do. It has the same size on the screen at any zoom.
/// </summary>
public sealed class TouchRing : Component
{
    /// <summary>The ring's size, as a share of half the height of the view.</summary>
    const float Size = 0.3f;

    static readonly ParticleEffect ring = Effects.Tap with { Size = 1 };

    protected override void OnUpdate()
    {
        if (Pointer.WentDown && !Pointer.IsOnInterface && Camera.Main is { } camera)
            Particles.Show(ring, camera.ToWorld(Pointer.Position)).Node.Scale = new(Size * camera.Size);
    }
}
