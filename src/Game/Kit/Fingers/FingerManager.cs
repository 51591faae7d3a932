namespace Game.Kit.Fingers;

/// <summary>The hands of a scene. They are lent and come back, so there are never more than can be seen at once.</summary>
sealed class FingerManager : Component
{
    const int InFrontOfAll = 900;

    readonly List<Finger> fingers = [];
    Node? canvas;

    public static Finger GetAvaliableFinger()
    {
        var root = World.Scene!.Root;
        return (root.Get<FingerManager>() ?? root.Add<FingerManager>()).FindOrMake();
    }

    Finger FindOrMake()
    {
        if (fingers.Find(finger => finger.IsAvaliable) is { } free) return free;
        canvas ??= Node.AddCanvas("Fingers", InFrontOfAll).Node;
        var made = canvas.AddFrame("Hand").Node.Add<Finger>();
        fingers.Add(made);
        return made;
    }
}
