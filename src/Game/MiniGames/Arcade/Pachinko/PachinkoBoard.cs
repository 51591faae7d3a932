namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>The board with its rim, its pins, and the tray in which the balls wait.</summary>
sealed class PachinkoBoard : Component
{
    public const float Fall = 7, Side = 3.9f, Bottom = -3.1f;

    const float Wall = 0.5f, ArchBegin = 1.4f, ArchHeight = 3.2f;

    /// <summary>
    /// The horn's mouth. Balls are shot from there aslant over the pins, so that a stronger pull of the lever brings them down farther to
    /// the right. Gentle shots fall onto the slide below, which leads them towards the cat.
    /// </summary>
    public static readonly Vector2 PushPosition = new(-3.05f, 2.67f);

    /// <summary>The angle of the shots, and by how much each may differ from it, so that they don't all take the same way.</summary>
    public const float PushAngle = -35, Spread = 8;

    /// <summary>The place where the heap is poured in, and the middle of its tray.</summary>
    public static readonly Vector2 SpawnPosition = new(-2.9f, -4.05f), Tray = new(0, -4.29f);

    /// <summary>The bell, which rings when the lever is turned as far as it goes. The ball comes down from there, too.</summary>
    static readonly Vector2 bell = new(2.7f, 3);

    Node horn = null!;

    protected override void OnPlaced()
    {
        horn = PachinkoScene.Art.Put(Node, "horn", PushPosition, 21).Node;
        var half = Wall / 2;
        var rim = new List<Vector2> { new(Side + half, Bottom - 1) };
        for (var i = 0; i <= 16; i++)
            rim.Add(new Vector2(0, ArchBegin) + new Vector2(Side + half, ArchHeight + half) * Vector2.UnitX.Turned(180 * i / 16f));
        rim.Add(new(-Side - half, Bottom - 1));
        Node.Add("Rim").Add(new WallCollider([.. rim]) { Thickness = Wall, Bounce = 0.35f, Friction = 0 });
        Node.Add("Tray", Tray).Add(new WallCollider(new(-3.4f, 1), new(-3.4f, -0.6f), new(3.4f, -0.6f), new(3.4f, 1)) { Thickness = 0.2f });
        Node.Add("Slide").Add(new WallCollider(PachinkoScene.Art.Points("2-board", "slide")) { Thickness = 0.2f, Bounce = 0.25f, Friction = 0 });
        foreach (var place in PachinkoScene.Art.Points("2-board", "pins")) Obstackle.AddTo(Node, place);
        Obstackle.AddBell(Node, bell);
    }

    /// <summary>Shoots a ball out of the horn.</summary>
    public void Shoot(Ball ball, float force)
    {
        ball.Appear(Node.PointToWorld(PushPosition), PushAngle + Chance.Range(-Spread, Spread));
        ball.Push(force);
        horn.DoJelly();
    }
}
