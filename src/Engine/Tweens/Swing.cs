namespace Engine.Tweens;

/// <summary>
/// Moves a node away from its rest and back. Each step adds only the difference to the tween's own last step, so that any number of them
/// can run on one node, also while it moves.
/// </summary>
sealed class Swing : Tween
{
    readonly Node node;
    readonly float seconds;
    readonly Func<float, Sway> pose;
    Sway added;

    /// <param name="pose">
    /// The change that is added to the node's rest, by the share of the time that has passed. The first pose is taken at once: what grows
    /// or falls in is never seen at its place before.
    /// </param>
    public Swing(Node node, float seconds, Func<float, Sway> pose)
    {
        (this.node, this.seconds, this.pose, Curve) = (node, seconds, pose, Easing.Of(Ease.Linear));
        this.BoundTo(node);
        Play(0, quiet: true);
    }

    /// <summary>Swings through a series of peaks, each lower than the last.</summary>
    /// <param name="peakOf">The strength of each swing, by its number.</param>
    /// <param name="swings">How many swings a second.</param>
    public static Swing Through(Node node, float seconds, int swings, Func<int, Sway> peakOf)
    {
        var peaks = new Sway[Math.Max(1, (int)(swings * seconds) - 1)];
        for (var i = 0; i < peaks.Length; i++) peaks[i] = peakOf(i) * (1 - (float)i / peaks.Length);
        Sway Peak(int number) => number >= 0 && number < peaks.Length ? peaks[number] : default;
        return new(node, seconds, time =>
        {
            var way = time * (peaks.Length + 1);
            var swing = (int)MathF.Floor(way);
            return Sway.Between(Peak(swing - 1), Peak(swing), (1 - MathF.Cos((way - swing) * MathF.PI)) / 2);
        });
    }

    private protected override double Length => seconds;

    private protected override void Begin() { }

    private protected override void Play(double since, bool quiet) =>
        Show(seconds > 0 ? pose(Curve((float)(since / seconds))).OnGrid : default);

    void Show(Sway next)
    {
        node.Sway += next - added;
        added = next;
    }

    private protected override void OnEnd()
    {
        if (node.IsAlive) Show(default);
    }
}
