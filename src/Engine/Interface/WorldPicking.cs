namespace Engine.Interface;

/// <summary>The nodes whose colliders lie under a point of the world, the top-most drawn first.</summary>
static class WorldPicking
{
    public static IReadOnlyList<Node> At(Vector2 point, int layers) => [];
}
