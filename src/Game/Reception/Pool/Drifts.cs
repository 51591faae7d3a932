namespace Game.Reception.Pool;

/// <summary>Goes slowly to and fro, such as a cloud.</summary>
/// <param name="way">Units to each side.</param>
/// <param name="seconds">For there and back.</param>
sealed class Drifts(float way, float seconds) : Component
{
    Vector2 rest;
    double start;

    /// <summary>Units up and down, twice as often.</summary>
    public float Bobs { get; init; }

    protected override void OnStart() => (rest, start) = (Node.Position, Chance.Range(0, seconds));

    protected override void OnUpdate()
    {
        var angle = (float)((Time.Now + start) / seconds % 1 * Math.Tau);
        Node.Position = rest + new Vector2(MathF.Sin(angle) * way, MathF.Sin(angle * 2) * Bobs);
    }
}
