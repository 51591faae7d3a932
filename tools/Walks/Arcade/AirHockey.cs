/*
 * Plays a round of air hockey with simulated pointer input until one side has five points. Play
 * presses at the guard spot and keeps the finger down until the round ends. On every pass it
 * queues the puck's present place, takes out the delayed one, picks a goal from that and moves the
 * finger a limited step towards it. Reward depends on hasWon, which Play sets last, so it is
 * meaningful after Play has returned.
 */
using Game.MiniGames.Arcade.AirHockey;

namespace Walks.Arcade;

/// <summary>Five goals at air hockey. The child sees the puck 0.4 s late and aims roughly.</summary>
sealed class AirHockey : WalkThrough
{
    const float Roughness = 0.45f;
    const float Late = 0.4f, Speed = 9.6f;

    static readonly Vector2 guard = new(-4.9f, 0);

    bool hasWon;

    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.AIR_HOCKEY;
    public override int Reward => hasWon ? 20 : 10;

    protected override void Play(Child child)
    {
        var table = child.Find("Table");
        var (counter, puck) = (table.Parent!.Get<Counter>()!, table.Find("Puck")!);
        var seen = new Queue<(float Time, Vector2 Place)>();
        var (place, slip, lastSlip, start) = (default(Vector2), default(Vector2), 0f, child.Now);
        var hits = 0;
        puck.Require<HockeyPuck>().Struck += () => child.Do($"hit {++hits}");
        child.Host.Press(Camera.Main!.ToScreen(table.PointToWorld(guard)));
        while (counter is { OpponentPoints: < 5, YouPoints: < 5 })
        {
            child.Expect(child.Now < start + 600, "nobody has won after ten minutes");
            child.Expect(!puck.Active || IsOnTable(puck.Position), $"the puck has left the table: {puck.Position}");
            // The entry just added is never older than the limit, so the queue can't run empty in
            // the loop below.
            seen.Enqueue((child.Now, puck.Position));
            while (seen.Peek().Time < child.Now - Late) place = seen.Dequeue().Place;
            if (child.Now > lastSlip + 0.5f) (slip, lastSlip) = (new(Roughly(child), Roughly(child)), child.Now);
            // A clinging child follows the delayed puck exactly. Others go for it, with their
            // slip, while it was seen at negative X. Otherwise the finger returns to the guard
            // line and shadows 0.4 of the puck's height: a puck seen at Y 2 gives (-4.9, 0.8).
            var goal = child.Habit == Habit.Clings && puck.Active ? place
                : place.X < 0 && puck.Active ? place + slip : guard + new Vector2(0, place.Y * 0.4f);
            var finger = table.FromWorld(Camera.Main.ToWorld(Pointer.Position));
            var way = goal - finger;
            // Caps the step at Speed times the frame time, 0.16 units at 60 frames a second.
            // Within that distance the divisor is 1, so the finger lands on the goal without
            // overshooting.
            finger += way / MathF.Max(1, way.Length() / (Speed * Time.RealDelta));
            child.Host.Move(Camera.Main.ToScreen(table.PointToWorld(finger)));
        }
        child.Host.Release(Pointer.Position);
        hasWon = counter.OpponentPoints > counter.YouPoints;
    }

    static bool IsOnTable(Vector2 place) => MathF.Abs(place.X) < HockeyTable.Length + 1 && MathF.Abs(place.Y) < HockeyTable.Width;

    /// <summary>
    /// Maps a whole number to an offset between -Roughness and Roughness: a pick of 750 gives 0.5 *
    /// 0.45 = 0.225.
    /// </summary>
    static float Roughly(Child child) => (child.Pick(1001) / 500f - 1) * Roughness;
}
