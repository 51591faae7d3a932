namespace Common.Kit.Locks;

/// <summary>While its feast lasts, an option costs nothing.</summary>
public sealed class ContentItemUnlocker : Component
{
    protected override void OnStart()
    {
        var item = Node.Require<ContentItem>();
        if (item.Event != Event.None && EventsDataProvider.GetCurrentEvent() == item.Event) item.SetState(LockType.Free);
    }
}
