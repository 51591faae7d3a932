namespace Ovra;

/// <summary>Runs routines that belong to no object of a scene. They go on until they end, or until the current scene does.</summary>
public sealed class CoroutineHandler : AgentObject<CoroutineHandler>
{
    /// <summary>
    /// Starts a routine. One that is bound to the scene belongs to the calling scene: it begins when that has come to life, and never in a
    /// scene that is just ending.
    /// </summary>
    public static Routine Start(IEnumerator coroutine, bool bindOnScene = false)
    {
        if (!bindOnScene || (World.Building ?? World.Scene) is not { } scene) return CheckAgent().Run(coroutine);
        var isEnding = scene != World.Building && !scene.Root.IsLive;
        return isEnding ? CheckAgent().Run(Array.Empty<object>().GetEnumerator()) : HostIn(scene).Run(coroutine);
    }

    /// <summary>Waits for anything that a routine can yield, then calls back, once or after every further wait.</summary>
    public static Routine Start(object? instruction, Action? callback, bool bindOnScene = true, bool repeating = false) =>
        Start(InstructionCallback(instruction, callback, repeating), bindOnScene);

    public static Routine StartOnScene(IEnumerator coroutine) => Start(coroutine, bindOnScene: true);

    /// <summary>The steps of <see cref="Start(object, Action, bool, bool)"/>, for routines that yield them themselves.</summary>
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

    public static void StopAllOnScene()
    {
        if (World.Scene is { } scene) Find(scene)?.StopRoutines();
    }

    static ForThisScene HostIn(Scene scene) => Find(scene) ?? scene.Root.Add("CoroutineOnScene").Add<ForThisScene>();

    static ForThisScene? Find(Scene scene)
    {
        foreach (var node in scene.Root.Children)
            if (node.Get<ForThisScene>() is { } host) return host;
        return null;
    }

    sealed class ForThisScene : Component;
}
