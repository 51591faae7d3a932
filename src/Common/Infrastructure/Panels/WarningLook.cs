/*
 * Builds two node trees in code: the panel for warnings and questions, and the one-line service
 * message. Both methods return a node without a parent, which the caller has to place. MakePanel
 * creates the parts first and passes them to WarningPanel at the end, with the texts still empty.
 * A column stacks the content, and GrowsWith fits the panel's height to it.
 */
namespace Common.Infrastructure;

/// <summary>The look of messages and questions: little text, a large picture, and large buttons over the panel's lower edge.</summary>
static class WarningLook
{
    static readonly Vector2 Size = new(1080, 560), ButtonSize = new Vector2(176, 188) * 1.4f;

    public static Node MakePanel()
    {
        var whole = new Node("WarningPanel");
        whole.Add(Frame.Filling());
        var dim = whole.AddCurtain(PanelBuilding.Dim, "Dim").Node;
        var panel = whole.AddImage("ui/panels/dialogue", size: Size, name: "Panel").Node;
        // Starts with no height, since the column sets it from its content; the width leaves 80
        // free on either side.
        var content = panel.AddFrame("Content", new(0, 20), new(Size.X - 160, 0)).Node;
        content.Add(new Column { Spacing = 24, FitsContent = true });
        panel.Add(new GrowsWith { Content = content.Frame });
        var title = content.AddLabel("", size: 72, box: new(900, 90), name: "Title");
        var image = content.AddImage("ui/panels/no-internet", size: new(300, 300), name: "Image");
        var message = content.AddLabel("", size: 60, box: new(900, 170), name: "Message");
        var ring = content.AddImage("ui/loading/ring", name: "Progress");
        (ring.Mode, ring.FillFrom) = (ImageMode.Filled, FillFrom.Round);
        var toggle = AddToggle(content, out var toggleText);
        // Belongs to the panel and not to the column, so the buttons stay at the lower edge and
        // don't count towards the content's height.
        var buttons = panel.AddFrame("Buttons", new(0, 10), at: At.Bottom).Node;
        buttons.Add(new Row { Spacing = 120 });
        var cancel = buttons.AddButton("ui/buttons/round-danger", "ui/symbols/close", size: ButtonSize, name: "Cancel");
        var accept = buttons.AddButton("ui/buttons/round-positive", "ui/symbols/ok", size: ButtonSize, name: "Accept");
        whole.Add(new WarningPanel
        {
            panel = panel,
            backdrop = dim,
            tigle_text = title,
            warning_text = message,
            image = image,
            process_indicator = ring,
            toggle = toggle,
            toggle_text = toggleText,
            accept_button = accept,
            cancel_button = cancel,
        });
        return whole;
    }

    /// <summary>
    /// Builds a line with a tick box and a text. The tick lies over the empty box and serves as the
    /// toggle's mark.
    /// </summary>
    static Toggle AddToggle(Node content, out Label text)
    {
        var line = content.AddFrame("Toggle", size: new(900, 120)).Node;
        // An invisible picture as large as the line, so that a touch anywhere on it counts; both
        // box pictures let touches through.
        line.Add(new Image { Tint = Color.Clear });
        line.AddImage("ui/progress/step-todo", new(60, 0), new(110, 110), At.Left).TakesTouches = false;
        var done = line.AddImage("ui/progress/badge-done", new(60, 0), new(90, 90), At.Left);
        done.TakesTouches = false;
        text = line.AddLabel("", new(60, 0), 46, box: new(740, 110), name: "Text");
        return line.Add(new Toggle { OnMark = done.Node });
    }

    public static Node MakeMessage()
    {
        var line = new Node("ServiceMessage");
        // Anchor and pivot are both at the bottom, so the line rests on its parent's lower edge.
        line.Add(new Frame { Size = new(1200, 90), Anchor = At.Bottom, Pivot = At.Bottom });
        line.Add(new Label { Color = Color.White, Outline = Color.Hex("#4A2560"), OutlineWidth = 8, BestFit = true });
        line.Add<ServiceMessage>();
        return line;
    }

    /// <summary>Makes the panel as high as its content, plus some room for the buttons.</summary>
    sealed class GrowsWith : Component
    {
        public required Frame Content { get; init; }

        protected override void OnEnable()
        {
            // Fits once right away too, because the content may have changed its size while this
            // was disabled.
            Content.Resized += Fit;
            Fit();
        }

        protected override void OnDisable() => Content.Resized -= Fit;

        /// <summary>
        /// Keeps the width and adds 300 to the content's height, but never goes below 420: content
        /// of 500 gives 800, content of 100 gives 420.
        /// </summary>
        void Fit() => Node.Frame.Size = Size with { Y = Math.Max(420, Content.FullSize.Y + 300) };
    }
}
