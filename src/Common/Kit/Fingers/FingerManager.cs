namespace Common.Kit.Fingers;

/// <summary>The pool of a scene's helping hands.</summary>
sealed class FingerManager : Component
{
    public const int InFrontOfAll = 950;

    readonly List<Finger> fingers = [];

    public static Finger GetAvaliableFinger()
    {
        var root = World.Scene!.Root;
        return (root.Get<FingerManager>() ?? root.Add<FingerManager>()).FindOrMake();
    }

    Finger FindOrMake()
    {
        if (fingers.Find(finger => finger.IsAvaliable) is { } free) return free;
        var made = Node.AddCanvas("Fingers", InFrontOfAll).Node.AddFrame("Hand").Node.Add<Finger>();
        fingers.Add(made);
        return made;
    }
}
