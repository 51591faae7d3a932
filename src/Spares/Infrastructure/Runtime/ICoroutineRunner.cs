namespace Spares.Infrastructure;

/// <summary>Runs routines for objects that are no components themselves.</summary>
public interface ICoroutineRunner : IService
{
    Routine StartCoroutine(IEnumerator coroutine);

    void StopCoroutine(Routine coroutine);

    void StopAllCoroutines();
}
