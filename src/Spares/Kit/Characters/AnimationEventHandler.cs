namespace Spares.Kit.Characters;

/// <summary>
/// Calls back at named moments of an animation that isn't a skeleton's. A sequence reports them, as in <c>sequence.Call(0.4f, () =>
/// handler.EventHandler("splash"))</c>.
/// </summary>
public sealed class AnimationEventHandler : Component
{
    readonly Dictionary<string, Action> events = [], eventsOnceExecution = [];

    /// <summary>Sets the callback for every event of this name.</summary>
    public void AddEvent(string eventName, Action callback) => events[eventName] = callback;

    /// <summary>
    /// Sets a callback for the next event of this name only. It isn't called while <see cref="AddEvent"/> has set one for the same name.
    /// </summary>
    public void AddEventOnceExecution(string eventName, Action callback) => eventsOnceExecution[eventName] = callback;

    public void EventHandler(string eventName)
    {
        if (events.TryGetValue(eventName, out var always)) always();
        else if (eventsOnceExecution.Remove(eventName, out var once)) once();
    }
}
