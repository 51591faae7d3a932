namespace Common.Kit.Winning;

/// <summary>
/// Shows the panel at the end of every mini-game, and remembers the last reward, which the counter of the next floor shows. It pays
/// nothing: see <see cref="Missions.MiniGameController"/>.
/// </summary>
public static class WinPanelAssistant
{
    const float LoopsEnd = 1;

    public static bool IsLastRewardSet => Economy.LastReward.IsSet;

    public static int LastReward => Economy.LastReward.Count;

    /// <summary>The ID of the last reward, which is new for each reward.</summary>
    public static string GUID => Economy.LastReward.Id;

    /// <typeparam name="T">How the game ended: <see cref="WellDoneState"/> or <see cref="YouWinState"/>.</typeparam>
    /// <param name="scene">The scene to which OK leads.</param>
    public static void LoadWinPanel<T>(Scenes scene, int rewardCount, WinPanelType winPanelType) where T : WellDoneYouWinBaseState
    {
        AnalyticsFinishLocation.SendEvent(ExitType.COMPLETED);
        StreamGroup.FX.Container().StopLoops(LoopsEnd); // stops the sounds of tools, which would go on behind the panel
        Remember(rewardCount, winPanelType.Currency);
        if (MainGameController.Instance?.IsTutorialFinidhed() == true) ChallengeSessionData.ActivateChallenge();
        var target = SceneLoader.GetCurrentScene() == Scenes.FashionShow ? LeaveShow(scene) : scene;
        WinPanel.Load(winPanelType)
            .SetOnOKButtonClick(() => SceneLoader.SwitchToScene(target))
            .SetState<T>(rewardCount);
    }

    /// <summary>Remembers the reward, so that it flies into the counter of the next floor.</summary>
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
