namespace Spares.Infrastructure;

/// <summary>Runs routines that end with its node.</summary>
public sealed class CoroutineRunner : Component, ICoroutineRunner
{
    public Routine StartCoroutine(IEnumerator coroutine) => Run(coroutine);

    public void StopCoroutine(Routine coroutine) => coroutine.Stop();

    public void StopAllCoroutines() => StopRoutines();
}
