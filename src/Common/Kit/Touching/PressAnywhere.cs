namespace Common.Kit.Touching;

/// <summary>Makes the whole screen one button, apart from what lies on it. The given keys do the same.</summary>
public sealed class PressAnywhere(params Key[] keys) : Component, IQuickTaps
{
    Key? key;

    public event Action? Pressed, Released;

    public bool IsHeld { get; private set; }

    /// <summary>Checks the press in physics steps, too, so that things that move by physics react within the same frame.</summary>
    protected override void OnPhysicsStep() => Look();

    protected override void OnUpdate() => Look();

    void Look()
    {
        if (IsHeld && !(key is { } held ? Keys.IsDown(held) : Pointer.IsDown)) LetGo();
        if (IsHeld || PauseManager.IsPaused()) return;
        if (Pointer.WentDown && !Pointer.IsOnInterface) Press(null);
        else if (Array.Find(keys, Keys.WentDown) is var found and not Key.None) Press(found);
    }

    protected override void OnDisable() => LetGo();

    void Press(Key? by)
    {
        (IsHeld, key) = (true, by);
        Pressed?.Invoke();
    }

    void LetGo()
    {
        if (!IsHeld) return;
        IsHeld = false;
        Released?.Invoke();
    }
}
