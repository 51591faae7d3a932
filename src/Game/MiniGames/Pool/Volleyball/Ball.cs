namespace Game.MiniGames.Pool.Volleyball;

/// <summary>A beach ball. On the water it lies still until the next serve. A ring on the water shows where it will come down.</summary>
sealed class Ball(WaterSheet water, int inAir, int inWater) : Component, ICollisionEnter
{
    const float Radius = 0.5f, Size = 1.9f, Center = 0, Sinking = 0.7f, TossSeconds = 0.4f, Weight = 0.85f;

    static readonly Vector2 additionalPosition = new(0, -0.25f);
    static readonly ParticleEffect hitParticle = Effects.Splash with { Burst = 14, Speed = (1.5f, 3.5f), Fan = 360, Size = (0.25f, 0.5f) };

    static readonly Color ring = Color.Hex("#FFE45C");

    Body body = null!;
    Node root = null!, landing = null!;
    Sprite sprite = null!;
    float spin;

    /// <summary>The ball lies on the water. The argument is the side that has scored.</summary>
    public event Action<VolleyballEntities>? OnFallInWater;

    /// <summary>The place at which the last hit aimed.</summary>
    public Vector2 Target { get; private set; }

    /// <summary>The ball's pace. Below 1, it flies and falls more slowly on the same way.</summary>
    public float Pace { set => body.GravityScale = Weight * value * value; }

    public bool IsSimulated => body.Enabled;

    public static Ball AddTo(Node parent, WaterSheet water, int inAir, int inWater, int behindDolls)
    {
        var node = parent.Add("Ball", new(4.25f, 9));
        node.Add(new CircleCollider(Radius) { Bounce = 0 });
        var ball = new Ball(water, inAir, inWater)
        {
            body = node.Add(new Body { GravityScale = Weight, Enabled = false }),
            root = node.Add("Root")
        };
        ball.sprite = ball.root.Add(new Sprite("floor3/water-ball", inAir) { Pivot = ArtPoints.Anchor("floor3/water-ball") });
        ball.root.Scale = new(Size);
        ball.landing = parent.Add("Landing", new(0, water.Node.Y));
        ball.landing.Add("Back").Add(new Sprite("floor3/ripple-back", behindDolls));
        ball.landing.Add("Front").Add(new Sprite("floor3/ripple-front", inAir - 1));
        return node.Add(ball);
    }

    /// <summary>Lets the ball fall from a place. It looks as if it was tossed up from where it lay.</summary>
    public void Spawn(Vector2 place)
    {
        root.KillTweens();
        var lay = root.WorldPosition;
        Node.WorldPosition = place;
        root.WorldPosition = lay;
        root.MoveLocalTo(default, TossSeconds);
        body.Enabled = true;
        (body.Velocity, body.AngularVelocity, spin, Target) = (default, 0, 0, place);
        sprite.SortingOrder = inAir;
    }

    public void PushTo(Vector2 target, float angle)
    {
        AudioController.PlaySound("sfx_hitting_ball");
        Particles.Show(hitParticle, Node.WorldPosition);
        Target = target;
        body.Velocity = default;
        body.JumpTo(target, angle);
        spin = Chance.Range(200, 700) * (Chance.Range(0, 1f) < 0.5f ? -1 : 1);
        sprite.Node.PunchScale(0.25f, 0.25f, 2);
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (!IsSimulated || other.Node.Get<Water>() == null) return;
        AudioController.PlaySound("sfx_ball_in_water");
        (spin, body.Velocity, body.Enabled) = (0, default, false);
        root.MoveLocalTo(additionalPosition, Sinking).With(Ease.OutBounce);
        sprite.SortingOrder = inWater;
        water.Stir(Node.X, 0.5f);
        WaterSplash.Show(Node.Parent!, new(Node.X, water.Node.Y), inAir + 2, 1.3f);
        OnFallInWater?.Invoke(Node.X < Center ? VolleyballEntities.Enemy : VolleyballEntities.Player);
    }

    protected override void OnUpdate()
    {
        root.Rotation += spin * Time.Delta;
        var height = Math.Clamp((Node.Y - water.Node.Y) / 6, 0, 1);
        landing.Position = new(Target.X, water.Node.Y + water.HeightAt(Target.X));
        landing.Scale = new(0.9f + 0.7f * height);
        foreach (var half in landing.AllBelow<Sprite>()) half.Tint = ring.WithAlpha(IsSimulated ? 1 : 0);
    }
}
