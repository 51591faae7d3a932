namespace Game.Reception.Halls;

/// <summary>Lets a hanging thing swing a little all the time, and more after a push.</summary>
public sealed class Swings : Component
{
    const float Pushed = 7, Calm = 0.6f;

    float phase, width;

    public float Degrees { get; init; } = 0.7f;
    public float Seconds { get; init; } = 4;

    protected override void OnStart() => (phase, width) = (Chance.Range(0f, MathF.Tau), Degrees);

    public void Push() => width = Pushed;

    protected override void OnUpdate()
    {
        width += (Degrees - width) * Math.Min(1, Calm * Time.Delta);
        phase = (phase + MathF.Tau / Seconds * Time.Delta) % MathF.Tau;
        Node.Rotation = MathF.Sin(phase) * width;
    }
}
