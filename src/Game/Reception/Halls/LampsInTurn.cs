namespace Game.Reception.Halls;

/// <summary>The lamps around a sign or a mirror: a wave of light runs through them.</summary>
public sealed class LampsInTurn(IReadOnlyList<Sprite> lamps) : Component
{
    const int Wave = 5;

    static readonly Color dim = new(0.82f, 0.72f, 0.78f);

    /// <summary>Seconds until the wave is one lamp further.</summary>
    public float Step { get; init; } = 0.14f;

    protected override void OnEnable() => Run(Shine());

    IEnumerator Shine()
    {
        for (var turn = Chance.Range(0, Wave); ; turn++)
        {
            for (var i = 0; i < lamps.Count; i++) lamps[i].Tint = (i + turn) % Wave < 2 ? Color.White : dim;
            yield return Wait.Seconds(Step);
        }
    }
}
