using Game.Kit.Missions;

namespace Game.MiniGames.IceCream;

/// <summary>Ends every recipe: pays the reward and opens the win panel.</summary>
sealed class IceCreamFinishMission(MiniGameController game) : MissionBase
{
    protected override void Mission()
    {
        game.CompleteMiniGame();
        End();
    }
}
