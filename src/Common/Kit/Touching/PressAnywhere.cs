namespace Common.Kit.Touching;

/// <summary>The whole screen is one button, apart from what lies on it. Keys do the same.</summary>
public sealed class PressAnywhere(params Key[] keys) : Component
{
    Key? key;

    public event Action? Pressed, Released;

    public bool IsHeld { get; private set; }

    /// <summary>Things that move by physics answer within the same frame.</summary>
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
