using Game.MiniGames.Garden.RockGarden.Ground;

namespace Game.MiniGames.Garden.RockGarden.Tools;

/// <summary>Draws the pattern's furrows where it is pulled.</summary>
sealed class Rake(Sand sand) : GardenInstrument(sand)
{
    protected override string Sound => "rockgarden-rake";

    public static Rake AddTo(Node root, Sand sand) => AddTo(root, "rake", new Rake(sand));

    protected override void Work()
    {
        if (IsTouchSand) Sand.SandPattern.Draw(Node.WorldPosition);
    }

    protected override void Rest()
    {
        base.Rest();
        if (Sand.SandPattern.PatternType >= 0) Sand.SandPattern.EndStroke();
    }
}
