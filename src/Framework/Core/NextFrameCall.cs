namespace Ovra;

/// <summary>Runs callbacks on the main thread at the next frame. Other threads use it to reach the game.</summary>
public sealed class NextFrameCall : AgentObject<NextFrameCall>
{
    static readonly List<(Action Call, int Frame)> queue = new(8);
    static readonly List<Action> buffer = new(8);

    public static void Add(Action action) => Queue(action, oneTime: false);

    /// <summary>Like <see cref="Add"/>, but an action that is already queued is not added again.</summary>
    public static void AddOneTimeCall(Action action) => Queue(action, oneTime: true);

    public static bool Contains(Action action)
    {
        lock (queue) return queue.Any(entry => entry.Call == action);
    }

    /// <summary>Saves the preferences at the next frame, once for any number of changes.</summary>
    public static void SavePrefs() => AddOneTimeCall(SavePreferences);

    /// <summary>Creates the agent. Other threads may only queue calls, so it has to exist before them.</summary>
    internal static void Prepare() => CheckAgent();

    static void SavePreferences() => Preferences.Save();

    static void Queue(Action? action, bool oneTime)
    {
        if (action == null)
        {
            Log.Error("NextFrameCall Please remove call to empty Action");
            return;
        }
        lock (queue)
            if (!oneTime || !Contains(action)) queue.Add((action, Time.Frame));
        if (Instance == null) CheckAgent();
    }

    protected override void OnUpdate()
    {
        lock (queue)
        {
            var due = queue.FindIndex(entry => entry.Frame >= Time.Frame);
            if (due < 0) due = queue.Count;
            for (var i = 0; i < due; i++) buffer.Add(queue[i].Call);
            queue.RemoveRange(0, due);
        }
        foreach (var call in buffer) Utils.Try(call, "NextFrameCall");
        buffer.Clear();
    }
}
