namespace Common.Kit.Winning;

/// <summary>
/// Shows the panel at the end of every mini-game, and remembers the last reward for the counter of the floor, which lets it fly in. It
/// pays nothing: see <see cref="Missions.MiniGameController"/>.
/// </summary>
public static class WinPanelAssistant
{
    const float LoopsEnd = 1;

    public static bool IsLastRewardSet => Economy.LastReward.IsSet;

    public static int LastReward => Economy.LastReward.Count;

    /// <summary>The id of the last reward. Each reward has another one.</summary>
    public static string GUID => Economy.LastReward.Id;

    /// <typeparam name="T">How the game ended: <see cref="WellDoneState"/> or <see cref="YouWinState"/>.</typeparam>
    /// <param name="scene">The scene to which OK leads.</param>
    public static void LoadWinPanel<T>(Scenes scene, int rewardCount, WinPanelType winPanelType) where T : WellDoneYouWinBaseState
    {
        AnalyticsFinishLocation.SendEvent(ExitType.COMPLETED);
        StreamGroup.FX.Container().StopLoops(LoopsEnd); // no tool goes on working behind the panel
        Remember(rewardCount, winPanelType.Currency);
        if (MainGameController.Instance?.IsTutorialFinidhed() == true) ChallengeSessionData.ActivateChallenge();
        var target = SceneLoader.GetCurrentScene() == Scenes.FashionShow ? LeaveShow(scene) : scene;
        WinPanel.Load(winPanelType)
            .SetOnOKButtonClick(() => SceneLoader.SwitchToScene(target))
            .SetState<T>(rewardCount);
    }

    /// <summary>The counter of the next floor lets it fly in.</summary>
    public static void Remember(int reward, ResourceType currency)
    {
        if (currency == ResourceType.Diamonds) Economy.LastReward.Set(reward);
        else Economy.LastReward.SetFor(currency, reward);
    }

    static Scenes LeaveShow(Scenes scene)
    {
        var previous = ChallengeSessionData.ConsumePreviousScene();
        ChallengeSessionData.CompleteChallenge();
        return previous == Scenes.None ? scene : previous;
    }
}
