namespace Common.Kit.Mixing;

/// <summary>
/// Stirring: the longer the child moves the spoon, the more is mixed, no matter how far it moves. Holding the spoon still adds nothing.
/// What looks mixed is mixed.
/// </summary>
/// <param name="mixMultiplier">The share that is mixed in a second.</param>
public sealed class MixUpProcessModel(DragEventObserver spoon, float mixMultiplier) : FillProcess(mixMultiplier)
{
    protected override float Enough => 0.95f;

    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartMixHint((at ?? spoon.Node).WorldPosition);

    protected override void Listen(bool listen)
    {
        if (listen) spoon.OnDragEvent += Handle;
        else spoon.OnDragEvent -= Handle;
    }

    protected override void OnUpdate()
    {
        if (IsReached(spoon.Node)) Interface.Grab(spoon.Node);
    }

    void Handle(DragEvent drag, PointerEvent _)
    {
        if (drag == DragEvent.Begin) Begin();
        else if (drag == DragEvent.End) LetGo();
        else if (drag == DragEvent.Drag) GoOn(Time.Delta);
    }
}
