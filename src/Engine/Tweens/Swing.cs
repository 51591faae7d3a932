namespace Engine.Tweens;

/// <summary>
/// Takes a node out of its rest through a row of peaks and back. Only the difference to its own last step is added, so that any
/// number of them can run on one node, also while it moves.
/// </summary>
sealed class Swing : Tween
{
    readonly Node node;
    readonly float seconds;
    readonly Sway[] peaks;
    Sway added;

    /// <param name="peakOf">The strength of each swing, by its number.</param>
    /// <param name="swings">How many swings a second.</param>
    public Swing(Node node, float seconds, int swings, Func<int, Sway> peakOf)
    {
        (this.node, this.seconds, Curve) = (node, seconds, Easing.Of(Ease.Linear));
        peaks = new Sway[Math.Max(1, (int)(swings * seconds) - 1)];
        for (var i = 0; i < peaks.Length; i++) peaks[i] = peakOf(i) * (1 - (float)i / peaks.Length);
        this.BoundTo(node);
    }

    private protected override double Length => seconds;

    private protected override void Begin() { }

    private protected override void Play(double since, bool quiet) =>
        Show(seconds > 0 ? Curve((float)(since / seconds)) * (peaks.Length + 1) : 0);

    void Show(float way)
    {
        var swing = (int)MathF.Floor(way);
        var share = (1 - MathF.Cos((way - swing) * MathF.PI)) / 2;
        var next = Sway.Between(Peak(swing - 1), Peak(swing), share);
        node.Sway += next - added;
        added = next;
    }

    Sway Peak(int number) => number >= 0 && number < peaks.Length ? peaks[number] : default;

    private protected override void OnEnd() => Show(0);
}
