namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>What the mallets of both players share.</summary>
static class Mallet
{
    public const float Radius = 0.58f;

    /// <summary>The unit in which the mallets' limits are given, in units of the world.</summary>
    public const float Unit = 3.8f;

    /// <summary>
    /// The greatest speed. Within a physics step the mallet moves no farther than its own size, so that it strikes the puck and never jumps
    /// over it.
    /// </summary>
    const float Fastest = 28;

    public static Body AddTo(HockeyTable table, string name, string picture, Vector2 at)
    {
        var node = table.Node.Add(name, at);
        node.Add(new CircleCollider(Radius) { Bounce = 0.6f, Friction = 0 });
        var body = node.Add(new Body { Kind = BodyKind.Kinematic, FixedRotation = true });
        AirHockeyScene.Art.Put(node, picture, order: 25).Node.Add<Glide>();
        return body;
    }

    /// <summary>Moves the mallet towards a place, which it reaches within a few steps; a higher mass makes it quicker.</summary>
    public static void Approach(this Body body, Vector2 local, float mass)
    {
        var velocity = (local - body.Node.Position) * mass;
        var speed = velocity.Length();
        body.Velocity = speed > Fastest ? velocity * (Fastest / speed) : velocity;
    }
}
