namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The rival's mallet: it strikes when the puck is on its half, and otherwise guards its goal.</summary>
sealed class ArtificialPlayer : Component, ICollisionEnter
{
    /// <summary>
    /// How eagerly the mallet goes for the puck and back home, and the seconds until it notices that the puck has come over.
    /// </summary>
    const float Eagerness = 3.9f, Calm = 3.2f, Reaction = 0.25f;

    /// <summary>How far beside the puck it may aim. Aimed at exactly, a puck that lies before it would always go into the child's goal.</summary>
    const float Miss = 0.6f;

    /// <summary>
    /// If the puck stays that near to both mallets and the middle line for so many seconds, they hold it between them. Then the rival lets go
    /// for a while, and comes back with a run.
    /// </summary>
    const float Near = 1.6f, Line = 1.5f, Patience = 1.2f, Pause = 1;

    static readonly Vector2 home = new(4.7f, 0);

    Body body = null!;
    HockeyPuck puck = null!;
    Node player = null!;
    float noticed, aside, held;

    /// <summary>The distance within which the mallet has just struck the puck, and lets it go, unless the puck lies still.</summary>
    public float OffsetPuck { get; init; } = Mallet.Radius + HockeyPuck.Radius + 0.08f;

    /// <summary>Whether the puck can be struck now.</summary>
    public bool InPuckRegion { get; private set; }

    /// <param name="player">The mallet of the other side.</param>
    public static ArtificialPlayer AddTo(HockeyTable table, HockeyPuck puck, Node player)
    {
        var body = Mallet.AddTo(table, "RivalMallet", "mallet-teal", home);
        return body.Node.Add(new ArtificialPlayer { body = body, puck = puck, player = player });
    }

    protected override void OnPhysicsStep()
    {
        var place = puck.Node.Position;
        var isHere = puck.Node.Active && place.X > 0;
        if (isHere && noticed == 0) aside = Chance.Range(-Miss, Miss);
        noticed = isHere ? noticed + Time.PhysicsStep : 0;
        var isBetween = Vector2.Distance(place, Node.Position) < Near && Vector2.Distance(place, player.Position) < Near;
        held = isHere && place.X < Line && isBetween ? held + Time.PhysicsStep : 0;
        if (held > Patience)
        {
            (held, noticed) = (0, -Pause);
            puck.Free();
        }
        // A puck behind the mallet is left alone, because striking it would send it into the own goal.
        InPuckRegion = noticed > Reaction && place.X < Node.X + 0.2f
            && (puck.IsSlow || Vector2.Distance(place, Node.Position) > OffsetPuck);
        body.Kind = InPuckRegion ? BodyKind.Dynamic : BodyKind.Kinematic;
        body.Approach(InPuckRegion ? place + new Vector2(0, aside) : home, InPuckRegion ? Eagerness : Calm);
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Tag == "Ball") AudioController.PlaySound("hockey-mallet");
    }
}
