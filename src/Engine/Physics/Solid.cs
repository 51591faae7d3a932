/*
 * Keeps fixtures in the physics library in line with one collider. Dynamics calls Update before
 * each library step for colliders that are not triggers, and Remove for those that are. The
 * fixtures hang on the core of the collider's body or, without one, on a holder made here. Update
 * does as little as it can: nothing if no version changed, only a move if the shape within its
 * frame is the same, and otherwise a rebuild.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;
using Fixture = nkast.Aether.Physics2D.Dynamics.Fixture;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Physics;

/// <summary>The physics library's copy of a collider that others bounce off.</summary>
sealed class Solid
{
    readonly List<Fixture> fixtures = [];
    AetherBody? holder;
    Body? body;
    /// <summary>
    /// From the collider's node to the frame of its holder, as it was when the fixtures were made.
    /// </summary>
    Matrix3x2 shape;
    (int Place, int Solid, int Layer, int Ignored) built = (-1, -1, -1, -1);

    /// <summary>Whether the library still has the whole shape: a body that is switched off loses it.</summary>
    bool IsWhole => holder != null && (fixtures.Count == 0 || fixtures[0].Body == holder);

    /// <summary>Passes on what has changed since the last step. A collider without a body gets a fixed one of its own.</summary>
    public void Update(Collider collider, AetherWorld world)
    {
        var node = collider.Node;
        var now = (node.PlaceVersion, collider.SolidVersion, node.Layer, Physics.IgnoredVersion);
        if (IsWhole && built == now && body == collider.Body) return;
        var frame = collider.Body?.Node ?? node;
        var (place, angle) = (frame.WorldPosition, frame.WorldRotation * (MathF.PI / 180));
        // The frame has no scale, so scaling stays in the shape. With the body at (1, 0) and the
        // collider's node at (3, 0), both unturned, the shape is moved by (2, 0).
        Matrix3x2.Invert(Matrix3x2.CreateRotation(angle) * Matrix3x2.CreateTranslation(place), out var toFrame);
        var shapeNow = node.ToWorld * toFrame;
        var isSame = IsWhole && body == collider.Body && built with { Place = 0 } == now with { PlaceVersion = 0 }
            && IsNear(shape, shapeNow);
        // Kept even without a rebuild, so the next step can return early. The matrix is not, so
        // small drifts add up against the built shape until they count.
        built = now;
        if (!isSame)
        {
            // Must come before the fields change, since it takes the fixtures off the old holder.
            Remove();
            (built, body, shape) = (now, collider.Body, shapeNow);
            holder = body?.Core ?? new AetherBody();
            if (body == null) world.Add(holder);
            foreach (var piece in collider.Shape) Add(piece, collider);
            body?.RestoreMass();
        }
        // A new holder starts at the origin, so this is needed after a rebuild too. A body's core
        // is not moved here.
        if (body == null) holder!.MoveTo(place, angle);
    }

    void Add(Convex piece, Collider collider)
    {
        var placed = new Convex(piece.Points.Length, piece.Radius);
        placed.Place(piece, shape);
        var corners = new Vertices(placed.Points.Select(point => point.ToAether()));
        // Pieces with hardly any area or radius are left out. If none remain, IsWhole still holds,
        // so the empty shape isn't rebuilt in every step.
        if (corners.Count > 1 ? corners.GetArea() < 0.0001f : placed.Radius < 0.001f) return;
        Shape made = corners.Count > 1 ? new PolygonShape(corners, 1) : new CircleShape(placed.Radius, 1) { Position = corners[0] };
        // The tag leads from a contact back to the collider. Friction and bounce are copied, so
        // new values count only after a rebuild.
        var fixture = new Fixture(made) { Tag = collider, Friction = collider.Friction, Restitution = collider.Bounce };
        holder!.Add(fixture);
        fixtures.Add(fixture);
    }

    public void Remove()
    {
        if (holder == null) return;
        // An own holder goes with all its fixtures. A body's core stays, and if the body was
        // switched off, it has already dropped them.
        if (body == null) holder.World?.Remove(holder);
        else if (IsWhole) foreach (var fixture in fixtures) holder.Remove(fixture);
        foreach (var fixture in fixtures) fixture.Tag = null; // the library keeps fixtures, and with them the scene
        fixtures.Clear();
        holder = null;
    }

    static bool IsNear(in Matrix3x2 a, in Matrix3x2 b)
    {
        // Inverting and multiplying leaves rounding errors while a body moves, and an exact
        // comparison would rebuild for them.
        const float tolerance = 0.001f;
        return MathF.Abs(a.M11 - b.M11) < tolerance && MathF.Abs(a.M12 - b.M12) < tolerance && MathF.Abs(a.M21 - b.M21) < tolerance
            && MathF.Abs(a.M22 - b.M22) < tolerance && Vector2.DistanceSquared(a.Translation, b.Translation) < tolerance * tolerance;
    }
}
