/*
 * Assembles the developers' canvas: a handle at the left edge, the panel that slides out of it,
 * and the log console and switch list, which start hidden. Make builds these and hands the console
 * and the list to Fill, whose switches show and hide them. Fill stacks the rows: AddRow and
 * AddSwitch make the buttons, Share sets their widths, and AddTime adds the speed slider and the
 * counters. Make works out the panel's height on its own, so it has to agree with the rows that
 * Fill adds.
 */
using Game.Reception.Hub;

namespace Game.DevTools;

/// <summary>The developers' panel: what stands on it, and where.</summary>
static class DevToolsUI
{
    const int AboveTheCover = 32767;
    const float HandleSize = 76, Width = 1010, RowHeight = 78, Gap = 10, Rim = 14;

    static readonly Color dark = Color.Hex("#1E1433E6"), plate = Color.Hex("#4A3B78"), blue = Color.Hex("#3E6FB0"),
        red = Color.Hex("#A83A4A"), green = Color.Hex("#3F8A55");

    public static Node Make(Node root)
    {
        var canvas = root.AddCanvas("DevToolsUI", AboveTheCover);
        var handle = canvas.Node.AddFrame("DevHandle", new(HandleSize / 2, 40), new(HandleSize), At.Left);
        handle.Node.Add(new Image { Tint = dark.WithAlpha(0.55f) });
        var arrow = handle.Node.AddImage("ui/symbols/play", size: new(HandleSize * 0.6f));
        // The arrow lies on the handle and must let touches through to it.
        arrow.TakesTouches = false;
        var console = canvas.Node.AddFilling("LogConsole").Node.Add<CustomConsole>();
        console.Node.Active = false;
        // The console fills the screen and is added after the handle, so it is moved to the front
        // of the children to stay behind the handle and its panel.
        console.Node.SiblingIndex = 0;
        var tests = ABTestCanvas.Make(canvas.Node);
        tests.Active = false;

        // Must equal the number of rows that Fill adds in any build; the lessons' row of a
        // development build is counted below.
        const int rows = 7;
        // Seven rows give 7 * 88 - 10 + 28 = 634, and eight give 722. The last row has no gap
        // after it.
        var height = (Desktop.IsDevelopmentBuild ? rows + 1 : rows) * (RowHeight + Gap) - Gap + 2 * Rim;
        var panel = handle.Node.Add("DevPanel").Add(new Frame { Anchor = At.Right, Pivot = At.Left, Size = new(Width, height) });
        panel.Node.Add(new FrameMask { Radius = 18 });
        panel.Node.Add(new Image { Tint = dark });
        // The rows keep their full width while the panel's own width changes, so the mask uncovers
        // them instead of the buttons being squeezed.
        Fill(panel.Node.Add("Rows").Add(new Frame { Anchor = At.Left, Pivot = At.Left, Size = new(Width, height) }).Node, console, tests);

        // The panel already has its full width here, which DevToolsPanel takes as the width to
        // open to.
        var opener = handle.Node.Add(new DevToolsPanel { Panel = panel, Handle = handle.Node.Add<ScreenSpaceDraggableUI>() });
        opener.OnStateChanged += open => arrow.Node.TurnTo(open ? 180 : 0, 0.3f).InRealTime();
        return canvas.Node;
    }

