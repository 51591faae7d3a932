namespace Ovra;

/// <summary>Runs routines that belong to no object of a scene: for good, or until the present scene ends.</summary>
public sealed class CoroutineHandler : AgentObject<CoroutineHandler>
{
    static ForThisScene? coroutinesOnScene;

    public static Routine Start(IEnumerator coroutine, bool bindOnScene = false) =>
        bindOnScene ? OnScene().Run(coroutine) : CheckAgent().Run(coroutine);

    /// <summary>Waits for what a routine can wait for, then calls back, once or after every further wait.</summary>
    public static Routine Start(object? instruction, Action? callback, bool bindOnScene = true, bool repeating = false) =>
        Start(InstructionCallback(instruction, callback, repeating), bindOnScene);

    public static Routine StartOnScene(IEnumerator coroutine) => Start(coroutine, bindOnScene: true);

    /// <summary>The steps behind the call above, for routines that yield them themselves.</summary>
    public static IEnumerator InstructionCallback(object? instruction, Action? callback, bool repeating = false)
    {
        do
        {
            yield return instruction;
            if (callback != null) Utils.Try(callback, "CoroutineHandler");
        }
        while (repeating);
    }

    public static void Stop(Routine? coroutine) => coroutine?.Stop();

    public static void StopAllOnScene() => coroutinesOnScene?.StopRoutines();

    static ForThisScene OnScene() =>
        coroutinesOnScene ??= (World.Scene?.Root ?? World.Persistent).Add("CoroutineOnScene").Add<ForThisScene>();

    sealed class ForThisScene : Component
    {
        protected override void OnDestroy()
        {
            if (coroutinesOnScene == this) coroutinesOnScene = null;
        }
    }
}
