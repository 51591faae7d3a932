namespace Game.MiniGames.Arcade.Pinball;

/// <summary>
/// A lever that strikes up and falls back, again and again while the screen is pressed. It is springy: even at rest it throws the ball up.
/// </summary>
sealed class Lever : Component, ICollisionEnter, ICollisionExit
{
    /// <summary>The seconds of the way up, and of the way back.</summary>
    const float FlipTime = 0.1f;

    /// <summary>The angle to both sides of level, in degrees.</summary>
    const float Reach = 20;

    static readonly Vector2 kick = new(0, 1000);

    PressAnywhere screen = null!;
    Body body = null!;
    Node picture = null!;
    Ball? touched;
    float side, time = 2 * FlipTime;
    bool isCollided;

    /// <summary>The lever strikes.</summary>
    public event Action? Hit;

    bool IsStriking => time < FlipTime;

    /// <param name="side">The lever's side; -1 is the left one.</param>
    public static Lever AddTo(PinballTable table, float side, PressAnywhere screen)
    {
        var node = table.Node.Add("Lever", PinballTable.Joint with { X = side * PinballTable.Joint.X });
        node.Rotation = side * Reach;
        Vector2[] shape = [new(0, -0.2f), new(1.5f, -0.1f), new(1.6f, 0), new(1.5f, 0.12f), new(0, 0.23f)];
        node.Add(new PolygonCollider([.. shape.Select(point => point with { X = -side * point.X })]) { Bounce = 0.15f, Friction = 0 });
        var body = node.Add(new Body { Kind = BodyKind.Kinematic });
        var picture = PinballScene.Art.Put(node, "lever", order: 15).Node;
        picture.Scale = new(-side, 1);
        var lever = node.Add(new Lever { side = side, screen = screen, body = body, picture = picture });
        screen.Pressed += lever.Strike; // a tap may be over before the next physics step
        return lever;
    }

    protected override void OnPhysicsStep()
    {
        if (screen.IsHeld) Strike();
        if (time >= 2 * FlipTime) return;
        if (IsStriking && touched != null && !isCollided) Kick();
        time += Time.PhysicsStep;
        var share = time < FlipTime ? time / FlipTime : Math.Max(0, 2 - time / FlipTime);
        body.TurnTo(side * (Reach - 2 * Reach * share));
    }

    void Strike()
    {
        if (time >= 2 * FlipTime) Action();
    }

    /// <summary>Strikes once.</summary>
    public void Action()
    {
        (time, isCollided) = (0, false);
        AudioController.PlaySound("pinball-lever");
        Hit?.Invoke();
    }

    void Kick()
    {
        isCollided = true;
        AudioController.PlaySound("pinball-strike");
        touched!.Strike(kick);
        picture.DoJelly();
    }

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        touched = other.Node.Get<Ball>();
        if (touched != null && !isCollided) Kick();
    }

    void ICollisionExit.OnCollisionExit(Collider other) => (touched, isCollided) = (null, false);
}
