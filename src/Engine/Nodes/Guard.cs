namespace Engine.Nodes;

/// <summary>Calls components so that an error in one of them is logged and never stops the others.</summary>
static class Guard
{
    static Guard() => TaskScheduler.UnobservedTaskException += (_, e) =>
        Report(e.Exception.InnerException ?? e.Exception, "task that nobody awaited");

    public static void Call(Component component, Action<Component> call, string name)
    {
        using var _ = MainThread.Of(component.Node);
        try
        {
            call(component);
        }
        catch (Exception exception)
        {
            Report(exception, $"{component}, {name}");
        }
    }

    public static void Call(Action action, string where)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Report(exception, where);
        }
    }

    /// <summary>Raises an event so that every subscriber is reached.</summary>
    public static void CallAll<T>(T? handlers, Action<T> call, string where) where T : Delegate
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers)) Call(() => call(handler), where);
    }

    public static void Report(Exception exception, string where) => Log.Error(exception, where);
}
