namespace Game.Kit.Fingers;

/// <summary>The hands of a scene. They are lent and come back, so there are never more than can be seen at once.</summary>
sealed class FingerManager : Component
{
    public const int InFrontOfAll = 900;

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
