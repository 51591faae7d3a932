namespace Ovra;

/// <summary>
/// An event whose subscribers can't harm each other: one that fails is logged and unsubscribed, the others still hear it.
/// An event field starts empty; <c>field += handler</c> makes the holder. Each handler is held once.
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

    /// <summary>True when somebody listens.</summary>
    public static implicit operator bool(SafeEvent<T>? holder) => holder is { Count: > 0 };

    void Remove(T call)
    {
        var at = Array.IndexOf(subscribers, call);
        if (at >= 0) subscribers = [.. subscribers[..at], .. subscribers[(at + 1)..]];
    }

    /// <summary>Who unsubscribes while it runs is not called any more; who subscribes is called the next time.</summary>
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
