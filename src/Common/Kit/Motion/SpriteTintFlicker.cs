namespace Common.Kit.Motion;

/// <summary>
/// Lets the node's sprites flash in a colour, as when something is hit. Afterwards they always have their own colours again.
/// </summary>
public sealed class SpriteTintFlicker : Component
{
    (Renderer Part, Color Own)[] parts = [];
    Tween? flick;

    public int FlickCount { get; init; } = 2;
    public float FlickDuration { get; init; } = 0.2f;
    public Color FlickColor { get; init; } = Color.Hex("#FF3030");

    public Tween Flick()
    {
        if (flick is { IsOver: false }) flick.Kill();
        else parts = [.. Node.AllBelow<Renderer>().Select(part => (part, part.Tint))];
        Show(0);
        return flick = Tween.Value(0, 1, FlickDuration, Show).With(Ease.InOutSine).Loop(2 * FlickCount, LoopMode.BackAndForth)
            .BoundTo(Node);
    }

    void Show(float share)
    {
        foreach (var (part, own) in parts)
            if (part.IsAlive) part.Tint = Color.Lerp(own, FlickColor.WithAlpha(own.A), share);
    }

    protected override void OnDisable()
    {
        flick?.Kill();
        Show(0);
    }
}
