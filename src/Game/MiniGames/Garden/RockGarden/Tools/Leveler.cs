using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>A board that flattens hills a little each time it reaches one.</summary>
sealed class Leveler(Sand sand) : GardenInstrument(sand)
{
    static readonly FloatRange smoothSandPower = new(14, 18);

    /// <summary>
    /// How near the board's middle is to a hill that it touches, and how much farther away it must go before it can touch the hill again.
    /// </summary>
    static readonly Vector2 reach = new(1.7f, 0.75f);
    const float Leaving = 1.15f;

    /// <summary>The way after which a board that only goes to and fro on a hill flattens it again. It is longer than the hill.</summary>
    const float Stroke = 4;

    /// <summary>The hills under the board, and its way on each since it last flattened it.</summary>
    readonly Dictionary<SandHill, float> touched = [];

    Vector2 before;

    protected override string Sound => "rockgarden-level";

    /// <summary>The way to and fro over a hill that is left.</summary>
    public override IReadOnlyList<Vector2> HelpDragPoints
    {
        get
        {
            var hill = (Sand.SandHills.FirstOrDefault(hill => !hill.IsSmoothed) ?? Sand.SandHills[0]).Node.WorldPosition;
            var aside = new Vector2(1.3f * reach.X, 0);
            return [hill + aside, hill - aside, hill + aside, hill - aside];
        }
    }

    public static Leveler AddTo(Node root, Sand sand) => AddTo(root, "leveler", new Leveler(sand));

    protected override void OnCreate()
    {
        base.OnCreate();
        DragNDrop2D.OnStartDrag += touched.Clear; // each tap of a child that drums on a hill counts
        DragNDrop2D.OnEndDrag += Tap;
    }

    /// <summary>Flattens a tapped hill that the board isn't on: the handle stands before it, or the finger was at its top.</summary>
    void Tap()
    {
        if (!DragNDrop2D.WasTapped) return;
        foreach (var hill in Sand.SandHills)
            if (!touched.ContainsKey(hill) && hill.Covered(DragNDrop2D.Touched)) hill.Smooth(smoothSandPower.GetRandom());
    }

    protected override void Work()
    {
        var way = Vector2.Distance(Node.WorldPosition, before);
        before = Node.WorldPosition;
        foreach (var hill in Sand.SandHills)
        {
            if (hill.IsSmoothed) continue;
            var distance = ((Node.WorldPosition - hill.Node.WorldPosition) / reach).Length();
            if (distance > Leaving) touched.Remove(hill);
            if (distance >= 1 || !IsTouchSand) continue;
            touched[hill] = touched.TryGetValue(hill, out var done) ? done + way : Stroke;
            if (touched[hill] < Stroke) continue;
            touched[hill] = 0;
            hill.Smooth(smoothSandPower.GetRandom());
        }
    }
}
