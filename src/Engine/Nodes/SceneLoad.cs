using System.Diagnostics;

namespace Engine.Nodes;

/// <summary>A scene that is being loaded: its tree is built over several frames while its pictures are made on worker threads.</summary>
public sealed class SceneLoad : IWait
{
    /// <summary>
    /// The time for building in each frame. It is infinite in a host whose runs must not depend on the speed of the machine.
    /// </summary>
    internal static double MillisecondsPerFrame = 8;

    readonly IEnumerator parts;
    bool isBuilt;

    internal SceneLoad(string name)
    {
        Scene = SceneList.Create(name);
        parts = Scene.Parts();
    }

    public Scene Scene { get; }

    /// <summary>
    /// The loaded share, 0 to 1. It is 1 when everything is ready, even while <see cref="MayActivate"/> holds the scene back.
    /// </summary>
    public float Progress { get; private set; }

    /// <summary>If false, the finished scene waits, and the present one stays.</summary>
    public bool MayActivate { get; set; } = true;

    public bool IsReady => isBuilt && Progress >= 1;

    internal bool IsVisit { get; set; }

    public bool IsOver { get; private set; }

    public Exception? Error { get; private set; }

    internal void Step()
    {
        using var _ = new MainThread.Scope(Scene.Thread);
        try
        {
            if (!isBuilt) BuildOn();
            MainThread.AwaitWorkers?.Invoke();
            var pictures = PictureShelf.Progress(Scene);
            Progress = isBuilt ? 0.3f + 0.7f * pictures : Math.Min(0.29f, Progress + 0.02f);
            if (isBuilt && pictures >= 1) Progress = 1;
        }
        catch (Exception exception)
        {
            Error = exception;
            IsOver = true;
            Guard.Report(exception, $"scene {Scene.Name}");
        }
    }

    void BuildOn()
    {
        var watch = Stopwatch.StartNew();
        var present = Physics.Physics.Rules;
        (PictureShelf.Builder, Physics.Physics.Rules) = (Scene, Scene.PhysicsRules);
        try
        {
            do isBuilt = !parts.MoveNext();
            while (!isBuilt && watch.Elapsed.TotalMilliseconds < MillisecondsPerFrame);
        }
        finally
        {
            (PictureShelf.Builder, Physics.Physics.Rules) = (null, present);
        }
    }

    internal void Finish() => IsOver = true;
}
