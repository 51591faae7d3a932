namespace Spares.Kit.Values;

/// <summary>Axes along which something must not move.</summary>
public readonly record struct VectorConstraints(bool lockX, bool lockY)
{
    public Vector2 Apply(Vector2 from, Vector2 to) => new(lockX ? from.X : to.X, lockY ? from.Y : to.Y);
}
