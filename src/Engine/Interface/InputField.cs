namespace Engine.Interface;

/// <summary>One line of text that the player types. A tap starts it; Enter, Escape or a tap elsewhere ends it.</summary>
public sealed class InputField : Component, IPointerClick
{
    const float BlinkSeconds = 0.5f;

    Image? caret;
    int at;
    double focusedSince;
    string pin = "";

    /// <summary>The field that gets the keys now, or null.</summary>
    public static InputField? Focused { get; private set; }

    public event Action<string>? Changed;

    /// <summary>Raised when the player ends the typing with Enter.</summary>
    public event Action<string>? Submitted;

    /// <summary>Shows the text. It lies within a frame that cuts off what doesn't fit.</summary>
    public required Label Label { get; init; }

    /// <summary>Shown instead of the text while the field is empty.</summary>
    public Label? Hint { get; init; }

    public int Longest { get; set; } = 100;

    /// <summary>Whether only digits can be typed, and a dot stands for each.</summary>
    public bool IsPin { get; init; }

    public string Text
    {
        get => IsPin ? pin : Label.Text;
        set
        {
            value = value.Length > Longest ? value[..Longest] : value;
            if (value == Text) return;
            (pin, Label.Text) = IsPin ? (value, new('•', value.Length)) : ("", value);
            at = Math.Min(at, value.Length);
            Show();
            Changed?.Invoke(value);
        }
    }

    protected internal override void OnCreate()
    {
        (Label.Wraps, Label.BestFit, Label.Align, Label.ReadsTags) = (false, false, At.Left, false);
        caret ??= Label.Node.Add("Caret").Add(new Frame { Anchor = At.Left, Size = new(5, Label.Size * 1.1f) })
            .Node.Add(new Image { Tint = Label.Tint, TakesTouches = false });
        Show();
    }

    protected internal override void OnDisable() => Leave();

    public void OnPointerClick(PointerEvent e) => Enter();

    public void Enter()
    {
        Focused = this;
        (at, focusedSince) = (Text.Length, Time.RealNow);
        Show();
    }

    public void Leave()
    {
        if (Focused != this) return;
        Focused = null;
        Show();
    }

    protected internal override void OnUpdate()
    {
        if (Focused != this) return;
        if (Pointer.WentDown && !IsTouched) Leave();
        else ReadKeys();
        caret!.Node.Active = Focused == this && (Time.RealNow - focusedSince) % (2 * BlinkSeconds) < BlinkSeconds;
    }

    bool IsTouched => Interface.Touched(Pointer.Position)?.GetInParents<InputField>() == this;

    void ReadKeys()
    {
        var typed = string.Concat(Keys.Typed.Where(letter => IsPin ? char.IsAsciiDigit(letter) : !char.IsControl(letter)));
        if (typed.Length > Longest - Text.Length) typed = typed[..Math.Max(0, Longest - Text.Length)];
        if (typed.Length > 0) Edit(Text.Insert(at, typed), at + typed.Length);
        if (Keys.WentDown(Key.Backspace) && at > 0) Edit(Text.Remove(Before(at), at - Before(at)), Before(at));
        if (Keys.WentDown(Key.Delete) && at < Text.Length) Edit(Text.Remove(at, After(at) - at), at);
        if (Keys.WentDown(Key.Left)) Edit(Text, Before(at));
        if (Keys.WentDown(Key.Right)) Edit(Text, After(at));
        if (Keys.WentDown(Key.Home)) Edit(Text, 0);
        if (Keys.WentDown(Key.End)) Edit(Text, Text.Length);
        if (!Keys.WentDown(Key.Enter) && !Keys.WentDown(Key.Escape)) return;
        if (Keys.WentDown(Key.Enter)) Submitted?.Invoke(Text);
        Leave();
    }

    /// <summary>The place one letter further to the left. A letter beyond the first 65,536 takes two characters.</summary>
    int Before(int place) => Math.Max(0, place - (place > 1 && char.IsLowSurrogate(Text[place - 1]) ? 2 : 1));

    int After(int place) => Math.Min(Text.Length, place + (place < Text.Length && char.IsHighSurrogate(Text[place]) ? 2 : 1));

    void Edit(string text, int caretAt)
    {
        Text = text;
        (at, focusedSince) = (caretAt, Time.RealNow);
        Show();
    }

    /// <summary>Updates the text. It moves to the left when the caret would leave the frame.</summary>
    void Show()
    {
        if (caret == null) return;
        if (Hint != null) Hint.Node.Active = Text.Length == 0;
        var width = Label.WidthOf(Label.Text[..at]);
        var room = Label.Node.Parent?.Get<Frame>()?.FullSize.X ?? float.PositiveInfinity;
        Label.Frame.Position = new(Math.Min(0, room - width - caret.Frame.Size.X), 0);
        caret.Frame.Position = new(width + caret.Frame.Size.X / 2, 0);
        caret.Node.Active = Focused == this;
    }
}
