namespace Game.MiniGames.Rewards.Daily;

/// <summary>The row of thirty balloons, one for each day. It scrolls behind the present.</summary>
sealed class RewardPanelsController : Component
{
    public const int Days = 30;
    const float LeftRim = 430, Rim = 190, PanelHeight = 86;

    /// <summary>
    /// The distances from the screen's left edge, in pixels of the layout, between which the balloons vanish in the morning mist, so that
    /// none shows behind the present.
    /// </summary>
    const float MistBegins = 580, MistEnds = 400;

    IReadOnlyList<RewardPanel> rewardPanels = null!;
    ScrollView scroll = null!;
    int firstDay;

    public event Action<int>? OnPanelClicked;

    /// <param name="wayHeight">The height of the line below the balloons.</param>
    public static RewardPanelsController AddTo(Node canvas, float wayHeight, out DayProgressLine way)
    {
        var view = canvas.Add("Calendar").Add(new Frame().Inset(new(LeftRim, 0, 0, 0))).Node;
        view.Add(new Image { Tint = Color.Clear });
        var content = view.Add("Days")
            .Add(new Frame { Anchor = At.Left, Pivot = At.Left, Size = new(2 * Rim + (Days - 1) * 2 * DayProgressLine.Step, 1000) });
        way = DayProgressLine.AddTo(content.Node, new(Rim, wayHeight));
        RewardPanel[] panels = [.. Enumerable.Range(0, Days).Select(i =>
            RewardPanel.AddTo(content.Node, i, new(Rim + 2 * DayProgressLine.Step * i, PanelHeight + (i % 2 == 0 ? 16 : -16))))];
        var scroll = view.Add(new ScrollView { Content = content, Horizontal = true, Vertical = false });
        return view.Add(new RewardPanelsController { rewardPanels = panels, scroll = scroll });
    }

    protected override void OnCreate()
    {
        foreach (var panel in rewardPanels) panel.OnClicked += day => OnPanelClicked?.Invoke(day);
    }

    protected override void OnUpdate()
    {
        var first = Interface.PlaceOnScreen(rewardPanels[0].Node).X / Node.GetInParents<Canvas>()!.ScreenScale;
        for (var i = 0; i < rewardPanels.Count; i++)
            rewardPanels[i].Alpha = Math.Clamp((first + 2 * DayProgressLine.Step * i - MistEnds) / (MistBegins - MistEnds), 0, 1);
    }

    /// <summary>The balloon of a day; null if it is on another page.</summary>
    public RewardPanel? PanelOf(int day) => rewardPanels.FirstOrDefault(panel => panel.Day == day);

    public void SetPanelsFromDay(int day)
    {
        if (firstDay == day) return;
        firstDay = day;
        for (var i = 0; i < rewardPanels.Count; i++) rewardPanels[i].SetDay(day + i);
    }

    /// <summary>Makes only this day's balloon open at a tap; -1 for none.</summary>
    public void SetReadyForClaim(int day)
    {
        foreach (var panel in rewardPanels) panel.SetClaimable(panel.Day == day);
    }

    public void SetTimeForDay(int day, string time) => PanelOf(day)?.UpdateTime(time);

    /// <summary>Returns the place of a day's balloon, in pixels of the screen.</summary>
    public Vector2 GetPanelPosition(int day) => PanelOf(day) is { } panel ? Interface.PlaceOnScreen(panel.Node) : Screen.Size / 2;

    public void ActivateClaimAnimation(int day) => PanelOf(day)?.PlayClaimAnimation();

    /// <summary>Scrolls to a day's balloon.</summary>
    public void ShowDay(int day)
    {
        if (PanelOf(day) is { } panel) scroll.ScrollTo(panel.Node, 0.8f).With(Ease.InOutSine);
    }
}
