namespace Common.Infrastructure;

/// <summary>A feast with its first and last day. A date that can't be read lies in the year 1, and such a feast never comes.</summary>
public sealed record EventData(Event Event, UDateTime From, UDateTime To);

/// <summary>All known feasts. If two are on at once, the first of the list counts.</summary>
public sealed record EventsData(IReadOnlyList<EventData> Events)
{
    const int FirstYear = 2001;

    public Event GetCurrentEvent()
    {
        var now = WallClock.Now;
        return Events.FirstOrDefault(feast => now >= feast.From.Value && now <= feast.To.Value
            && feast.From.Value.Year >= FirstYear && feast.To.Value.Year >= FirstYear)?.Event ?? Event.None;
    }

    /// <summary>Returns the next feast to begin, never one that is on; null if there is none.</summary>
    public EventData? GetNearestEventData()
    {
        var now = WallClock.Now;
        return Events.Where(feast => feast.From.Value > now && feast.From.Value.Year >= FirstYear).MinBy(feast => feast.From.Value);
    }
}