    static void Fill(Node content, CustomConsole console, Node tests)
    {
        content.Add(new Column { Spacing = Gap, Rims = new(Rim) });
        AddRow(content, [.. new[] { -500, -50, 50, 500, 5000 }.Select(amount => Coins(amount))]);
        AddRow(content, ("Menu", blue, () => DevToolsFunctionals.SwitchToScene(Scenes.MainMenu)),
            ("Floor 1", blue, () => DevToolsFunctionals.SwitchToScene(Scenes.ReceptionFloor_1)),
            ("All scenes", blue, () => DevToolsFunctionals.SwitchToScene(Scenes.DebugScene)),
                ("Reload", blue, DevToolsFunctionals.ReloadScene), ("Back", blue, DevToolsFunctionals.GoToPreviousScene));
        AddRow(content, ("Skip game", green, DevToolsFunctionals.Skip), ("Pause", plate, DevToolsFunctionals.Pause),
            ("Quit", red, DevToolsFunctionals.Quite));
        if (Desktop.IsDevelopmentBuild)
        {
            AddRow(content, ("All lessons", plate, DevToolsFunctionals.ResetLessons),
                ("Elevator lesson", plate, DevToolsFunctionals.ResetElevatorLesson),
                ("Its step", plate, DevToolsFunctionals.ShowElevatorLesson),
                    ("Its doll rests", plate, () => TutorialForElevator.Instance?.DebugSetPersAnimIdle()));
        }
        // The cast matters: an assignment also has a value, so without it the lambda would be
        // taken for a Func, and the tuples wouldn't fit AddRow.
        AddRow(content, [.. new[] { 15, 30, 60, 120 }.Select(rate => ($"{rate} fps", plate, (Action)(() => Screen.FrameRate = rate)))]);
        // One button for each value of Event, so a new feast gets its button by itself, but all of
        // them share the width of one row.
        AddRow(content, [.. Enum.GetValues<Event>()
            .Select(feast => (feast == Event.None ? "Today" : $"{feast}", plate, (Action)(() => DevToolsFunctionals.GoToFeast(feast))))]);
        // The row starts without buttons, so the Share inside AddRow has nothing to size yet.
        var switches = AddRow(content);
        AddSwitch(switches, "Debug log", DevToolsFunctionals.EnableDebugLog);
        AddSwitch(switches, "Console", on => console.Node.Active = on);
        AddSwitch(switches, "AB Test", on => tests.Active = on);
        if (Desktop.IsDevelopmentBuild)
        {
            AddSwitch(switches, "As on a phone", Phone.SwitchOn, Phone.IsOn);
            AddSwitch(switches, "Presents soon", on => ClaimDataProvider.AreWaitsShort = on);
        }
        // Has to follow the last switch, as the widths depend on how many there are: three get
        // (982 - 20) / 3, about 320 each, and five get (982 - 40) / 5 = 188.4.
        Share(switches);
        AddTime(content.AddFrame("Time", size: new(Width - 2 * Rim, RowHeight)).Node);
    }

    /// <summary>
    /// The sign is written apart from the amount, so that gains show a plus as well: -50 gives a
    /// red "-50$" and 50 a green "+50$".
    /// </summary>
    static (string, Color, Action) Coins(int amount) =>
        ($"{(amount < 0 ? "-" : "+")}{Math.Abs(amount)}$", amount < 0 ? red : green,
            () => DevToolsFunctionals.UpdateDiamonds(ResourceType.Diamonds, amount));

    static Node AddRow(Node content, params (string Text, Color Color, Action Act)[] buttons)
    {
        var row = content.AddFrame("Row", size: new(Width - 2 * Rim, RowHeight)).Node;
        row.Add(new Row { Spacing = Gap });
        foreach (var (text, color, act) in buttons) AddButton(row, text, color, act);
        Share(row);
        return row;
    }

    /// <summary>The buttons of a row are equally wide.</summary>
    static void Share(Node row)
    {
        foreach (var button in row.Children)
            button.Frame.Size = new((Width - 2 * Rim - Gap * (row.Children.Count - 1)) / row.Children.Count, RowHeight);
    }

    static Image AddButton(Node row, string text, Color color, Action act)
    {
        var face = row.AddFrame(text).Node.Add(new Image { Tint = color });
        face.Node.Add(new FrameMask { Radius = 14 });
        face.Node.Add<Button>().Clicked += act;
        face.Node.AddFilling("Text", 8).Node.Add(new Label(text, 32) { Color = Color.White, BestFit = true, Wraps = false });
        return face;
    }

    /// <summary>
    /// The parameter isOn is captured by the handler and so serves as the switch's own memory. It
    /// sets the first colour, but act isn't called until the first tap.
    /// </summary>
    static void AddSwitch(Node row, string text, Action<bool> act, bool isOn = false)
    {
        // Declared ahead because the handler uses the face, which AddButton returns only after it
        // has been given the handler.
        Image face = null!;
        face = AddButton(row, text, isOn ? green : plate, () =>
        {
            isOn = !isOn;
            face.Tint = isOn ? green : plate;
            act(isOn);
        });
    }

    /// <summary>
    /// The labels come first, as the slider's component and both counters need theirs when they are
    /// made.
    /// </summary>
    static void AddTime(Node row)
    {
        var scale = row.AddLabel("", new(86, 0), 30, Color.White, new(170, 50), At.Left, "TimeScale");
        var slider = row.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", "ui/win/star", new(400, 0), 440, At.Left, "TimeSlider");
        slider.Node.Frame.Size = slider.Node.Frame.Size with { Y = 70 };
        row.Add(new DevTimeScaleSlider { Slider = slider, Text = scale });
        row.Add(new FPSCounter { Counter = row.AddLabel("", new(-290, 0), 34, Color.White, new(100, 50), At.Right, "FPS") });
        row.Add(new MemoryUsageCounter { Text = row.AddLabel("", new(-118, 0), 26, Color.White, new(230, 50), At.Right, "Memory") });
    }
}
