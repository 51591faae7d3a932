namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The rival's mallet: it strikes when the puck is on its half, and else guards its goal.</summary>
sealed class ArtificialPlayer : Component, ICollisionEnter
{
    /// <summary>How eagerly it goes for the puck and back home, and how long it takes to notice that the puck has come over.</summary>
    const float Eagerness = 3.9f, Calm = 3.2f, Reaction = 0.25f;

    static readonly Vector2 home = new(4.7f, 0);

    Body body = null!;
    HockeyPuck puck = null!;
    float noticed;

    /// <summary>Nearer than this, it has just struck the puck and lets it go.</summary>
    public float OffsetPuck { get; init; } = Mallet.Radius + HockeyPuck.Radius + 0.08f;

    /// <summary>The puck is there to be struck.</summary>
    public bool InPuckRegion { get; private set; }

    public static ArtificialPlayer AddTo(HockeyTable table, HockeyPuck puck)
    {
        var body = Mallet.AddTo(table, "RivalMallet", "mallet-teal", home);
        return body.Node.Add(new ArtificialPlayer { body = body, puck = puck });
    }

    protected override void OnPhysicsStep()
    {
        var place = puck.Node.Position;
        noticed = puck.Node.Active && place.X > 0 ? noticed + Time.PhysicsStep : 0;
        // What has got behind it is left alone, or it would strike its own goal.
        InPuckRegion = noticed > Reaction && place.X < Node.X + 0.2f && Vector2.Distance(place, Node.Position) > OffsetPuck;
        body.Kind = InPuckRegion ? BodyKind.Dynamic : BodyKind.Kinematic;
        body.Approach(InPuckRegion ? place : home, InPuckRegion ? Eagerness : Calm);
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Tag == "Ball") AudioController.PlaySound("hockey-mallet");
    }
}
