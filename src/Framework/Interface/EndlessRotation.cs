namespace Ovra;

/// <summary>Turns for ever, also in a pause.</summary>
public sealed class EndlessRotation : Component
{
    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float speed { get; set; } = 60;

    protected override void OnUpdate() => Node.Rotation += speed * Time.RealDelta;
}
