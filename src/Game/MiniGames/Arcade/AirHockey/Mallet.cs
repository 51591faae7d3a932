namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>What both players strike with.</summary>
static class Mallet
{
    public const float Radius = 0.58f;

    /// <summary>A unit of the players' borders, in units of the world.</summary>
    public const float Unit = 3.8f;

    /// <summary>Within a physics step it goes no farther than its own size, so that it strikes the puck and never jumps over it.</summary>
    const float Fastest = 28;

    public static Body AddTo(HockeyTable table, string name, string picture, Vector2 at)
    {
        var node = table.Node.Add(name, at);
        node.Add(new CircleCollider(Radius) { Bounce = 0.6f, Friction = 0 });
        var body = node.Add(new Body { Kind = BodyKind.Kinematic, FixedRotation = true });
        AirHockeyScene.Art.Put(node, picture, order: 25).Node.Add<Glide>();
        return body;
    }

    /// <summary>It gets there within a few steps, the sooner the heavier it is.</summary>
    public static void Approach(this Body body, Vector2 local, float mass)
    {
        var velocity = (local - body.Node.Position) * mass;
        var speed = velocity.Length();
        body.Velocity = speed > Fastest ? velocity * (Fastest / speed) : velocity;
    }
}
