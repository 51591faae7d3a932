namespace Common.Kit.Missions;

/// <summary>Ends a mini-game: pays, once, and shows the win panel. Every game ends here; one that is left early pays nothing.</summary>
public sealed class MiniGameController : Component, IMinigameCanSkip
{
    /// <summary>After fewer touches there is nothing yet that a child would miss.</summary>
    const int FirstTouches = 6;

    int touches;

    /// <summary>It has ended, and was paid.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>Who leaves now loses what was made.</summary>
    public bool IsHalfMade => !IsComplete && touches >= FirstTouches;

    /// <summary>The scene to which the win panel's OK leads: the floor of the game.</summary>
    public required Scenes NextScene { get; init; }

    /// <summary>The look of the win panel. It also decides the currency: the panel of a feast pays in that feast's currency.</summary>
    public WinPanelType WinPanelType { get; init; }

    /// <summary>A feast's games usually pay 20, all others 30.</summary>
    public int RewardCount
    {
        get => field > 0 ? field : WinPanelType.Currency == ResourceType.Diamonds
            ? CommonIndents.DefaultMinigameReward : CommonIndents.EventReward;
        init;
    }

    /// <summary>For a game that visitors of the first floor ask for: its first scene. If one did, the reward is 15 higher.</summary>
    public Scenes VisitorTask { get; init; }

    /// <summary>True while another scene is loading.</summary>
    static bool IsLeaving => SceneLoaderBase.GetTransitionHandler() is SceneChange;

    protected override void OnCreate()
    {
        Node.Add<TouchRing>();
        if (Enum.TryParse<Scenes>(SceneLoaderBase.GetPreviousSceneName(), out var before) && GameRecords.Find(before) is { } game
            && game.Has(SceneLoader.GetCurrentScene())) touches = FirstTouches; // it began in the scene before
        Picture.LoadForLater("ui/win/rays"); // the largest picture of the win panel
    }

    protected override void OnUpdate()
    {
        if (Pointer.WentDown) touches++;
    }

    void IMinigameCanSkip.SkipMiniGame() => CompleteMiniGame();

    public void CompleteMiniGame() => CompleteMiniGame<WellDoneState>(RewardCount);

    /// <summary>For games that can be won or lost, with a reward of their own for each.</summary>
    /// <param name="isPaid">The game has paid it bit by bit while it was played.</param>
    /// <param name="celebration">How many seconds the end is celebrated before the panel comes. Who leaves meanwhile has been paid.</param>
    public void CompleteMiniGame<T>(int reward, bool isPaid = false, float celebration = 0) where T : WellDoneYouWinBaseState =>
        Complete<T>(reward, isPaid, celebration > 0 ? () => Delay.Seconds(celebration) : null);

    /// <param name="celebration">Comes before the panel. Who leaves meanwhile has been paid.</param>
    public void CompleteMiniGame<T>(int reward, Func<Task> celebration) where T : WellDoneYouWinBaseState =>
        Complete<T>(reward, isPaid: false, celebration);

    /// <summary>Everything is done, and what was made is admired before the panel comes. Who leaves meanwhile has been paid.</summary>
    /// <param name="isPaid">By <see cref="Pay()"/>, in the scene before.</param>
    public void CompleteMiniGame(Func<Task> celebration, bool isPaid = false) => Complete<WellDoneState>(RewardCount, isPaid, celebration);

    /// <summary>Everything is done here, but the game ends in another scene, which shows what was paid.</summary>
    public void Pay()
    {
        if (!IsComplete) Pay(RewardCount, isPaid: false);
    }

    /// <summary>
    /// Ends the game with its missions. It pays before their <see cref="MissionBase.IsLastLook"/>; the panel comes after it.
    /// </summary>
    /// <param name="reward">If it depends on how the child has played.</param>
    public void CompleteWith(MissionController missions, Func<int>? reward = null)
    {
        void End(Func<Task>? celebration) => Complete<WellDoneState>(reward?.Invoke() ?? RewardCount, isPaid: false, celebration);
        missions.OnLastLook += () => End(() => Delay.Until(() => missions.IsComplete));
        missions.OnAllMissionsComplete += () => End(null);
    }

    void Complete<T>(int reward, bool isPaid, Func<Task>? celebration) where T : WellDoneYouWinBaseState
    {
        if (IsComplete) return;
        if (IsLeaving)
        {
            Run(() => CompleteIfStaying<T>(reward, isPaid, celebration));
            return;
        }
        reward = Pay(reward, isPaid);
        if (celebration == null) Show<T>(reward);
        else Run(() => ShowLater<T>(reward, celebration));
    }

    /// <returns>The reward with what a visitor adds.</returns>
    int Pay(int reward, bool isPaid)
    {
        IsComplete = true;
        if (VisitorTask != Scenes.None) MiniGameTaskData.Complete(VisitorTask);
        if (VisitorTask != Scenes.None && TaskInfo.IsTaskWasComplete()) reward += TaskInfo.REWARD;
        if (!isPaid) ResourceSystem.GetResource(WinPanelType.Currency).Count += reward;
        WinPanelAssistant.Remember(reward, WinPanelType.Currency); // for a child who leaves before the panel
        return reward;
    }

    void Show<T>(int reward) where T : WellDoneYouWinBaseState
    {
        WinPanelAssistant.LoadWinPanel<T>(NextScene, reward, WinPanelType);
        CustomAnalyticsService.SendCurrentMiniGameSceneComplete();
    }

    async Task ShowLater<T>(int reward, Func<Task> celebration) where T : WellDoneYouWinBaseState
    {
        try
        {
            await celebration();
        }
        finally
        {
            await Delay.Until(() => !IsLeaving);
            Show<T>(reward);
        }
    }

    /// <summary>When the way out is blocked, because the other scene is broken, the player still gets the end of the game.</summary>
    async Task CompleteIfStaying<T>(int reward, bool isPaid, Func<Task>? celebration) where T : WellDoneYouWinBaseState
    {
        await Delay.Until(() => !IsLeaving);
        Complete<T>(reward, isPaid, celebration);
    }
}
