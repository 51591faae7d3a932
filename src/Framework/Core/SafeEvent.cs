namespace Ovra;

/// <summary>
/// An event that isolates its subscribers from each other: one that fails is logged and unsubscribed, and the others are still called. An
/// event field starts as null; <c>field += handler</c> creates the event. Each handler is held once.
/// </summary>
public sealed class SafeEvent<T> where T : Delegate
{
    T[] subscribers = [];

    public SafeEvent(T? call = null)
    {
        if (call != null) subscribers = [call];
    }

    public int Count => subscribers.Length;

    public List<T> CopyToList() => [.. subscribers];

    public T[] GetInvocationList() => [.. subscribers];

    public void Clear() => subscribers = [];

    public static SafeEvent<T>? operator +(SafeEvent<T>? holder, T? call)
    {
        if (call == null) return holder;
        holder ??= new();
        if (!holder.subscribers.Contains(call)) holder.subscribers = [.. holder.subscribers, call];
        return holder;
    }

    public static SafeEvent<T>? operator -(SafeEvent<T>? holder, T? call)
    {
        if (holder != null && call != null) holder.Remove(call);
        return holder;
    }

    public static implicit operator SafeEvent<T>(T call) => new(call);

    /// <summary>True if there are subscribers.</summary>
    public static implicit operator bool(SafeEvent<T>? holder) => holder is { Count: > 0 };

    void Remove(T call)
    {
        var at = Array.IndexOf(subscribers, call);
        if (at >= 0) subscribers = [.. subscribers[..at], .. subscribers[(at + 1)..]];
    }

    /// <summary>
    /// Calls all subscribers. One that unsubscribes meanwhile is not called any more; one that subscribes is first called the next time.
    /// </summary>
    internal void Each(Action<T> call)
    {
        foreach (var subscriber in subscribers)
            if (subscribers.Contains(subscriber) && !Try(call, subscriber)) Remove(subscriber);
    }

    internal void EachAndClear(Action<T> call)
    {
        var once = subscribers;
        subscribers = [];
        foreach (var subscriber in once) Try(call, subscriber);
    }

    static bool Try(Action<T> call, T subscriber)
    {
        try
        {
            call(subscriber);
            return true;
        }
        catch (Exception exception)
        {
            Utils.LogException(exception, "SafeEvent");
            return false;
        }
    }
}
