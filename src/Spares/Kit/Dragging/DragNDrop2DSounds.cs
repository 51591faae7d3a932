namespace Spares.Kit.Dragging;

/// <summary>Plays sounds when an item is taken, while it moves, and when it is let go.</summary>
public sealed class DragNDrop2DSounds : Component
{
    DragNDrop2D item = null!;
    PlayingSound? playingSound;

    public string StartDragSound { get; init; } = "";
    public string DraggingSound { get; init; } = "";
    public string EndDragSound { get; init; } = "";

    protected override void OnCreate() => item = Node.Require<DragNDrop2D>();

    protected override void OnEnable()
    {
        item.OnStartDrag += Start;
        item.OnEndDrag += End;
    }

    protected override void OnDisable()
    {
        item.OnStartDrag -= Start;
        item.OnEndDrag -= End;
        Stop();
    }

    void Start()
    {
        AudioController.PlaySound(StartDragSound);
        playingSound ??= AudioController.PlaySound(DraggingSound, loop: true);
    }

    void End()
    {
        Stop();
        AudioController.PlaySound(EndDragSound);
    }

    void Stop()
    {
        playingSound?.Stop();
        playingSound = null;
    }

    /// <summary>Plays the sound of the drag only while the item really moves.</summary>
    protected override void OnUpdate()
    {
        if (playingSound == null) return;
        if (!item.IsDragged || !item.IsInteractable) Stop();
        else if (item.IsTransformDragged) playingSound.Pause(false);
        else playingSound.Pause(true);
    }
}
