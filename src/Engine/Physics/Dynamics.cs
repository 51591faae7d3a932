using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Engine.Physics;

/// <summary>Moves bodies and finds out which of them bounced off each other. It does nothing while no body moves by itself.</summary>
static class Dynamics
{
    static readonly List<Body> bodies = [];
    static readonly List<(Collider, Collider)> begun = [];
    static AetherWorld Space => field ??= NewWorld();

    static AetherWorld NewWorld()
    {
        var made = new AetherWorld(Vector2.Zero.ToAether());
        var contacts = made.ContactManager;
        // The library would use worker threads for many contacts, and two equal runs could then differ.
        contacts.CollideMultithreadThreshold = int.MaxValue;
        contacts.VelocityConstraintsMultithreadThreshold = contacts.PositionConstraintsMultithreadThreshold = int.MaxValue;
        contacts.ContactFilter = (a, b) => Physics.MayTouch(ColliderOf(a), ColliderOf(b));
        contacts.BeginContact = contact =>
        {
            begun.Add((ColliderOf(contact.FixtureA), ColliderOf(contact.FixtureB)));
            return true;
        };
        return made;
    }

    static Collider ColliderOf(Fixture fixture) => (Collider)fixture.Tag;

    public static void Add(Body body)
    {
        bodies.Add(body);
        Space.Add(body.Core);
    }

    public static void Remove(Body body)
    {
        bodies.Remove(body);
        while (body.Core.FixtureList.Count > 0) body.Core.Remove(body.Core.FixtureList[0]);
        Space.Remove(body.Core);
    }

    public static void Step(List<Collider> colliders, float seconds)
    {
        if (!bodies.Exists(body => body.IsMoving)) return;
        foreach (var body in bodies) body.BeforeStep(seconds);
        foreach (var collider in colliders)
            if (collider.IsTrigger) collider.Solid.Remove();
            else collider.Solid.Update(collider, Space);
        Space.Step(seconds);
        foreach (var body in bodies) body.AfterStep();
        SeeContacts();
    }

    /// <summary>Reports all contacts of this step, also quick bounces that began and ended within it.</summary>
    static void SeeContacts()
    {
        foreach (var (a, b) in begun) Touches.See(a, b);
        begun.Clear();
        var contacts = Space.ContactList;
        for (Contact contact = contacts.Next; contact != contacts; contact = contact.Next)
            if (contact.IsTouching) Touches.See(ColliderOf(contact.FixtureA), ColliderOf(contact.FixtureB));
    }
}
