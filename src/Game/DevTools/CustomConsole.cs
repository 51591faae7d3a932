/*
 * Collects log entries and shows them as one coloured, scrolling text behind a button. HandleLog
 * only queues an entry under a lock; OnUpdate passes the queue through Take into logs and text,
 * and Show then refreshes the labels. logs holds the entries taken since the last clear, while
 * text holds only the newest part, so Rebuild can make the text again from logs when Collapse
 * changes.
 */
using System.Text;

namespace Game.DevTools;

/// <summary>Shows the log over the game. While it is on, it keeps what is written; a button opens the list.</summary>
public sealed class CustomConsole : Component
{
    /// <summary>
    /// Text longer than 14000 loses its oldest 5000 in one go, so the front isn't cut again for
    /// each new line: 14001 characters become 9001.
    /// </summary>
    const int MostCharacters = 14000, CutAtOnce = 5000;

    readonly record struct Entry(LogKind Type, string Message, string StackTrace);

    readonly List<Entry> logs = [], incoming = [];
    readonly StringBuilder text = new();
    Node panel = null!;
    Label content = null!, count = null!;

    public List<LogKind> Filter { get; } = [LogKind.Warning, LogKind.Exception, LogKind.Error, LogKind.Info];

    /// <summary>A message that repeats the one before it is shown once.</summary>
    public bool Collapse
    {
        get;
        set
        {
            // The initial true goes straight into the backing field, so Rebuild first runs when a
            // caller really changes the value.
            if (field == value) return;
            field = value;
            Rebuild();
        }
    } = true;

    public int Count => logs.Count;

    public string Shown => text.ToString();

    protected override void OnCreate()
    {
        var opener = Node.AddFrame("ConsoleButton", new(0, -42), new(300, 62), At.Top).Node;
        opener.Add(new Image { Tint = Color.Hex("#1E1433CC") });
        opener.Add<Button>().Clicked += () => panel.Active = !panel.Active;
        count = opener.AddFilling("Text", 6).Node.Add(new Label("Console 0", 32) { Color = Color.White, BestFit = true });
        panel = Node.Add("ConsolePanel").Add(new Frame().Inset(new(30, 90, 30, 30))).Node;
        panel.Add(new Image { Tint = Color.Hex("#F4F0FAF0") });
        AddList(panel.Add("List").Add(new Frame().Inset(new(24, 90, 24, 24))).Node);
        CanvasConstructor.AddButton(panel.AddFrame("Clear", new(-440, -46), new(240, 64), At.TopRight).Node, "ClearLog", ClearLog);
        CanvasConstructor.AddToggle(panel.AddFrame("Collapse", new(-160, -46), new(240, 64), At.TopRight).Node, "Collapse", Collapse,
            (_, on) => Collapse = on);
        panel.Active = false;
    }

    void AddList(Node view)
    {
        view.Add<FrameMask>();
        view.Add(new Image { Tint = Color.Clear });
        var frame = view.Add("Content").Add(new Frame { AnchorMin = At.TopLeft, AnchorMax = At.TopRight, Pivot = At.Top });
        content = frame.Node.Add(new Label("", 24) { Color = Color.Black, Align = At.TopLeft, Font = Font.Bold });
        view.Add(new ScrollView { Content = frame });
    }

    protected override void OnEnable() => Log.Written += HandleLog;

    protected override void OnDisable() => Log.Written -= HandleLog;

    void HandleLog(LogKind kind, string message, string source)
    {
        // The filter works on arrival. What it turns away never reaches logs, so a later change of
        // Filter doesn't bring it back.
        if (!Filter.Contains(kind)) return;
        // The lock lets the log be written from another thread, as the labels and logs are left to
        // OnUpdate.
        lock (incoming) incoming.Add(new(kind, message, source));
    }

    protected override void OnUpdate()
    {
        lock (incoming)
        {
            if (incoming.Count == 0) return;
            foreach (var entry in incoming) Take(entry);
            incoming.Clear();
        }
        Show();
    }

    void Take(Entry entry)
    {
        // This must come before logs.Add, while logs[^1] is still the previous entry. Only
        // messages are compared: A, A, B, A shows as A, B, A, though Count is 4.
        if (!Collapse || logs.Count == 0 || logs[^1].Message != entry.Message) Write(entry);
        if (text.Length > MostCharacters) text.Remove(0, CutAtOnce);
        logs.Add(entry);
    }

    void Write(Entry entry)
    {
        var line = $"【{(entry.Type == LogKind.Info ? "LOG" : entry.Type.ToString().ToUpperInvariant())}】: {entry.Message}";
        text.AppendLine(entry.Type switch
        {
            LogKind.Warning => $"<color=#A86400>{line}</color>",
            LogKind.Exception or LogKind.Error => $"<color=#C81E3C>{line}</color>",
            _ => line,
        });
        if (entry.StackTrace != "") text.AppendLine(entry.StackTrace);
    }

    void Rebuild()
    {
        text.Clear();
        for (var i = 0; i < logs.Count; i++)
            if (!Collapse || i == 0 || logs[i].Message != logs[i - 1].Message) Write(logs[i]);
        // Here the text is cut to exactly its last 14000 characters, as the loop has written all
        // entries without a check.
        if (text.Length > MostCharacters) text.Remove(0, text.Length - MostCharacters);
        Show();
    }

    public void ClearLog()
    {
        text.Clear();
        logs.Clear();
        Show();
    }

    void Show()
    {
        // Collapse can be set before OnCreate has made the labels; then there is nothing to
        // refresh yet.
        if (content == null) return;
        content.Text = text.ToString();
        // The text has to be set first, as the height that can be scrolled comes from its measured
        // size.
        content.Frame.Size = content.Frame.Size with { Y = content.TextSize.Y + 40 };
        count.Text = $"Console {logs.Count}";
    }
}
