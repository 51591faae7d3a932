using Game.Kit.Missions;

namespace Game.MiniGames.IceCream;

/// <summary>The end of every recipe: the ice cream is praised and paid.</summary>
sealed class IceCreamFinishMission(MiniGameController game) : MissionBase
{
    protected override void Mission()
    {
        game.CompleteMiniGame();
        End();
    }
}
