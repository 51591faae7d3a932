namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The puck, which glides on air: it hardly slows down, and where it would come to rest, the air blows it on.</summary>
sealed class HockeyPuck : Component, ICollisionEnter
{
    public const float Radius = 0.36f, Fastest = 14;

    /// <summary>A puck that is slower than this for so many seconds gets a puff of air of that strength.</summary>
    const float Slow = 0.7f, Patience = 2.5f, Puff = 2.6f;

    const float RestartTime = 1;

    static readonly Vector2 firstPlayerPosition = new(-2.4f, 0), secondPlayerPosition = new(2.4f, 0);
    static readonly ParticleEffect sparks =
        Effects.Stars with { Burst = 9, Area = new(0.1f), Speed = (1.5f, 4.5f), Size = (0.3f, 0.75f), Life = (0.25f, 0.5f) };

    Body body = null!;
    Trail trail = null!;
    int restart;
    float rest;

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
        rest = speed < Slow ? rest + Time.PhysicsStep : 0;
        if (rest < Patience) return;
        rest = 0;
        body.Velocity = new Vector2(Node.X < 0 ? Puff : -Puff, 0).Turned(Chance.Range(-52f, 52f));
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
