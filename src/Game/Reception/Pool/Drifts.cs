namespace Game.Reception.Pool;

/// <summary>Moves its node slowly to and fro, such as a cloud.</summary>
/// <param name="way">The distance to each side, in units.</param>
/// <param name="seconds">The time for the way there and back.</param>
sealed class Drifts(float way, float seconds) : Component
{
    Vector2 rest;
    double start;

    /// <summary>The distance up and down, in units. The node bobs twice while it goes to and fro once.</summary>
    public float Bobs { get; init; }

    protected override void OnStart() => (rest, start) = (Node.Position, Chance.Range(0, seconds));

    protected override void OnUpdate()
    {
        var angle = (float)((Time.Now + start) / seconds % 1 * Math.Tau);
        Node.Position = rest + new Vector2(MathF.Sin(angle) * way, MathF.Sin(angle * 2) * Bobs);
    }
}
