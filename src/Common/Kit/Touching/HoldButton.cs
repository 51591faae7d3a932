namespace Common.Kit.Touching;

/// <summary>A button that reacts to the press, not to the release, and for as long as it is held. The given keys do the same.</summary>
public sealed class HoldButton(params Key[] keys) : Component, IPointerDown, IPointerUp, IQuickTaps
{
    Button button = null!;
    Key? key;

    public event Action? Pressed, Released;

    public bool IsHeld { get; private set; }

    /// <summary>Whether the button reacts. Setting it to false ends a present press.</summary>
    public bool Interactable
    {
        get => button.Interactable;
        set
        {
            if (!value) LetGo();
            button.Interactable = value;
        }
    }

    public static HoldButton AddTo(Node canvas, string symbol, Vector2 position, Vector2 at, string name, params Key[] keys)
    {
        var button = canvas.AddButton("ui/buttons/round-neutral", symbol, position: position, size: new(176, 188), at: at, name: name);
        return button.Node.Add(new HoldButton(keys));
    }

    protected override void OnPlaced() => button = Node.Require<Button>();

    void IPointerDown.OnPointerDown(PointerEvent e) => Press();

    void IPointerUp.OnPointerUp(PointerEvent e) => LetGo();

    protected override void OnUpdate()
    {
        if (key is { } held && !Keys.IsDown(held)) LetGo();
        if (IsHeld || PauseManager.IsPaused()) return;
        foreach (var one in keys)
            if (Keys.WentDown(one) && Press()) key = one;
    }

    protected override void OnDisable() => LetGo();

    bool Press()
    {
        if (IsHeld || !button.Interactable) return false;
        IsHeld = true;
        button.Press();
        Pressed?.Invoke();
        return true;
    }

    void LetGo()
    {
        if (!IsHeld) return;
        (IsHeld, key) = (false, null);
        button.Release();
        Released?.Invoke();
    }
}
