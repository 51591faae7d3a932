namespace Spares.Characters.Skins;

public static class SkeletonColorInitializeExt
{
    /// <summary>Colours a skeleton, if there is one on the node.</summary>
    public static void SetColor(this Node node, Color color)
    {
        if (node.Get<Skeleton>() is { } skeleton) skeleton.Tint = color;
    }
}
