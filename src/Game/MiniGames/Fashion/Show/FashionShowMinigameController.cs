using Game.MiniGames.Fashion.Show.States;

namespace Game.MiniGames.Fashion.Show;

/// <summary>Starts the show before the judges, and ends it when all is done.</summary>
sealed class FashionShowMinigameController : Component, IMinigameCanSkip
{
    const float WinnersTime = 5;

    public required MiniGameController miniGameController { get; init; }
    public required MissionController missionController { get; init; }
    public required FashionShowStateController stateController { get; init; }

    protected override void OnEnable() => missionController.OnAllMissionsComplete += CompleteMiniGame;

    protected override void OnDisable() => missionController.OnAllMissionsComplete -= CompleteMiniGame;

    protected override void OnStart() => stateController.SetState(FashionState.Judges);

    /// <summary>
    /// Forgets the scene in which a challenge began. Otherwise a child that leaves early would be led there after a later show.
    /// </summary>
    protected override void OnDestroy()
    {
        ChallengeSessionData.ConsumePreviousScene();
        if (miniGameController.IsComplete) ChallengeSessionData.CompleteChallenge();
    }

    /// <summary>Shows the winners for a while before the panel comes.</summary>
    public void CompleteMiniGame() => miniGameController.CompleteMiniGame(() => Delay.Seconds(WinnersTime));

    public void SkipMiniGame() => miniGameController.CompleteMiniGame();
}
