namespace Game.Events;

/// <summary>Knows which feast is on.</summary>
public static class EventsDataProvider
{
    public static bool IsLoaded => false;

    public static Event GetCurrentEvent() => Event.None;
}
