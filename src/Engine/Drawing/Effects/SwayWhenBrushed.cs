namespace Engine.Drawing.Effects;

/// <summary>
/// Makes the sprite on its node, such as a plant or a curtain, sway when the pointer brushes it or code calls <see cref="Brush"/>.
/// </summary>
public sealed class SwayWhenBrushed : Component
{
    const float Stiffness = 60;
    const float Damping = 3.5f;

    readonly Bend bend = new();
    Sprite sprite = null!;
    float speed;

    /// <summary>How far the free edge may go, in pixels of the art.</summary>
    public float Most { get; set; } = 60;

    /// <summary>The share of the picture's height that stands still, such as a pot.</summary>
    public float Foot { get => bend.Foot; set => bend.Foot = value; }

    /// <summary>True for a picture that is held at its upper edge, like a curtain.</summary>
    public bool Hangs { get => bend.Hangs; set => bend.Hangs = value; }

    protected internal override void OnCreate() => sprite = Node.Require<Sprite>();

    /// <param name="push">The speed that the free edge gets, in pixels of the art a second, to the right.</param>
    public void Brush(float push) => speed = Math.Clamp(speed + push, -Most * 8, Most * 8);

    protected internal override void OnUpdate()
    {
        if (Pointer.Moved.X != 0 && Camera.Main is { } camera && sprite.WorldBounds.Contains(camera.ToWorld(Pointer.Position)))
            Brush(Pointer.Moved.X * 4);
        if (speed == 0 && bend.Push == 0) return;
        sprite.Shading = bend;
        speed -= (bend.Push * Stiffness + speed * Damping) * Time.Delta;
        bend.Push = Math.Clamp(bend.Push + speed * Time.Delta, -Most, Most);
        if (MathF.Abs(speed) < 0.5f && MathF.Abs(bend.Push) < 0.1f) (speed, bend.Push, sprite.Shading) = (0, 0, null);
    }
}
