namespace Common.Kit.Dragging;

/// <summary>Picks up the item under the pointer and lets it go. Each scene in which something can be dragged needs one.</summary>
public sealed class DragNDrop2DInputSystem(Camera raycastCamera) : Component
{
    /// <summary>The greatest distance between a touch and the item that it takes, in units, because small hands miss.</summary>
    const float Reach = 0.3f;

    DragNDrop2D? draggedObject;
    InputRaycastService? raycastService;
    InputService? inputService;

    /// <summary>The item that a press would pick up now.</summary>
    public DragNDrop2D? ItemUnderPointer => inputService!.IsPointerOverUIGameObject() ? null
        : Array.Find(raycastService!.RaycastAll<DragNDrop2D>(Reach), item => item is { IsLive: true, IsInteractable: true });

    /// <summary>The place in the world under the pointer.</summary>
    Vector2 Finger => raycastCamera.ToWorld(Pointer.Position);

    /// <summary>Adds the system to a scene, together with an input service.</summary>
    public static DragNDrop2DInputSystem AddTo(Node node, Camera camera)
    {
        var input = node.Add(new MonoInputSystemInitializer(camera, node.Get<UpdateRunner>() ?? node.Add<UpdateRunner>())).GetInputSystem();
        var system = node.Add(new DragNDrop2DInputSystem(camera));
        system.Construct(input);
        return system;
    }

    /// <summary>The system of the node's scene.</summary>
    public static DragNDrop2DInputSystem Of(Node node) => node.Scene!.Root.GetBelow<DragNDrop2DInputSystem>()
        ?? throw new InvalidOperationException($"{node} needs a {nameof(DragNDrop2DInputSystem)} in its scene.");

    public void Construct(InputService service)
    {
        inputService = service;
        raycastService = new(service);
        service.OnDifferentTouchState += HandleTouch;
    }

    /// <summary>Starts a drag without a new press: for items that appear under the finger.</summary>
    public void ForciblyDrag(DragNDrop2D item)
    {
        if (draggedObject is { IsAlive: true, IsDragged: true, IsInteractable: false } arrived && arrived != item) arrived.StopDrag();
        draggedObject = item;
        item.StartDrag(raycastCamera);
    }

    /// <summary>Whether the child touches a place in this frame, and not an item that it could take there.</summary>
    /// <param name="orReached">Whether a finger that holds nothing may also have come down elsewhere.</param>
    public bool IsTouched(Func<Vector2, bool> isPlace, bool orReached = false) =>
        (Pointer.WentDown || (orReached && Pointer.IsDown && !Pointer.IsHolding && !Pointer.WasFreed)) && IsFingerAt(isPlace);

    /// <summary>Whether the finger is at a place in the world, and not on an item that it could take there.</summary>
    public bool IsFingerAt(Func<Vector2, bool> isPlace) => !Pointer.IsOnInterface && isPlace(Finger) && ItemUnderPointer == null;

    protected override void OnUpdate()
    {
        if (Pointer.GoesOn && ItemUnderPointer is { IsNext: true, AwaitsFinger: true } item && !IsStirred(item)) ForciblyDrag(item);
    }

    /// <summary>Whether the child stirs in the item. Its finger may still do so when the item is full and to be carried.</summary>
    static bool IsStirred(DragNDrop2D item) => item.Node.GetBelow<MixUpProcessModel>() != null;

    protected override void OnDestroy()
    {
        if (inputService != null) inputService.OnDifferentTouchState -= HandleTouch;
    }

    void HandleTouch(CustomTouchPhase phase)
    {
        if (phase == CustomTouchPhase.clickStart) PickUp();
        else if (phase == CustomTouchPhase.clickEnd && draggedObject is { IsAlive: true, IsDragged: true }) draggedObject.StopDrag();
    }

    /// <summary>Takes the item under the finger. A touch of a place that needs an item is a tap on that one.</summary>
    void PickUp()
    {
        if (ItemUnderPointer is { } item) ForciblyDrag(item);
        else if (!inputService!.IsPointerOverUIGameObject())
            Node.Scene!.Root.AllBelow<DragNDrop2D>(inactiveToo: false)
                .FirstOrDefault(item => item.CanCome && item.IsNeededAt?.Invoke(Finger) == true)?.Tap(raycastCamera);
    }
}
