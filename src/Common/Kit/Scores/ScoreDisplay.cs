namespace Common.Kit.Scores;

/// <summary>A number in a corner of the screen, with an icon of what it counts.</summary>
public sealed class ScoreDisplay : Component
{
    static readonly Vector2 size = new(272, 96);

    Label text = null!;
    Node icon = null!;
    CountingJump? jump;

    /// <summary>The number; a change makes it bounce.</summary>
    public int Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            text.Text = value.ToString();
            (jump ??= new(text.Node, icon)).Start();
        }
    }

    /// <summary>The icon, to which sparks fly.</summary>
    public Node Icon => icon;

    /// <param name="at">The point of the canvas from which the position of its middle counts.</param>
    public static ScoreDisplay AddTo(Node canvas, string icon, Vector2 position, Vector2 at, string name = "Score")
    {
        var pill = canvas.AddImage("ui/counters/pill", position, size, at, name);
        pill.TakesTouches = false;
        var picture = pill.Node.AddImage(icon, new(32, 4), new(100), At.Left, "Icon");
        (picture.TakesTouches, picture.KeepsShape) = (false, true);
        return pill.Node.Add(new ScoreDisplay
        {
            text = pill.Node.AddLabel("0", new(28, 6), 56, box: new(150, 74), name: "Count"), icon = picture.Node,
        });
    }

    /// <summary>Adds a display to the dark screen that is drawn on a machine, 230 x 140 pixels large.</summary>
    public static ScoreDisplay AddToScreen(Node machine, string icon, Vector2 place, int order)
    {
        var screen = machine.AddWorldCanvas("Score", place, new(230, 140), order).Node;
        return screen.Add(new ScoreDisplay
        {
            icon = screen.AddImage(icon, new(-58, 0), new(96), name: "Icon").Node,
            text = screen.AddLabel("0", new(48, 2), 84, Color.White, new(112, 110), name: "Count"),
        });
    }
}
