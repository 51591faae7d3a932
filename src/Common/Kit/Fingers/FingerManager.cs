namespace Common.Kit.Fingers;

/// <summary>The pool of a scene's helping hands.</summary>
sealed class FingerManager : Component
{
    public const int InFrontOfAll = 950;

    readonly List<Finger> fingers = [];
    FingerTutorial? answer;

    static FingerManager OfScene => World.Scene!.Root.Get<FingerManager>() ?? World.Scene.Root.Add<FingerManager>();

    /// <summary>What answers the last touch with a hand; null while nothing does. There is one at a time.</summary>
    public static FingerTutorial? Answer
    {
        get => World.Scene?.Root.Get<FingerManager>()?.answer is { Finger: not null } shown ? shown : null;
        set
        {
            Answer?.Stop();
            OfScene.answer = value;
        }
    }

    public static Finger GetAvaliableFinger() => OfScene.FindOrMake();

    Finger FindOrMake()
    {
        if (fingers.Find(finger => finger.IsAvaliable) is { } free) return free;
        var made = Node.AddCanvas("Fingers", InFrontOfAll).Node.AddFrame("Hand").Node.Add<Finger>();
        fingers.Add(made);
        return made;
    }
}
