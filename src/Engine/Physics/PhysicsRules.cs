namespace Engine.Physics;

/// <summary>The gravity of a scene, and which of its layers pass through each other.</summary>
sealed class PhysicsRules
{
    public Vector2 Gravity = new(0, -9.81f);

    /// <summary>For each layer, the bits of the layers that it passes through.</summary>
    public readonly int[] Ignored = new int[32];
}
