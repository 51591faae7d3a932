namespace Common.Kit.Characters;

/// <summary>Calls back when a figure's animation gets to a named moment: always, or only the next time.</summary>
public sealed class SkeletalEventHandler(Skeleton skeleton) : Component
{
    readonly Dictionary<string, Action> events = [], oneUsageEvents = [];

    public void AddEventToHandler(string moment, Action callback) => events.Add(moment, callback);

    public void AddEventToOneUsageHandler(string moment, Action callback) => oneUsageEvents.Add(moment, callback);

    protected override void OnCreate() => skeleton.Moment += Handle;

    protected override void OnDestroy() => skeleton.Moment -= Handle;

    void Handle(string moment)
    {
        if (events.TryGetValue(moment, out var always)) always();
        if (oneUsageEvents.Remove(moment, out var once)) once();
    }
}
