namespace Common.Kit.Missions;

/// <summary>
/// Ends a mini-game: pays once, and shows the win panel. Every game that is played to its end ends here; one that is left early pays
/// nothing.
/// </summary>
public sealed class MiniGameController : Component, IMinigameCanSkip
{
    bool hasPlayed;

    /// <summary>Whether the game has ended and was paid.</summary>
    public bool IsComplete { get; private set; }

    /// <summary>
    /// Returns whether the child has made something that it would miss, for games that know. In all others, and as long as a game returns
    /// null, the first touch of anything but what <see cref="MakesNothing"/> makes something: a question too many costs a tap, one too few
    /// the child's work.
    /// </summary>
    public Func<bool?>? HasWork { get; init; }

    /// <summary>Whether the child would lose what it has made by leaving now.</summary>
    public bool IsHalfMade => !IsComplete && (HasWork?.Invoke() ?? hasPlayed);

    /// <summary>The scene to which the win panel's OK leads: the floor of the game.</summary>
    public required Scenes NextScene { get; init; }

    /// <summary>The look of the win panel. It also decides the currency: the panel of a feast pays in that feast's currency.</summary>
    public WinPanelType WinPanelType { get; init; }

    /// <summary>The reward in the panel's currency; by default 20 for a feast's games and 30 for all others.</summary>
    public int RewardCount
    {
        get => field > 0 ? field : WinPanelType.Currency == ResourceType.Diamonds
            ? CommonIndents.DefaultMinigameReward : CommonIndents.EventReward;
        init;
    }

    /// <summary>The first scene of a game that visitors of the first floor ask for. If one did, the reward is 15 higher.</summary>
    public Scenes VisitorTask { get; init; }

    /// <summary>Whether another scene is loading.</summary>
    static bool IsLeaving => SceneLoaderBase.GetTransitionHandler() is SceneChange;

    protected override void OnCreate()
    {
        Node.Add<TouchRing>();
        if (Enum.TryParse<Scenes>(SceneLoaderBase.GetPreviousSceneName(), out var before) && GameRecords.Find(before) is { } game
            && game.Has(SceneLoader.GetCurrentScene())) hasPlayed = true; // in the scene before
        WinPanel.LoadPictures(WinPanelType);
    }

    protected override void OnUpdate()
    {
        hasPlayed |= (Pointer.WentDown && Plays(Interface.Touched(Pointer.Position))) || Keys.Tilt != default || Keys.WentDown(Key.Space);
    }

    /// <param name="touched">What the child touches of the interface; null for a touch of the stage.</param>
    bool Plays(Node? touched) => touched == null || (touched.Scene == Node.Scene && touched.GetInParents<MakesNothing>() == null);

    void IMinigameCanSkip.SkipMiniGame() => CompleteMiniGame();

    public void CompleteMiniGame() => CompleteMiniGame<WellDoneState>(RewardCount);

    /// <summary>Ends a game that can be won or lost, with a reward of its own for each.</summary>
    /// <param name="isPaid">Whether the game has already paid the reward bit by bit while it was played.</param>
    /// <param name="celebration">The seconds of celebration before the panel comes. The reward is paid before them.</param>
    public void CompleteMiniGame<T>(int reward, bool isPaid = false, float celebration = 0) where T : WellDoneYouWinBaseState =>
        Complete<T>(reward, isPaid, celebration > 0 ? () => Delay.Seconds(celebration) : null);

    /// <param name="celebration">Runs before the panel comes. The reward is paid before it.</param>
    public void CompleteMiniGame<T>(int reward, Func<Task> celebration) where T : WellDoneYouWinBaseState =>
        Complete<T>(reward, isPaid: false, celebration);

    /// <summary>
    /// Ends the game with a celebration in which the child admires what it has made. The reward is paid before it, and the panel comes
    /// after it.
    /// </summary>
    /// <param name="isPaid">Whether <see cref="Pay()"/> has already paid the reward in the scene before.</param>
    public void CompleteMiniGame(Func<Task> celebration, bool isPaid = false) => Complete<WellDoneState>(RewardCount, isPaid, celebration);

    /// <summary>Pays for a game whose last scene is still to come, which then shows the reward.</summary>
    public void Pay()
    {
        if (!IsComplete) Pay(RewardCount, isPaid: false);
    }

    /// <summary>
    /// Ends the game with its missions. The reward is paid before their <see cref="MissionBase.IsLastLook"/>, and the panel comes after it.
    /// </summary>
    /// <param name="reward">Returns the reward, if it depends on how the child has played.</param>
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

    /// <returns>The reward, including what a visitor adds.</returns>
    int Pay(int reward, bool isPaid)
    {
        IsComplete = true;
        if (VisitorTask != Scenes.None) MiniGameTaskData.Complete(VisitorTask);
        if (VisitorTask != Scenes.None && TaskInfo.IsTaskWasComplete()) reward += TaskInfo.REWARD;
        if (!isPaid) ResourceSystem.GetResource(WinPanelType.Currency).Count += reward;
        WinPanelAssistant.Remember(reward, WinPanelType.Currency); // the floor shows the reward to a child who leaves before the panel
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

    /// <summary>
    /// Ends the game after a failed change of scenes: if the other scene is broken, the player still gets the win panel here.
    /// </summary>
    async Task CompleteIfStaying<T>(int reward, bool isPaid, Func<Task>? celebration) where T : WellDoneYouWinBaseState
    {
        await Delay.Until(() => !IsLeaving);
        Complete<T>(reward, isPaid, celebration);
    }
}
