namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The puck, which glides on air: it hardly slows down, and where it would come to rest, the air blows it on.</summary>
sealed class HockeyPuck : Component, ICollisionEnter
{
    public const float Radius = 0.36f, Fastest = 14;

    /// <summary>
    /// A puck that for so many seconds is slower than this, or gets no farther than that from its place, gets a puff of air.
    /// </summary>
    const float Slow = 0.7f, Leeway = 0.6f, Patience = 2.5f;

    /// <summary>The strength of a puff, and of one that frees the puck from between two mallets.</summary>
    const float Puff = 2.6f, StrongPuff = 5;

    /// <summary>
    /// A match in which hardly anybody strikes must end, too: after so many seconds the air gets stronger, by one puff's strength in so many
    /// more, up to so many times.
    /// </summary>
    const float Long = 60, Rise = 30, Strongest = 4;

    const float RestartTime = 1;

    static readonly Vector2 firstPlayerPosition = new(-2.4f, 0), secondPlayerPosition = new(2.4f, 0);
    static readonly ParticleEffect sparks =
        Effects.Stars with { Burst = 9, Area = new(0.1f), Speed = (1.5f, 4.5f), Size = (0.3f, 0.75f), Life = (0.25f, 0.5f) };

    Body body = null!;
    Trail trail = null!;
    int restart;
    float rest, stay, played;
    Vector2 place;
    bool isBlown;

    /// <summary>A mallet has struck the puck.</summary>
    public event Action? Struck;

    public bool IsSlow => rest > 0;

    public static HockeyPuck AddTo(HockeyTable table)
    {
        var node = table.Node.Add("Puck");
        node.Tag = "Ball";
        node.Add(new CircleCollider(Radius) { Bounce = 0.9f, Friction = 0 });
        var body = node.Add(new Body { Drag = 0.22f, FixedRotation = true });
        var picture = AirHockeyScene.Art.Put(node, "puck", order: 20).Node;
        picture.Add<Glide>();
        var trail = picture.Add(new Trail { Seconds = 0.22f, Width = 0.6f, EndWidth = 0.05f, Colors = [Light(0.55f), Light(0)] });
        trail.SortingOrder = 12;
        return node.Add(new HockeyPuck { body = body, trail = trail });

        static Color Light(float alpha) => Color.Hex("#FFD24A").WithAlpha(alpha);
    }

    /// <summary>Called after a goal. The puck comes back a second later, on the side of the goal's owner.</summary>
    public void SetNewPosition(Command side)
    {
        var number = ++restart;
        Node.Active = false;
        Node.Parent!.Require<HockeyTable>().Run(async () =>
        {
            await Delay.Seconds(RestartTime);
            if (number != restart) return;
            Node.Position = side == Command.Opponent ? secondPlayerPosition : firstPlayerPosition;
            (body.Velocity, rest) = (default, 0);
            trail.Clear();
            Node.Active = true;
            Node.DoJelly();
            AudioController.PlaySound("hockey-start");
        });
    }

    /// <summary>Takes the puck out of play, even if it was about to come back.</summary>
    public void Off()
    {
        restart++;
        Node.Active = false;
    }

    protected override void OnPhysicsStep()
    {
        var speed = body.Velocity.Length();
        if (speed > Fastest) body.Velocity *= Fastest / speed;
        played += Time.PhysicsStep;
        rest = speed < Slow ? rest + Time.PhysicsStep : 0;
        if (Vector2.Distance(Node.Position, place) > Leeway) (place, stay, isBlown) = (Node.Position, 0, false);
        stay += Time.PhysicsStep;
        if (MathF.Max(rest, stay) < Patience) return;
        Blow((Node.X < 0 ? Puff : -Puff) * Math.Clamp(1 + (played - Long) / Rise, 1, Strongest));
    }

    /// <summary>Blows the puck out from between both mallets, to the rival's side: the player's mallet can't follow it there.</summary>
    public void Free() => Blow(StrongPuff);

    void Blow(float speed)
    {
        // If it is still where it was blown on before, a mallet is in the way, and any other direction may be better.
        var spread = isBlown ? 180f : 52f;
        (rest, stay, isBlown) = (0, 0, true);
        body.Velocity = new Vector2(speed, 0).Turned(Chance.Range(-spread, spread));
        Particles.Show(Effects.Puff, Node.WorldPosition);
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        var speed = body.Velocity.Length();
        var isMallet = other.Node.Parent == Node.Parent && other.Body != null;
        if (isMallet) Struck?.Invoke();
        else if (speed > 1) AudioController.PlaySound("hockey-rim", volume_override: Math.Clamp(speed / 10, 0.25f, 1));
        if (speed > 2) Particles.Show(sparks, isMallet ? (Node.WorldPosition + other.Node.WorldPosition) / 2 : AtRim);
    }

    /// <summary>The point where the puck touches the rim of the table.</summary>
    Vector2 AtRim
    {
        get
        {
            var isAtSide = HockeyTable.Width - MathF.Abs(Node.Y) < HockeyTable.Length - MathF.Abs(Node.X);
            return Node.WorldPosition + (isAtSide ? new(0, MathF.Sign(Node.Y) * Radius) : new Vector2(MathF.Sign(Node.X) * Radius, 0));
        }
    }
}
