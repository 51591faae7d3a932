namespace Game.MiniGames.Rewards.Daily;

/// <summary>
/// The calendar of gifts. Each day the next balloon can be opened, from midnight on. Players who stay away for a while lose nothing.
/// </summary>
sealed class SubscriptionDailyReward : Component
{
    static readonly ClaimRecord record = ClaimDataProvider.SubscribeClaimDataProvider;

    Node? next;

    public required RewardPanelsController Panels { get; init; }
    public required DayProgressLine Way { get; init; }
    public required IReadOnlyList<Accrual> Accruals { get; init; }

    /// <summary>The free present.</summary>
    public required Node Present { get; init; }

    /// <summary>The way on to the floor.</summary>
    public required Node WayOn { get; init; }

    static int NextDay => record.LastClaimedDay + 1;

    protected override void OnStart()
    {
        Panels.OnPanelClicked += Handle;
        Panels.SetPanelsFromDay(PageOf(record.LastClaimedDay));
        Way.SetPositionForDay(record.LastClaimedDay);
        UpdateRewardPanel();
        Panels.ShowDay(NextDay);
    }

    /// <summary>Returns the first of the thirty days that are shown.</summary>
    static int PageOf(int lastDay) => lastDay / RewardPanelsController.Days * RewardPanelsController.Days + 1;

    void UpdateRewardPanel()
    {
        if (record.LastClaimedDay % RewardPanelsController.Days == 0) Panels.SetPanelsFromDay(PageOf(record.LastClaimedDay));
        Panels.SetReadyForClaim(record.IsReady ? NextDay : -1);
    }

    protected override void OnUpdate()
    {
        var left = record.TimeLeft;
        Panels.SetTimeForDay(NextDay, left);
        if (left == "") UpdateRewardPanel();
        ShowNext();
    }

    /// <summary>Points at today's balloon, then at the present, and at the way on when nothing is left to take.</summary>
    void ShowNext()
    {
        var before = next;
        next = record.IsReady ? Panels.PanelOf(NextDay)!.Node : ClaimDataProvider.DefaultClaimDataProvider.IsReady ? Present : WayOn;
        if (next != before) DefaultHintService.Of(Node).StartTapHint(next, reveal: record.IsReady ? () => Panels.ShowDay(NextDay) : null);
    }

    /// <summary>Gives a day's gifts, if it is the day's turn.</summary>
    void Handle(int day)
    {
        if (day != NextDay || !record.IsReady) return;
        var from = Panels.GetPanelPosition(day); // read now, because the page may change before the gifts have flown
        Panels.ActivateClaimAnimation(day);
        record.LastClaimedDay = day;
        record.LastClaimDateTime = WallClock.Now;
        Way.SetPositionForDay(day);
        ClaimReward(day, from);
        UpdateRewardPanel();
        if (day % RewardPanelsController.Days == 0) Panels.ShowDay(NextDay);
    }

    void ClaimReward(int day, Vector2 from)
    {
        var rewards = RewardData.GetRewardsForDay(day);
        AnalyticsManager.Log("c_sc_daily_reward", new Dictionary<string, object> { ["day_number"] = day });
        foreach (var accrual in Accruals)
        {
            Reward[] accepted = [.. rewards.Where(accrual.IsCanAccrualReward)];
            if (accepted.Length > 0) accrual.AccrualReward(accepted, from);
        }
    }
}
