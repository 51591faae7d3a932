/*
 * Watches the space behind one end of the table and reports each puck that enters. AddTo places
 * the goal on the left for Command.You and on the right for Command.Opponent. On entry it plays
 * the flash, sparks and rim lights, has the puck put back, and then raises Hit, from which the
 * counter takes the point.
 */
namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>A goal. A puck that slips in comes back on the side of whoever let it in.</summary>
sealed class Gates : Component, ITriggerEnter
{
    const float FlashTime = 0.1f;
    const int Flashes = 3;

    static readonly ParticleEffect sparks = Effects.Confetti with { Burst = 46, Fan = 100, Speed = (3, 9), Life = (0.8f, 1.6f) };

    static readonly Color pink = Color.Hex("#FF4F9F"), teal = Color.Hex("#28E0CF");

    Sprite frame = null!;

    public event Action<Command, int>? Hit;

    public required Command Command { get; init; }
    public required Color Color { get; init; }
    public required RimLights Lights { get; init; }

    int Side => Command == Command.You ? -1 : 1;

    public static Gates AddTo(HockeyTable table, Command command, RimLights lights)
    {
        var side = command == Command.You ? -1 : 1;
        var node = table.Node.Add(command + "Gate", new(side * HockeyTable.Length, 0));
        // The trigger's centre lies 0.95 further out than the goal itself, so a puck must slip
        // well in before it counts.
        node.Add(new BoxCollider(1, 3) { Offset = new(side * 0.95f, 0), IsTrigger = true });
        var gate = node.Add(new Gates { Command = command, Lights = lights, Color = command == Command.You ? pink : teal });
        gate.frame = AirHockeyScene.Art.Put(node, "goal", order: 30);
        gate.frame.Node.Scale = new(-side, 1);
        return gate;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<HockeyPuck>() is not { } puck) return;
        frame.TintTo(Color, FlashTime).Loop(Flashes, LoopMode.BackAndForth).OnDone(() => frame.Tint = Color.White);
        Particles.Show(sparks with { Direction = Side < 0 ? 20 : 160 }, Node.WorldPosition);
        // The rim shines in the other side's colour, since that side has scored; the frame flashes
        // in the goal's own.
        Lights.Celebrate(Side, Command == Command.You ? teal : pink);
        // Comes before Hit, because the last goal makes a listener switch the puck off, and
        // placing it afterwards would come on top of that.
        SetPuckPosition(puck);
        Hit?.Invoke(Command, 1);
        AudioController.PlaySound(Command == Command.You ? "hockey-goal-rival" : "hockey-goal");
    }

    public void SetPuckPosition(HockeyPuck puck) => puck.SetNewPosition(Command);
}
