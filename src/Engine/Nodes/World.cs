namespace Engine.Nodes;

/// <summary>The running game: the current scene, the nodes that outlive scenes, and the order of steps within a frame.</summary>
public static class World
{
    const int MostPhysicsStepsPerFrame = 5;

    static Scene persistent = new PersistentScene();
    static SceneLoad? load;
    static Component[] hidden = [];
    static double physicsTime;

    /// <summary>An error that ended the game. It belongs to the whole program, and a new run doesn't clear it.</summary>
    [Kept("The program ends after this error.")]
    static Exception? failure;

    /// <summary>The current scene; null before the first one.</summary>
    public static Scene? Scene { get; private set; }

    /// <summary>The scene that stepped aside for a visit. It keeps running, but is neither seen nor touched.</summary>
    internal static Scene? Aside { get; private set; }

    /// <summary>The scene whose <see cref="Scene.Build"/> is running now.</summary>
    public static Scene? Building => PictureShelf.Builder;

    /// <summary>Nodes below this one stay when scenes change.</summary>
    public static Node Persistent => persistent.Root;

    /// <summary>The roots of all living trees and of the scene that is being loaded.</summary>
    internal static IEnumerable<Node> Roots =>
        ((Scene?[])[persistent, Aside, Scene, load?.Scene]).OfType<Scene>().Select(scene => scene.Root);

    /// <summary>Raised when a scene has ended and the next one has come to life.</summary>
    public static event Action<Scene>? SceneChanged;

    /// <summary>True while a scene is being loaded.</summary>
    internal static bool IsLoading => load is { IsOver: false };

    /// <summary>
    /// The error because of which there is no game: its first scene, or something else that it can't do without, is broken.
    /// </summary>
    internal static Exception? FatalError => failure ?? (Scene == null ? load?.Error : null);

    /// <summary>True once the game is asked to end; the host ends it after this frame.</summary>
    public static bool IsQuitting { get => field || failure != null; private set; }

    /// <summary>Raised by the host when the window is minimised (true) or back (false).</summary>
    public static event Action<bool>? Paused;

    /// <summary>Raised when the player turns to the window (true) or to another program (false).</summary>
    public static event Action<bool>? Focused;

    /// <summary>Raised once, before the program ends.</summary>
    public static event Action? Quitting;

    /// <summary>Raised when a run begins, before its first scene. Subscribers stay for later runs.</summary>
    public static event Action? RunBegun;

    /// <summary>Loads a scene, which then replaces the current one. A scene that is still being loaded is given up.</summary>
    public static SceneLoad Load(string name)
    {
        var next = new SceneLoad(name);
        CancelLoad();
        return load = next;
    }

    /// <summary>Loads a scene in front of the present one, which is there again after <see cref="EndVisit"/>.</summary>
    public static SceneLoad Visit(string name)
    {
        EndVisit();
        var next = Load(name);
        next.IsVisit = true;
        return next;
    }

    /// <summary>Goes back from a visit to the scene that stepped aside; does nothing without a visit.</summary>
    public static void EndVisit()
    {
        if (Aside is not { } host || Scene is not { } guest) return;
        guest.End();
        PictureShelf.HandOver(guest, host);
        Aside = null;
        foreach (var view in hidden)
            if (view.IsAlive) view.Enabled = true;
        hidden = [];
        TakeOver(host);
    }

    public static void Quit() => IsQuitting = true;

    /// <summary>Ends the game and tells the player why. Any thread may call it.</summary>
    public static void Fail(Exception reason)
    {
        Log.Error(reason);
        failure = reason;
    }

    internal static void RaisePaused(bool paused)
    {
        Sound.Sound.Mixer.IsMuted = paused;
        Guard.CallAll(Paused, handler => handler(paused), "pause");
        if (!paused) return;
        Input.Pointer.LetGo();
        Preferences.Save();
        SafeFile.Finish();
    }

    internal static void RaiseFocused(bool focused) => Guard.CallAll(Focused, handler => handler(focused), "focus");

