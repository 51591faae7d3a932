using System.Collections.Concurrent;

namespace Engine.Routines;

/// <summary>
/// Runs the continuations of tasks on the main thread, once a frame. Each scene has its own; when the scene is gone, the continuations of
/// its tasks are dropped.
/// </summary>
public sealed class MainThread : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> waiting = new();
    volatile bool isGone;

    internal bool IsGone => isGone;

    /// <summary>Set by a host whose runs must not depend on the speed of the machine; it returns when all workers are idle.</summary>
    internal static Action? AwaitWorkers;

    public override void Post(SendOrPostCallback d, object? state)
    {
        if (!isGone) waiting.Enqueue((d, state));
    }

    public override void Send(SendOrPostCallback d, object? state) => d(state);

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Makes tasks and tweens that start inside this scope belong to the node's scene.</summary>
    internal static Scope Of(Node node) => new(node.Scene?.Thread);

    /// <summary>
    /// A task that ends with the given one, but on the main thread. Code that awaits several such tasks at once goes on in the same frame.
    /// </summary>
    internal static Task<T> EndHere<T>(Task<T> task) => !task.IsCompleted && IsHere() ? Await(task) : task;

    /// <inheritdoc cref="EndHere{T}"/>
    internal static Task EndHere(Task task) => !task.IsCompleted && IsHere() ? Await(task) : task;

    /// <summary>
    /// Whether the present code belongs to the game. A test runner has a synchronization context of its own, and would wait for ever for a
    /// game's task that is left over when the test ends; such a task goes on in the scene instead.
    /// </summary>
    static bool IsHere()
    {
        if (Current is not (null or MainThread) && World.Scene is { } scene) SetSynchronizationContext(scene.Thread);
        return Current is MainThread;
    }

    static async Task<T> Await<T>(Task<T> task) => await task;

    static async Task Await(Task task) => await task;

    internal readonly ref struct Scope
    {
        readonly SynchronizationContext? before = Current;

        public Scope(MainThread? thread)
        {
            if (thread != null && thread != before) SetSynchronizationContext(thread);
        }

        public void Dispose()
        {
            if (Current != before) SetSynchronizationContext(before);
        }
    }

    /// <summary>Runs all waiting continuations, and those that they add, up to a limit.</summary>
    internal void Run()
    {
        using var _ = new Scope(this);
        for (var i = 0; i < 10_000 && !isGone && TakeNext(out var next); i++)
            try
            {
                next.Call(next.State);
            }
            catch (Exception exception)
            {
                Guard.Report(exception, "task");
            }
    }

    bool TakeNext(out (SendOrPostCallback Call, object? State) next)
    {
        AwaitWorkers?.Invoke();
        return waiting.TryDequeue(out next);
    }

    internal void Leave()
    {
        isGone = true;
        waiting.Clear();
    }
}
