namespace Game.Infrastructure;

/// <summary>Knows which feast is on.</summary>
public static class EventsDataProvider
{
    public static bool IsLoaded => false;

    /// <summary>Once, as soon as the content beside the program is there.</summary>
    public static void Initialize() { }

    public static Event GetCurrentEvent() => Event.None;
}
