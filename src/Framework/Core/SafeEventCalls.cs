namespace Ovra;

/// <summary>Calls events with the arguments of their type. A null field is an event without subscribers.</summary>
public static class SafeEventCalls
{
    public static void Invoke(this SafeEvent<Action>? holder) => holder?.Each(call => call());

    public static void Invoke<A>(this SafeEvent<Action<A>>? holder, A argument) => holder?.Each(call => call(argument));

    public static void Invoke<A, B>(this SafeEvent<Action<A, B>>? holder, A first, B second) => holder?.Each(call => call(first, second));

    /// <summary>Calls every subscriber once and removes them all.</summary>
    public static void InvokeAndClear(this SafeEvent<Action>? holder) => holder?.EachAndClear(call => call());

    public static void InvokeAndClear<A>(this SafeEvent<Action<A>>? holder, A argument) => holder?.EachAndClear(call => call(argument));
}
