namespace Common.Infrastructure;

/// <summary>
/// The mouse or the first finger, as one scene sees it. A press without movement is a tap: it starts and ends. The first movement of a
/// press makes it a drag, once.
/// </summary>
public sealed class InputService(Camera renderCamera) : IInputService, ITickListener, IService
{
    public event Action<CustomTouchPhase>? OnDifferentTouchState;
    public event Action? OnTouchStart;

    /// <summary>Raised in every frame between the start and the end of a touch.</summary>
    public event Action? OnTouchHold;
    public event Action? OnTouchEnd;

    public bool IsDragging { get; private set; }

    /// <summary>Whether touches are reported. While this is off, no event is raised and the last position stays.</summary>
    public bool EnableInput { get; set; } = true;

    public Camera RenderCamera { get; private set; } = renderCamera;

    /// <summary>The last known position of the pointer in the world.</summary>
    public Vector2 TouchPosition { get; private set; }

    public void Enable(bool enabled) => EnableInput = enabled;

    public void Disable(bool disable) => EnableInput = !disable;

    public void SetRenderCamera(Camera camera) => RenderCamera = camera;

    public void InvokeEvent(CustomTouchPhase customTouchPhase) => OnDifferentTouchState?.Invoke(customTouchPhase);

    public Vector2 GetWorldTouchPosition() => TouchPosition = RenderCamera.ToWorld(Pointer.Position);

    public Vector2 GetScreenTouchPosition() => Pointer.Position;

    public Vector2 GetDragDelta() => Pointer.Moved;

    public bool IsPointerOverUIGameObject() => Pointer.IsOnInterface;

    public void Tick(float deltaTime)
    {
        if (!EnableInput) return;
        GetWorldTouchPosition();
        if (Pointer.WentDown) Start();
        else if (Pointer.IsDown) Hold();
        if (Pointer.WentUp) End();
    }

    /// <summary>Starts a touch. The state is reset here, because the end of the last press may have come while input was off.</summary>
    void Start()
    {
        IsDragging = false;
        OnTouchStart?.Invoke();
        InvokeEvent(CustomTouchPhase.clickStart);
    }

    void Hold()
    {
        OnTouchHold?.Invoke();
        if (Pointer.Moved == Vector2.Zero) return;
        InvokeEvent(CustomTouchPhase.touchHold);
        if (IsDragging) return;
        IsDragging = true;
        InvokeEvent(CustomTouchPhase.holding);
    }

    void End()
    {
        OnTouchEnd?.Invoke();
        InvokeEvent(CustomTouchPhase.clickEnd);
        IsDragging = false;
    }
}
