/*
 * Holds a node's place relative to its parent and caches its matrix into the world. Setters go
 * through PlaceChanged, which marks the matrices here and below as old, and ToWorld rebuilds them
 * when next read. World values are worked out through the parent, and turned into local ones when
 * set.
 */
namespace Engine.Nodes;

public sealed partial class Node
{
    Vector2 position;
    float rotation;
    Vector2 scale = Vector2.One;
    Matrix3x2 toWorld = Matrix3x2.Identity;
    bool placeIsOld = true;

    /// <summary>Counts changes of place, so that others can tell cheaply whether the node has moved.</summary>
    public int PlaceVersion { get; private set; }

    public Vector2 Position { get => position; set { if (position != value) { position = value; PlaceChanged(); } } }

    /// <summary>The node's rotation in degrees, counter-clockwise.</summary>
    public float Rotation { get => rotation; set { if (rotation != value) { rotation = value; PlaceChanged(); } } }

    public Vector2 Scale { get => scale; set { if (scale != value) { scale = value; PlaceChanged(); } } }

    public float X { get => position.X; set => Position = position with { X = value }; }
    public float Y { get => position.Y; set => Position = position with { Y = value }; }

    /// <summary>What punches and shakes add to the node's place, while its own values stay the same. They may end after the node.</summary>
    internal Sway Sway { get; set { if (field != value && IsAlive) { field = value; PlaceChanged(); } } }

    /// <summary>The matrix from this node's own space into the world.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            if (!placeIsOld) return toWorld;
            // Scale applies first, then rotation, then the move, and the parent's matrix last;
            // another order would skew or shift the result.
            var own = Matrix3x2.CreateScale(scale + Sway.Scale) * Matrix3x2.CreateRotation((rotation + Sway.Rotation) * (MathF.PI / 180));
            own.Translation = position + Sway.Position;
            toWorld = Parent == null ? own : own * Parent.ToWorld;
            placeIsOld = false;
            return toWorld;
        }
    }

    /// <summary>
    /// Leaves out this node's own Sway, while that of its parents is contained in Parent.ToWorld.
    /// </summary>
    public Vector2 WorldPosition
    {
        get => Parent == null ? position : Vector2.Transform(position, Parent.ToWorld);
        set => Position = Parent == null ? value : Parent.FromWorld(value);
    }

    /// <summary>
    /// A mirrored parent reverses the angle: below one at 30, a rotation of 10 reads as 20, and
    /// setting 20 stores 30 - 20 = 10.
    /// </summary>
    public float WorldRotation
    {
        get => Parent == null ? rotation : Parent.WorldRotation + (Parent.IsMirrored ? -rotation : rotation);
        set => Rotation = Parent == null ? value : Parent.IsMirrored ? Parent.WorldRotation - value : value - Parent.WorldRotation;
    }

    public Vector2 WorldScale
    {
        get => Parent == null ? scale : scale * Parent.WorldScale;
        set
        {
            // Below a scale of 2, setting 6 stores 3; below 0 the value is stored undivided.
            var above = Parent?.WorldScale ?? Vector2.One;
            Scale = new(above.X == 0 ? value.X : value.X / above.X, above.Y == 0 ? value.Y : value.Y / above.Y);
        }
    }

    bool IsMirrored => ToWorld.GetDeterminant() < 0;

    public Vector2 PointToWorld(Vector2 local) => Vector2.Transform(local, ToWorld);

    /// <summary>
    /// A scale of 0 leaves no inverse, and the result is then zero.
    /// </summary>
    public Vector2 FromWorld(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    void PlaceChanged()
    {
        CheckAlive();
        PlaceVersion++;
        // If this matrix is old, those below are too, because reading a child's ToWorld refreshes
        // its parents first. So the walk can stop here.
        if (placeIsOld) return;
        placeIsOld = true;
        foreach (var child in children) child.PlaceChanged();
    }
}
