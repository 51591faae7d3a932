namespace Common.Infrastructure;

/// <summary>
/// Hangs up a feast's walls when it begins, and the player's own again when it is over. Walls that the player has changed meanwhile stay.
/// </summary>
public sealed class EventSwitchHandler
{
    const string _prefsKey = "PrevEvent";

    readonly EventStateHandler[] _eventStateHandlers =
        [.. new[] { Event.Halloween, Event.WinterHolidays, Event.Easter, Event.Summer }.Select(feast => new EventStateHandler(feast))];

    public void Handle(Event current)
    {
        var previous = (Event)Preferences.GetInt(_prefsKey);
        if (previous == current) return;
        Array.Find(_eventStateHandlers, handler => handler.Event == previous)?.Exit();
        Array.Find(_eventStateHandlers, handler => handler.Event == current)?.Enter();
        Preferences.SetInt(_prefsKey, (int)current);
    }
}
