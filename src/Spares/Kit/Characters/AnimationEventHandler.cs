namespace Spares.Kit.Characters;

/// <summary>
/// Calls back at named moments of an animation that is no skeleton's: a sequence says them, as in
/// <c>sequence.Call(0.4f, () => handler.EventHandler("splash"))</c>.
/// </summary>
public sealed class AnimationEventHandler : Component
{
    readonly Dictionary<string, Action> events = [], eventsOnceExecution = [];

    /// <summary>Calls back each time that the event comes.</summary>
    public void AddEvent(string eventName, Action callback) => events[eventName] = callback;

    /// <summary>Calls back at the next event only, unless somebody hears of it each time.</summary>
    public void AddEventOnceExecution(string eventName, Action callback) => eventsOnceExecution[eventName] = callback;

    public void EventHandler(string eventName)
    {
        if (events.TryGetValue(eventName, out var always)) always();
        else if (eventsOnceExecution.Remove(eventName, out var once)) once();
    }
}
