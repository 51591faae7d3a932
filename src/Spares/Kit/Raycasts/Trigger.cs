namespace Spares.Kit.Raycasts;

/// <summary>
/// A zone whose listeners get only nodes with a certain component: <c>zone.AddListenerToEnter&lt;Doll&gt;((zone, doll) => …)</c>.
/// </summary>
public sealed class Trigger(TriggerEventsHandler handler) : Component
{
    sealed class Listeners
    {
        readonly List<(Delegate Listener, Action<Trigger, Node> Call)> calls = [];

        public void Add<T>(Action<Trigger, T> listener) where T : class
        {
            calls.Add((listener, Call));

            void Call(Trigger zone, Node node)
            {
                if (node.Get<T>() is { } found) listener(zone, found);
            }
        }

        public void Remove(Delegate listener)
        {
            if (calls.FindLastIndex(call => call.Listener == listener) is >= 0 and var at) calls.RemoveAt(at);
        }

        /// <summary>Calls all listeners. A listener may add and remove others while it is called.</summary>
        public void Call(Trigger zone, Node node)
        {
            foreach (var (_, call) in calls.ToArray()) call(zone, node);
        }
    }

    readonly Listeners enter = new(), exit = new(), stay = new();

    public void AddListenerToEnter<T>(Action<Trigger, T> listener) where T : class => enter.Add(listener);
    public void AddListenerToExit<T>(Action<Trigger, T> listener) where T : class => exit.Add(listener);
    public void AddListenerToStay<T>(Action<Trigger, T> listener) where T : class => stay.Add(listener);

    public void RemoveListenerFromEnter<T>(Action<Trigger, T> listener) where T : class => enter.Remove(listener);
    public void RemoveListenerFromExit<T>(Action<Trigger, T> listener) where T : class => exit.Remove(listener);
    public void RemoveListenerFromStay<T>(Action<Trigger, T> listener) where T : class => stay.Remove(listener);

    protected override void OnEnable()
    {
        handler.OnEnterTrigger += Enter;
        handler.OnExitTrigger += Exit;
        handler.OnStayInTrigger += Stay;
    }

    protected override void OnDisable()
    {
        handler.OnEnterTrigger -= Enter;
        handler.OnExitTrigger -= Exit;
        handler.OnStayInTrigger -= Stay;
    }

    void Enter(TriggerEventsHandler _, Node node) => enter.Call(this, node);

    void Exit(TriggerEventsHandler _, Node node) => exit.Call(this, node);

    void Stay(TriggerEventsHandler _, Node node) => stay.Call(this, node);
}
