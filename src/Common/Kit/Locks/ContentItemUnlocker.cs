namespace Common.Kit.Locks;

/// <summary>Makes a feast's option free while the feast lasts.</summary>
public sealed class ContentItemUnlocker : Component
{
    protected override void OnStart()
    {
        var item = Node.Require<ContentItem>();
        if (item.Event != Event.None && EventsDataProvider.GetCurrentEvent() == item.Event) item.SetState(LockType.Free);
    }
}