    internal static void RaiseQuitting()
    {
        Guard.CallAll(Quitting, handler => handler(), "quitting");
        Preferences.Save();
        SafeFile.Finish();
    }

    /// <summary>Runs one frame of the game, without drawing it.</summary>
    internal static void Step(float seconds)
    {
        Time.Advance(seconds);
        SynchronizationContext.SetSynchronizationContext((Scene ?? persistent).Thread);
        Sound.Sound.Advance(Time.RealDelta);
        Input.Pointer.BeginFrame();
        Interface.Interface.Dispatch();
        StepPhysics();
        Lifecycle.RunUpdates();
        RoutineRunner.Continue(RoutinePhase.Update);
        TweenRunner.Advance();
        Delay.Run();
        persistent.Thread.Run();
        Aside?.Thread.Run();
        Scene?.Thread.Run();
        Lifecycle.RunLateUpdates();
        RoutineRunner.Continue(RoutinePhase.EndOfFrame);
        StepLoad();
        Lifecycle.BuryTheDead();
        Input.Pointer.EndFrame();
        Input.Keys.EndFrame();
    }

    static void StepPhysics()
    {
        physicsTime += Time.Delta;
        for (var i = 0; physicsTime >= Time.PhysicsStep; i++)
        {
            physicsTime -= Time.PhysicsStep;
            if (i >= MostPhysicsStepsPerFrame) continue;
            Lifecycle.RunPhysicsSteps();
            Physics.Physics.Step(Time.PhysicsStep);
            RoutineRunner.Continue(RoutinePhase.PhysicsStep);
        }
        Time.SincePhysicsStep = (float)physicsTime;
    }

    static void StepLoad()
    {
        if (load is not { IsOver: false } next) return;
        next.Step();
        if (next.Error != null) Drop(next);
        if (FatalError != null) Quit();
        if (next is { IsOver: false, IsReady: true, MayActivate: true }) Show(next);
    }

    static void Drop(SceneLoad unwanted)
    {
        unwanted.Scene.End();
        PictureShelf.Close(unwanted.Scene);
    }

    /// <summary>Gives up the scene that is being loaded; the current one stays.</summary>
    public static void CancelLoad()
    {
        if (load is not { IsOver: false } unwanted) return;
        unwanted.Finish();
        Drop(unwanted);
    }

    static void Show(SceneLoad next)
    {
        if (next.IsVisit && Scene is { } host) StepAside(host);
        else
        {
            End(Scene);
            End(Aside);
            (Aside, hidden) = (null, []);
        }
        Sound.Sound.BeginScene();
        next.Finish();
        TakeOver(next.Scene);
    }

    static void TakeOver(Scene scene)
    {
        Scene = scene;
        Physics.Physics.Rules = scene.PhysicsRules;
        SynchronizationContext.SetSynchronizationContext(scene.Thread);
        if (!scene.IsLive) scene.ComeToLife();
        Guard.CallAll(SceneChanged, handler => handler(scene), "scene change");
    }

    static void End(Scene? old)
    {
        if (old == null) return;
        old.End();
        PictureShelf.Close(old);
    }

    static void StepAside(Scene host)
    {
        Aside = host;
        hidden = [.. host.Root.AllBelow<Component>().Where(component => component is Camera or Canvas && component.Enabled)];
        foreach (var view in hidden) view.Enabled = false;
    }

    /// <summary>Clears everything that belongs to a run, so that the next one in this program never depends on it.</summary>
    internal static void EndRun()
    {
        Scene?.End();
        Aside?.End();
        persistent.End();
        if (load is { IsOver: false }) load.Scene.End();
        PictureShelf.Reset();
        Darkroom.Reset();
        Sound.Sound.Reset();
        SafeFile.Finish();
        Assets.UnmountAll();
        StaticState.PutBack();
    }

    /// <summary>Sets up the state before the first scene.</summary>
    internal static void BeginRun()
    {
        persistent = new PersistentScene();
        using var _ = new MainThread.Scope(persistent.Thread);
        persistent.ComeToLife();
        RunBegun?.Invoke();
    }
}
