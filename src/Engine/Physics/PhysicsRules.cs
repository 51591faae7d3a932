namespace Engine.Physics;

/// <summary>How things fall in a scene, and which layers pass through each other there.</summary>
sealed class PhysicsRules
{
    public Vector2 Gravity = new(0, -9.81f);

    /// <summary>For each layer, the bits of the others.</summary>
    public readonly int[] Ignored = new int[32];
}
