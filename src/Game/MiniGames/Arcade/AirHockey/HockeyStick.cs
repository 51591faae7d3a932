using Common.Kit.Lessons;

namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The player's mallet. It comes to the finger, wherever that is; the arrow keys move it, too.</summary>
sealed class HockeyStick : Component, ICollisionEnter
{
    const float Mass = 36, KeySpeed = 9;

    PressAnywhere screen = null!;
    Vector2 target;

    public Body Rigidbody { get; private set; } = null!;

    /// <summary>Whether the player moves the mallet, by finger or keys.</summary>
    public bool IsDrag { get; private set; }

    /// <summary>Whether a lesson waits for the player to strike the puck.</summary>
    public bool InTutorial { get; private set; }

    /// <summary>The limits of the mallet's way from the middle of the table, in units of <see cref="Mallet.Unit"/>.</summary>
    public (float From, float To) XBorder { get; init; } = (-1.5f, 1.5f);
    public (float From, float To) YBorder { get; init; } = (-0.6f, 0.6f);

    public static HockeyStick AddTo(HockeyTable table, PressAnywhere screen)
    {
        var body = Mallet.AddTo(table, "Mallet", "mallet-pink", new(-4.4f, 0));
        return body.Node.Add(new HockeyStick { Rigidbody = body, screen = screen, XBorder = (-1.5f, -0.16f) });
    }

    Vector2 Clamp(Vector2 place) =>
        Vector2.Clamp(place / Mallet.Unit, new(XBorder.From, YBorder.From), new(XBorder.To, YBorder.To)) * Mallet.Unit;

    protected override void OnPhysicsStep()
    {
        var isDragged = screen.IsHeld || Keys.Tilt != default;
        if (IsDrag != isDragged) Take(isDragged);
        if (!IsDrag) return;
        var finger = Node.Parent!.FromWorld(Camera.Main!.ToWorld(Pointer.Position));
        target = Clamp(screen.IsHeld ? finger : target + Keys.Tilt * KeySpeed * Time.PhysicsStep);
        Rigidbody.Approach(target, Mass);
    }

    void Take(bool isTaken)
    {
        IsDrag = isTaken;
        Rigidbody.Kind = isTaken ? BodyKind.Dynamic : BodyKind.Kinematic;
        target = Node.Position;
        if (isTaken) DefaultHintService.Of(Node).CancelHint();
    }

    public void OnInTutorial(bool waits) => InTutorial = waits;

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Tag != "Ball") return;
        AudioController.PlaySound("hockey-mallet");
        if (InTutorial) TutorialAction.NextState();
    }
}
