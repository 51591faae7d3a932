namespace Game.Reception.Halls;

/// <summary>Lights the lamps around a sign or a mirror: a wave of light runs through those that are on.</summary>
public sealed class IconAnimation(IReadOnlyList<Sprite> lamps) : Component
{
    const int Wave = 5;

    static readonly Color dim = new(0.82f, 0.72f, 0.78f);

    Routine? showing;

    /// <summary>Seconds from one lamp to the next.</summary>
    public float onLampShowingDelay { get; init; } = 0.14f;

    protected override void OnEnable() => Run(Shine());

    /// <summary>Switches the lamps on or off, one after the other.</summary>
    public void Show(bool on)
    {
        showing?.Stop();
        showing = Run(ShowInTurn(on));
    }

    IEnumerator ShowInTurn(bool on)
    {
        foreach (var lamp in lamps)
        {
            lamp.Enabled = on;
            yield return Wait.Seconds(onLampShowingDelay);
        }
    }

    IEnumerator Shine()
    {
        for (var turn = Chance.Range(0, Wave); ; turn++)
        {
            for (var i = 0; i < lamps.Count; i++) lamps[i].Tint = (i + turn) % Wave < 2 ? Color.White : dim;
            yield return Wait.Seconds(onLampShowingDelay);
        }
    }
}
