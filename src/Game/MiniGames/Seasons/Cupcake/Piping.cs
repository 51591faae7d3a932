/*
 * Uncovers a finished cream picture from below by raising a round mask over it, while the bag
 * rides on the mask's upper edge. OnCreate sets both up, OnUpdate moves them from elapsed time,
 * and End removes them after Seconds. A null flow marks that the piping is over.
 */
namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>Lays the cream with a piping bag, round and round from the cake's rim up to the tip.</summary>
sealed class Piping : Component
{
    const float Seconds = 1.5f, Rounds = 4, Height = 3.2f, Width = 1.9f, Lean = 9;

    /// <summary>The radius of the round back that the cream has while it grows.</summary>
    const float Back = 4;

    Node flow = null!, bag = null!;
    PlayingSound? sound;
    float time;

    public required Sprite Cream { get; init; }

    protected override void OnCreate()
    {
        flow = Cream.Node.Add("Flow");
        Cream.Mask = flow.Add(Mask.Circle(Back));
        bag = CupcakeScene.Art.Put(Cream.Node, "bag", order: CupcakeDepth.Bag).Node;
        sound = AudioController.PlaySound("cupcake-cream");
        // Places mask and bag at once, before the next regular update.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        if (flow == null) return;
        time += Time.Delta;
        var share = MathF.Min(1, time / Seconds);
        var side = MathF.Sin(share * Rounds * MathF.Tau);
        // Rises from -0.5 at share 0 to 3.2 at share 1.
        var height = Height * share - 0.5f * (1 - share);
        var slope = Lean * (1 - share) * side;
        var (sin, cos) = MathF.SinCos(slope * MathF.PI / 180);
        // The circle's centre lies Back below its top along the tilted axis, so the cream's edge
        // leans with each swing.
        var middle = flow.Position = new Vector2(0, height) - new Vector2(-sin, cos) * Back;
        var x = Width * (1 - 0.9f * share) * side;
        // Solves the circle for the bag's height at x; the sideways distance stays below Back, so
        // the root is real.
        bag.Position = new(x, middle.Y + MathF.Sqrt(Back * Back - (x - middle.X) * (x - middle.X)));
        if (share == 1) End();
    }

    void End()
    {
        Cream.Mask = null;
        flow.Destroy();
        flow = null!;
        bag.MoveLocalTo(bag.Position + new Vector2(5, 7), 0.5f).With(Ease.InQuad).OnDone(bag.Destroy);
        Cream.Node.DoJelly();
    }

    protected override void OnDestroy()
    {
        // After End the sound may play out; it is cut only when piping is interrupted.
        if (flow != null) sound?.Stop();
    }
}
