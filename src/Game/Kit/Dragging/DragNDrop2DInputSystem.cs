using Game.Kit.Raycasts;

namespace Game.Kit.Dragging;

/// <summary>One for each scene in which something can be dragged: it picks up what lies under the finger and lets it go.</summary>
public sealed class DragNDrop2DInputSystem(Camera raycastCamera) : Component
{
    /// <summary>Small hands may miss a thing by this much.</summary>
    const float Reach = 0.3f;

    DragNDrop2D? draggedObject;
    InputRaycastService? raycastService;
    InputService? inputService;

    /// <summary>With an input service of the scene's own.</summary>
    public static DragNDrop2DInputSystem AddTo(Node node, Camera camera)
    {
        var input = node.Add(new MonoInputSystemInitializer(camera, node.Get<UpdateRunner>() ?? node.Add<UpdateRunner>())).GetInputSystem();
        var system = node.Add(new DragNDrop2DInputSystem(camera));
        system.Construct(input);
        return system;
    }

    public void Construct(InputService service)
    {
        inputService = service;
        raycastService = new(service);
        service.OnDifferentTouchState += HandleTouch;
    }

    /// <summary>For things that appear under the finger.</summary>
    public void ForciblyDrag(DragNDrop2D item)
    {
        draggedObject = item;
        item.StartDrag(raycastCamera);
    }

    protected override void OnDestroy()
    {
        if (inputService != null) inputService.OnDifferentTouchState -= HandleTouch;
    }

    void HandleTouch(CustomTouchPhase phase)
    {
        if (phase == CustomTouchPhase.clickStart) PickUp();
        else if (phase == CustomTouchPhase.clickEnd && draggedObject is { IsAlive: true, IsDragged: true }) draggedObject.StopDrag();
    }

    void PickUp()
    {
        if (inputService!.IsPointerOverUIGameObject()) return;
        var item = Array.Find(raycastService!.RaycastAll<DragNDrop2D>(Reach), item => item is { IsLive: true, IsInteractable: true });
        if (item != null) ForciblyDrag(item);
    }
}
