/*
 * Stops a routine through the given runner; a null routine is skipped.
 */
namespace Spares.Infrastructure;

public static class CoroutineRunnerExtensions
{
    public static void TryToStopCoroutine(this ICoroutineRunner runner, Routine? coroutine)
    {
        if (coroutine != null) runner.StopCoroutine(coroutine);
    }
}
