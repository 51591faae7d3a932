namespace Engine.Tweens;

/// <summary>Moves all running tweens on, once a frame.</summary>
static class TweenRunner
{
    static readonly List<Tween> running = [];

    public static void Add(Tween tween) => running.Add(tween);

    /// <summary>
    /// Moves all tweens on. Those that start meanwhile wait for the next frame, so that every tween lasts exactly as long as it says.
    /// </summary>
    public static void Advance()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++) running[i].Advance();
        var kept = 0;
        for (var i = 0; i < running.Count; i++)
            if (running[i].MustRun) running[kept++] = running[i];
        running.RemoveRange(kept, running.Count - kept);
    }

    public static void KillAll(Node node)
    {
        for (var i = running.Count - 1; i >= 0; i--) running[i].KillOf(node);
    }
}
