namespace Common.Kit.Painting;

/// <summary>A tool that the child takes in the hand. It follows the finger, and returns to its place when it is let go.</summary>
public sealed class Sponge : Component, IPointerDown, IPointerUp
{
    const float ReturnSeconds = 0.2f;

    Vector2 startPos;
    double shownAt;
    Tween? way;

    /// <summary>The tool's distance from the finger, so that its tip works beside the finger.</summary>
    public Vector2 Grip { get; init; }

    /// <summary>Whether the tool comes to the finger wherever the stage is touched, so that small children needn't aim at it.</summary>
    public bool ComesToFinger { get; init; }

    /// <summary>Whether the child chooses what the tool does, as with a lipstick. A finger that goes on after other work leaves it.</summary>
    public bool IsChosen { get; init; }

    public bool IsHeld { get; private set; }

    public event Action? startDrag, endDrag;

    protected override void OnStart() => startPos = Node.Position;

    protected override void OnEnable() => shownAt = Time.RealNow;

    public void OnPointerDown(PointerEvent e) => Take();

    /// <summary>Brings the tool into the hand, as if the child had touched it.</summary>
    public void Take()
    {
        if (IsHeld) return;
        way?.Kill();
        IsHeld = true;
        Pointer.IsHolding |= Pointer.WasFreed;
        startDrag?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (ComesToFinger && ((Pointer.WentDown && !Pointer.IsOnInterface) || (!IsChosen && Pointer.GoesOnTo(shownAt)))) Take();
        if (!IsHeld) return;
        if (!Pointer.IsDown) LetGo();
        else if (Camera.Main is { } camera) Node.WorldPosition = camera.ToWorld(Pointer.Position) + Grip;
    }

    public void OnPointerUp(PointerEvent e) => LetGo();

    void LetGo()
    {
        if (!IsHeld) return;
        IsHeld = false;
        Pointer.SetFree();
        endDrag?.Invoke();
        way = Node.MoveLocalTo(startPos, ReturnSeconds);
    }

    protected override void OnDisable() => LetGo();
}
