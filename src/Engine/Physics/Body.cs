using nkast.Aether.Physics2D.Dynamics;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;

namespace Engine.Physics;

public enum BodyKind
{
    /// <summary>Stays where code puts it.</summary>
    Static,
    /// <summary>Moves by its velocity. It pushes others and is never pushed.</summary>
    Kinematic,
    /// <summary>Falls, bounces and is pushed.</summary>
    Dynamic,
}

/// <summary>
/// Gives a node weight: the colliders on it and below it are its shape. The body moves the node, and a node moved by code takes its body
/// along.
/// </summary>
public sealed class Body : Component
{
    internal readonly AetherBody Core = new() { BodyType = BodyType.Dynamic, SleepingAllowed = false, IsBullet = true };
    int placeVersion = -1;
    Vector2 position, velocityAfterStep;
    float angle, mass = 1;
    Vector2? target;
    float? targetAngle;
    float spinAfterStep;

    /// <summary>How the body moves. A falling body that is taken into the hand (kinematic) stops at once.</summary>
    public BodyKind Kind
    {
        get => (BodyKind)(int)Core.BodyType;
        set
        {
            if (IsLive && value != BodyKind.Dynamic) (Velocity, AngularVelocity) = (default, 0);
            Core.BodyType = (BodyType)(int)value;
            RestoreMass();
        }
    }

    /// <summary>The body's mass, whatever its size.</summary>
    public float Mass { get => mass; set { mass = value; RestoreMass(); } }

    /// <summary>1 falls like everything else, 0 floats, below 0 rises.</summary>
    public float GravityScale { get; set; } = 1;

    /// <summary>How fast the body slows down by itself.</summary>
    public float Drag { get => Core.LinearDamping; set => Core.LinearDamping = value; }
    public float AngularDrag { get => Core.AngularDamping; set => Core.AngularDamping = value; }

    /// <summary>The speed in units a second.</summary>
    public Vector2 Velocity { get => Core.LinearVelocity.ToEngine(); set => Core.LinearVelocity = value.ToAether(); }

    /// <summary>The turning speed in degrees a second, counter-clockwise.</summary>
    public float AngularVelocity { get => Core.AngularVelocity * (180 / MathF.PI); set => Core.AngularVelocity = value * (MathF.PI / 180); }

    /// <summary>Whether the body keeps its angle when others push it.</summary>
    public bool FixedRotation { get => Core.FixedRotation; set { Core.FixedRotation = value; RestoreMass(); } }

    /// <summary>Pushes during the next physics step only: call it in each step for a lasting push.</summary>
    public void AddForce(Vector2 force) => Core.ApplyForce(force.ToAether());

    public void AddForce(Vector2 force, Vector2 at) => Core.ApplyForce(force.ToAether(), at.ToAether());

    /// <summary>Pushes the body once: at a mass of 1 it gets that much faster at once.</summary>
    public void AddImpulse(Vector2 impulse) => Core.ApplyLinearImpulse(impulse.ToAether());

    public void AddImpulse(Vector2 impulse, Vector2 at) => Core.ApplyLinearImpulse(impulse.ToAether(), at.ToAether());

    /// <summary>Moves the body to that place in the world within the next physics step, pushing everything on the way.</summary>
    public void MoveTo(Vector2 place) => target = place;

    /// <summary>
    /// Turns the body to that angle in the world within the next physics step, the shorter way round, pushing everything on the way.
    /// </summary>
    public void TurnTo(float degrees) => targetAngle = degrees * (MathF.PI / 180);

    internal bool IsMoving =>
        Kind == BodyKind.Dynamic || (Kind == BodyKind.Kinematic
            && (target != null || targetAngle != null || Velocity != Vector2.Zero || AngularVelocity != 0));

    internal void BeforeStep(float seconds)
    {
        if (placeVersion != Node.PlaceVersion) TakePlaceOfNode();
        if (Kind == BodyKind.Dynamic) AddForce(Physics.Gravity * GravityScale * Core.Mass);
        (velocityAfterStep, spinAfterStep) = (Velocity, Core.AngularVelocity);
        if (target is { } place) Velocity = (place - position) / seconds;
        if (targetAngle is { } turned) Core.AngularVelocity = MathF.IEEERemainder(turned - angle, MathF.Tau) / seconds;
    }

    void TakePlaceOfNode()
    {
        (position, angle) = (Node.WorldPosition, Node.WorldRotation * (MathF.PI / 180));
        placeVersion = Node.PlaceVersion;
        Core.MoveTo(position, angle);
    }

    internal void AfterStep()
    {
        if (target is { } place)
        {
            Velocity = velocityAfterStep;
            if (Kind != BodyKind.Dynamic) Core.MoveTo(place, Core.Rotation);
            target = null;
        }
        if (targetAngle is { } turned)
        {
            Core.AngularVelocity = spinAfterStep;
            if (Kind != BodyKind.Dynamic) Core.MoveTo(Core.Position.ToEngine(), turned);
            targetAngle = null;
        }
        var (newPosition, newAngle) = (Core.Position.ToEngine(), Core.Rotation);
        if (newPosition != position) Node.WorldPosition = newPosition;
        if (newAngle != angle) Node.WorldRotation = newAngle * (180 / MathF.PI);
        (position, angle, placeVersion) = (newPosition, newAngle, Node.PlaceVersion);
    }

    /// <summary>Sets the mass again: the library computes it from the area whenever the shape changes.</summary>
    internal void RestoreMass()
    {
        if (Kind != BodyKind.Dynamic) return;
        var inertia = Core.Inertia * mass / Core.Mass;
        Core.Mass = mass;
        if (inertia > 0) Core.Inertia = inertia;
    }

    protected internal override void OnCopied(Component original)
    {
        var other = (Body)original;
        (Kind, FixedRotation, Drag, AngularDrag) = (other.Kind, other.FixedRotation, other.Drag, other.AngularDrag);
        (Velocity, AngularVelocity, placeVersion) = (other.Velocity, other.AngularVelocity, -1);
    }

    protected internal override void OnEnable() => Dynamics.Add(this);

    protected internal override void OnDisable() => Dynamics.Remove(this);
}
