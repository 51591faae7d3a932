namespace Ovra;

/// <summary>Turns its node for ever, also in a pause.</summary>
public sealed class EndlessRotation : Component
{
    /// <summary>The speed in degrees a second, counter-clockwise.</summary>
    public float speed { get; set; } = 60;

    protected override void OnUpdate() => Node.Rotation += speed * Time.RealDelta;
}
