namespace Spares.Kit.Values;

/// <summary>A node's place, angle and scale, in its parent's space or in the world.</summary>
public readonly record struct TransformData(Vector2 Position, float Rotation, Vector2 Scale)
{
    public static TransformData Local(Node node) => new(node.Position, node.Rotation, node.Scale);

    public static TransformData World(Node node) => new(node.WorldPosition, node.WorldRotation, node.WorldScale);

    public void ApplyAsLocal(Node node) => (node.Position, node.Rotation, node.Scale) = (Position, Rotation, Scale);

    public void ApplyAsWorld(Node node) => (node.WorldScale, node.WorldRotation, node.WorldPosition) = (Scale, Rotation, Position);
}
