namespace Ovra;

public static class CoroutineExtensions
{
    public static void Kill(this Routine? coroutine) => CoroutineHandler.Stop(coroutine);

    /// <summary>Calls back when the routine has ended.</summary>
    public static Routine OnComplete(this Routine target, Action complete, bool bindOnScene = true) =>
        CoroutineHandler.Start(target, complete, bindOnScene);
}
