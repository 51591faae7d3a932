using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>A rake that draws the pattern's furrows where it is pulled.</summary>
sealed class Rake(Sand sand) : GardenInstrument(sand)
{
    protected override string Sound => "rockgarden-rake";

    public override IReadOnlyList<Vector2> HelpDragPoints { get; } =
        [new(5.4f, 1), new(-5.4f, 1), new(-5.6f, -0.6f), new(5.6f, -0.6f), new(5.9f, -2.2f), new(-5.9f, -2.2f), new(-6.2f, -3.7f),
            new(6.2f, -3.7f)];

    public static Rake AddTo(Node root, Sand sand) => AddTo(root, "rake", new Rake(sand));

    protected override void Work()
    {
        if (IsTouchSand) Sand.SandPattern.Draw(Node.WorldPosition);
    }

    protected override void Rest()
    {
        base.Rest();
        if (Sand.SandPattern.PatternType != null) Sand.SandPattern.EndStroke();
    }
}
