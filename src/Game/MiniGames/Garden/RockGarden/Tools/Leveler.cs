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

    readonly HashSet<SandHill> touched = [];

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

    protected override void Work()
    {
        foreach (var hill in Sand.SandHills)
        {
            if (hill.IsSmoothed) continue;
            var distance = ((Node.WorldPosition - hill.Node.WorldPosition) / reach).Length();
            if (distance > Leaving) touched.Remove(hill);
            else if (distance < 1 && IsTouchSand && touched.Add(hill)) hill.Smooth(smoothSandPower.GetRandom());
        }
    }
}
