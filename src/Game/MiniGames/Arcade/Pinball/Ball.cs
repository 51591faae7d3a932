namespace Game.MiniGames.Arcade.Pinball;

/// <summary>The ball. It waits on the plunger, is shot up the lane, and rolls down the table.</summary>
sealed class Ball : Component
{
    public const float Radius = 0.24f;

    const float Mass = 1.7f, Fastest = 12.5f, LaunchTime = 0.7f;

    /// <summary>A ball that is slower than this for so many seconds gets a push.</summary>
    const float Slow = 0.25f, Patience = 1.2f;

    static readonly Vector2 start = PinballTable.Plunger + new Vector2(0, Radius + 0.04f), launchForce = new(-800, 0);

    Body body = null!;
    float rest;
    int stepsToForce;

    /// <summary>Whether the ball is on the table, where it can be hit and lost.</summary>
    public bool IsInPlay { get; private set; }

    public static Ball AddTo(PinballTable table)
    {
        var node = table.Node.Add("Ball", start);
        node.Tag = "Ball";
        node.Add(new CircleCollider(Radius) { Friction = 0 });
        var body = node.Add(new Body { Kind = BodyKind.Kinematic, Mass = Mass, Drag = 0.05f, FixedRotation = true });
        PinballScene.Art.Put(node, "ball", order: 20).Node.Add<Glide>();
        return node.Add(new Ball { body = body });
    }

    /// <summary>Shoots the ball up the lane, from whose end it rolls on by itself.</summary>
    public void Push()
    {
        var table = Node.Parent!;
        body.MoveAlong([.. PinballTable.LaunchPath.Select(table.PointToWorld)], LaunchTime).With(Ease.Linear).OnDone(() =>
        {
            body.Kind = BodyKind.Dynamic;
            (IsInPlay, stepsToForce) = (true, 2); // the first step still belongs to the path
        });
    }

    /// <summary>Pushes the ball away from the middle of the thing that it has hit.</summary>
    public void KickFrom(Vector2 middle, float speed)
    {
        var way = Vector2.Normalize(Node.WorldPosition - middle);
        var away = Vector2.Dot(body.Velocity, way);
        if (away < speed) body.Velocity += way * (speed - away);
    }

    /// <summary>Called when a lever strikes the ball.</summary>
    public void Strike(Vector2 force) => body.AddForce(force);

    public void Lose()
    {
        IsInPlay = false;
        Node.Active = false;
    }

    /// <summary>Puts the lost ball back on the plunger.</summary>
    public void ComeBack()
    {
        Node.Position = start;
        Node.Active = true;
        body.Kind = BodyKind.Kinematic;
    }

    protected override void OnPhysicsStep()
    {
        if (!IsInPlay) return;
        if (stepsToForce > 0 && --stepsToForce == 0) body.AddForce(launchForce * Chance.Range(0.8f, 1.2f));
        var speed = body.Velocity.Length();
        if (speed > Fastest) body.Velocity *= Fastest / speed;
        rest = speed < Slow ? rest + Time.PhysicsStep : 0;
        if (rest > Patience) body.Velocity = new(Node.X > 0 ? -1.5f : 1.5f, 3);
    }
}
