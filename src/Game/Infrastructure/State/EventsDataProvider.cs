namespace Game.Infrastructure;

/// <summary>Knows which feast is on.</summary>
public static class EventsDataProvider
{
    static EventsDataProvider() => World.RunEnded += () => CurrentEvent = null;

    /// <summary>Null as long as nobody knows.</summary>
    internal static Event? CurrentEvent { get; set; }

    public static bool IsLoaded => CurrentEvent != null;

    /// <summary>Once, as soon as the content beside the program is there.</summary>
    public static void Initialize() { }

    public static Event GetCurrentEvent() => CurrentEvent ?? Event.None;
}
