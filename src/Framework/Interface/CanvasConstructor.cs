namespace Ovra;

/// <summary>Builds plain grey panels for developers, without any art: rows, texts, buttons, switches. One object is one panel.</summary>
public class CanvasConstructor
{
    const float Spacing = 10;
    const float Rim = 5;

    static readonly Color Grey = Color.Hex("#BEC8C8");
    static readonly Color Green = Color.Hex("#96DCA0");
    static readonly Color Red = Color.Hex("#D7A0A0");

    /// <summary>Makes a panel that covers its parent, by default the canvas above all scenes.</summary>
    public CanvasConstructor(string nameObj, Node? canvasRect = null) =>
        baseObject = (canvasRect ?? ServiceContainer.canvas).AddFilling(nameObj).Node;

    public Node baseObject { get; }

    /// <summary>Adds a canvas behind all others.</summary>
    public static Node CreateSimpleCanvas()
    {
        var canvas = World.Scene!.Root.AddCanvas("SimpleCanvas", -500);
        canvas.Reference = new(700);
        return canvas.Node;
    }

    /// <summary>Adds a row whose children share the width.</summary>
    public static Node AddHorizontal(Node parent) => AddShares(parent.AddFilling("Horizontal"), isVertical: false);

    /// <summary>Adds a row across the parent's top, so far below its upper edge.</summary>
    public static Node AddHorizontal(Node parent, float height, float positionY) =>
        AddShares(AddStrip(parent, "Horizontal", height, positionY), isVertical: false);

    /// <summary>Adds a column whose children share the height.</summary>
    public static Node AddVertical(Node parent) => AddShares(parent.AddFilling("Vertical"), isVertical: true);

    public static Label AddText(Node parent, string label = "") => AddText(parent.AddFilling("Text"), label);

    public static Label AddText(string label, Node parent, float height, float positionY) =>
        AddText(AddStrip(parent, "Text", height, positionY), label);

    public static Button AddButton(Node parent, string label, Action onClick)
    {
        var button = AddPlate(parent, label).Add<Button>();
        AddText(button.Node, label);
        button.Clicked += onClick;
        return button;
    }

    /// <summary>
    /// Adds a switch: a green flag at the left when it is on, a red one at the right when it is off. The first state is not reported.
    /// </summary>
    public static Toggle AddToggle(Node parent, string label, bool isOn, Action<Toggle, bool>? onChange = null)
    {
        var plate = AddPlate(parent, "Toggle");
        var toggle = plate.Add(new Toggle { OnMark = AddFlag(plate, 0, Green), OffMark = AddFlag(plate, 0.5f, Red) });
        AddText(plate, label);
        toggle.Set(isOn);
        toggle.Changed += on => onChange?.Invoke(toggle, on);
        return toggle;
    }

    /// <summary>Adds a part that scrolls, and returns the node for its content.</summary>
    public static Node AddRectView(Node parent, float contentHeight, out Frame view)
    {
        view = parent.AddFilling("RectView");
        view.Node.Add(new Image { Tint = new(0.8f, 0.8f, 0.8f, 0.3f) });
        view.Node.Add<FrameMask>();
        var content = AddStrip(view.Node, "Content", contentHeight, 0);
        view.Node.Add(new ScrollView { Content = content });
        return content.Node;
    }

    public static InputField AddInputField(Node parent, bool isPin = false)
    {
        var plate = AddPlate(parent, "InputField");
        plate.Add<FrameMask>();
        return plate.Add(new InputField { Label = AddText(plate), IsPin = isPin });
    }

    static Node AddPlate(Node parent, string name) => parent.AddFilling(name).Node.Add(new Image { Tint = Grey }).Node;

    static Frame AddStrip(Node parent, string name, float height, float positionY) => parent.Add(name).Add(new Frame
    {
        Pivot = At.Top,
        AnchorMin = At.TopLeft,
        AnchorMax = At.TopRight,
        Position = new(0, -positionY),
        Size = new(0, height),
    });

    static Node AddShares(Frame frame, bool isVertical)
    {
        frame.Node.Add(new EqualShares(isVertical) { Spacing = Spacing, Rims = new(Rim) });
        return frame.Node;
    }

    static Label AddText(Frame frame, string label) => frame.Node.Add(new Label(label) { Color = Color.Black, BestFit = true });

    static Node AddFlag(Node plate, float from, Color color)
    {
        var flag = plate.Add("Flag").Add(new Frame { AnchorMin = new(from, 0), AnchorMax = new(from + 0.5f, 1) });
        return flag.Node.Add(new Image { Tint = color, TakesTouches = false }).Node;
    }
}
