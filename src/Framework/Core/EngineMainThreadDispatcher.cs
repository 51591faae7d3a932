/*
 * Hands actions to NextFrameCall's queue, where duplicates each run and null is only logged.
 */
namespace Ovra;

public sealed class EngineMainThreadDispatcher : NextFrameCall
{
    public static void Enqueue(Action action) => Add(action);
}
