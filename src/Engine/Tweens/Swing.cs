namespace Engine.Tweens;

/// <summary>
/// Takes a node out of its rest and back. Only the difference to its own last step is added, so that any number of them can run on
/// one node, also while it moves.
/// </summary>
sealed class Swing : Tween
{
    readonly Node node;
    readonly float seconds;
    readonly Func<float, Sway> pose;
    Sway added;

    /// <param name="pose">
    /// What is added to the rest, by the share of the time that has passed. The first pose is taken at once: what grows or falls in is never
    /// seen at its place before.
    /// </param>
    public Swing(Node node, float seconds, Func<float, Sway> pose)
    {
        (this.node, this.seconds, this.pose, Curve) = (node, seconds, pose, Easing.Of(Ease.Linear));
        this.BoundTo(node);
        Play(0, quiet: true);
    }

    /// <summary>A row of peaks, ever lower.</summary>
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
