namespace Game.Reception.Arcade;

/// <summary>A beam that sweeps to and fro, with its light on the floor.</summary>
sealed class Wanders(Node floor) : Component
{
    const float Degrees = 6, Length = 6.4f;

    float phase, seconds, rest;

    protected override void OnStart() => (phase, seconds, rest) = (Chance.Range(0, MathF.Tau), Chance.Range(5f, 8), floor.X);

    protected override void OnUpdate()
    {
        phase = (phase + MathF.Tau / seconds * Time.Delta) % MathF.Tau;
        Node.Rotation = MathF.Sin(phase) * Degrees;
        floor.X = rest + MathF.Sin(float.DegreesToRadians(Node.Rotation)) * Length;
    }
}
