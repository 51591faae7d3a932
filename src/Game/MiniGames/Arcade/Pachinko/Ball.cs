namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>One of the small balls that are shot over the board.</summary>
sealed class Ball : Component
{
    const float Radius = 0.165f;

    /// <summary>The ball's mass, with which the strongest shot reaches the bell and no farther.</summary>
    const float Mass = 1.72f;

    /// <summary>A ball that is slower than this for so many seconds gets a push. After the longest time it vanishes.</summary>
    const float Slow = 0.3f, Patience = 0.8f, Longest = 15;

    Body body = null!;
    float rest, time;

    /// <summary>Whether the ball was shot, and is neither caught nor lost yet.</summary>
    public bool IsFlying { get; private set; }

    /// <summary>Adds a ball that is hidden until it is needed.</summary>
    public static Ball AddTo(Node parent, string tag = "Ball")
    {
        var node = parent.Add("Ball");
        (node.Active, node.Tag) = (false, tag);
        node.Add(new CircleCollider(Radius) { Bounce = 0.25f, Friction = 0.05f });
        var body = node.Add(new Body { Drag = 0.05f, Mass = Mass });
        PachinkoScene.Art.Put(node, "ball", order: 20).Node.Add<Glide>();
        return node.Add(new Ball { body = body });
    }

    public void Appear(Vector2 at, float angle = 0)
    {
        (Node.WorldPosition, Node.WorldRotation) = (at, angle);
        Node.Active = true;
        (body.Velocity, body.AngularVelocity) = (default, 0);
    }

    public void BodyType(BodyKind kind) => body.Kind = kind;

    /// <summary>Shoots the ball along its own up direction.</summary>
    public void Push(float force)
    {
        body.Kind = BodyKind.Dynamic;
        (IsFlying, rest, time) = (true, 0, 0);
        body.AddForce(Vector2.UnitY.Turned(Node.WorldRotation) * force);
    }

    public void Vanish()
    {
        IsFlying = false;
        Node.Active = false;
    }

    protected override void OnPhysicsStep()
    {
        if (!IsFlying) return;
        time += Time.PhysicsStep;
        rest = body.Velocity.Length() < Slow ? rest + Time.PhysicsStep : 0;
        if (time > Longest || MathF.Abs(Node.X) > PachinkoBoard.Side + 0.5f || Node.Y > 5.2f) Vanish();
        else if (rest > Patience) body.Velocity = new(Chance.Coin ? 1 : -1, 1.4f);
    }
}
