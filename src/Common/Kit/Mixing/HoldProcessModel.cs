/*
 * Button events only set a flag, and each update adds the frame's time while it is set, so filling
 * needs no further events.
 */
namespace Common.Kit.Mixing;

/// <summary>A process that fills while a button is held.</summary>
public sealed class HoldProcessModel(PointerEventsObserver button, float share) : FillProcess(share)
{
    bool isHeld;

    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartTapNHoldHint((at ?? button.Node).WorldPosition);

    protected override void Listen(bool listen)
    {
        // Cleared in both directions, so a button that is down while listening is switched needs a
        // new press to fill.
        isHeld = false;
        if (listen) button.OnPointerEvent += Handle;
        else button.OnPointerEvent -= Handle;
    }

    void Handle(PointerEventKind kind, PointerEvent _)
    {
        if (kind is not (PointerEventKind.Down or PointerEventKind.Up)) return;
        isHeld = kind == PointerEventKind.Down;
        if (isHeld) Begin();
        else LetGo();
    }

    protected override void OnUpdate()
    {
        if (isHeld) GoOn(Time.Delta);
    }
}
