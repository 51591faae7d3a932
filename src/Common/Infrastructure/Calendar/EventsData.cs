namespace Common.Infrastructure;

/// <summary>
/// From when to when a feast lasts, both included. A date that can't be read lies in the year 1, and such a feast never comes.
/// </summary>
public sealed record EventData(Event Event, UDateTime From, UDateTime To);

/// <summary>The feasts that are known. If two are on at once, the first of the list counts.</summary>
public sealed record EventsData(IReadOnlyList<EventData> Events)
{
    const int FirstYear = 2001;

    public Event GetCurrentEvent()
    {
        var now = WallClock.Now;
        return Events.FirstOrDefault(feast => now >= feast.From.Value && now <= feast.To.Value
            && feast.From.Value.Year >= FirstYear && feast.To.Value.Year >= FirstYear)?.Event ?? Event.None;
    }

    /// <summary>The next one to begin; never one that is on.</summary>
    public EventData? GetNearestEventData()
    {
        var now = WallClock.Now;
        return Events.Where(feast => feast.From.Value > now && feast.From.Value.Year >= FirstYear).MinBy(feast => feast.From.Value);
    }
}
