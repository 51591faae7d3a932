using Game.DevTools;
using Game.Economy;
using Game.Kit.Touching;
using Game.Kit.Values;
using Game.Kit.Winning;
using Game.Services;

namespace Game.Kit.Missions;

/// <summary>Ends a mini-game: pays, once, and shows the win panel. Every game ends here; one that is left early pays nothing.</summary>
public sealed class MiniGameController : Component, IMinigameCanSkip
{
    bool isComplete;

    /// <summary>Where OK leads: the floor of the game.</summary>
    public required Scenes NextScene { get; init; }

    public WinPanelType WinPanelType { get; init; }
    public int RewardCount { get; init; } = CommonIndents.DefaultMinigameReward;

    protected override void OnCreate() => Node.Add<TouchRing>();

    void IMinigameCanSkip.SkipMiniGame() => CompleteMiniGame();

    public void CompleteMiniGame() => CompleteMiniGame<WellDoneState>(RewardCount);

    /// <summary>For games that can be won or lost, with a reward of their own for each.</summary>
    public void CompleteMiniGame<T>(int reward) where T : WellDoneYouWinBaseState
    {
        if (isComplete) return;
        isComplete = true;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += reward;
        WinPanelAssistant.LoadWinPanel<T>(NextScene, reward, WinPanelType);
        CustomAnalyticsService.SendCurrentMiniGameSceneComplete();
    }
}
