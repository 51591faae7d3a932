namespace Ovra;

/// <summary>Runs routines that belong to no object of a scene: for good, or until the present scene ends.</summary>
public sealed class CoroutineHandler : AgentObject<CoroutineHandler>
{
    /// <summary>
    /// One that is bound to the scene begins in the scene that calls: if that is still being built, when it comes to life. In a scene that
    /// is just ending it never begins.
    /// </summary>
    public static Routine Start(IEnumerator coroutine, bool bindOnScene = false)
    {
        if (!bindOnScene || (World.Building ?? World.Scene) is not { } scene) return CheckAgent().Run(coroutine);
        var isEnding = scene != World.Building && !scene.Root.IsLive;
        return isEnding ? CheckAgent().Run(Array.Empty<object>().GetEnumerator()) : HostIn(scene).Run(coroutine);
    }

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
