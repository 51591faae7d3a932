namespace Game.MiniGames.Rewards.Daily;

/// <summary>
/// The free present. After a tap, or a pull at its ribbon, diamonds jump out of it. Then it is closed for 24 hours, and shows the time
/// that is left.
/// </summary>
sealed class DefaultReward : Component, IDragEnd
{
    const int UsualReward = 10;
    const float LockedAlpha = 0.5f, LidJump = 250, LidSeconds = 0.8f, FadeSeconds = 0.6f;

    static readonly ClaimRecord record = ClaimDataProvider.DefaultClaimDataProvider;

    int reward;
    ResourceViewAnimation resourceViewAnimation = null!;
    Label timerText = null!;
    AlphaGroup look = null!;
    Node claimText = null!, lid = null!;
    Button button = null!;
    TweenEffectObject pulsing = null!;
    bool isReloading;

    /// <param name="place">The present's place, from the middle of the left edge.</param>
    /// <param name="reward">The number of diamonds; 0 gives the usual number.</param>
    /// <returns>The present, which is opened by a tap.</returns>
    public static Node AddTo(Node canvas, Vector2 place, ResourceViewAnimation counter, int reward)
    {
        var holder = canvas.AddFrame("Present", place, at: At.Left).Node;
        var picture = holder.AddImage(DailyRewardScene.Art["present"], new(0, 160), name: "FreeReward");
        var button = picture.MakeButton();
        var lid = picture.Node.AddImage(DailyRewardScene.Art["present-lid"], new(0, 156), name: "Lid");
        lid.TakesTouches = false;
        var sign = picture.Node.AddImage("ui/counters/pill", new(0, -74), new(230, 92), name: "Sign");
        sign.TakesTouches = false;
        var reloading = holder.AddImage("ui/counters/pill", new(0, -62), new(270, 92), name: "Timer");
        reloading.TakesTouches = false;
        var component = picture.Node.Add(new DefaultReward
        {
            reward = reward > 0 ? reward
                : UsualReward, resourceViewAnimation = counter, button = button, lid = lid.Node, claimText = sign.Node,
            look = picture.Node.Add<AlphaGroup>(), timerText = reloading.Node.AddLabel("", new(0, 6), 50, box: new(230, 64)),
            pulsing = picture.Node.Add(new TweenEffectObject(new Pulsing { Strength = 0.05f })),
        });
        sign.Node.AddImage("ui/counters/diamond", new(-58, 4), new(62)).TakesTouches = false;
        sign.Node.AddLabel($"+{component.reward}", new(32, 4), 52); // the plus shows that this is a gift, not a price
        button.Clicked += component.OnClick;
        return picture.Node;
    }

    protected override void OnEnable()
    {
        SetClaimState(record.IsReady);
        look.Alpha = isReloading ? LockedAlpha : 1;
    }

    /// <summary>Whether the present can be opened.</summary>
    void SetClaimState(bool value)
    {
        (button.Enabled, isReloading, claimText.Active) = (value, !value, value);
        timerText.Node.Parent!.Active = !value;
        if (value) pulsing.Play();
        else pulsing.Stop();
    }

    protected override void OnUpdate()
    {
        if (!isReloading) return;
        timerText.Text = record.TimeLeft;
        if (timerText.Text != "") return;
        SetClaimState(true);
        look.FadeTo(1, FadeSeconds);
    }

    void IDragEnd.OnDragEnd(PointerEvent e) => OnClick();

    void OnClick()
    {
        if (isReloading) return;
        ClaimRewards();
        record.LastClaimDateTime = WallClock.Now;
        SetClaimState(false);
        look.FadeTo(LockedAlpha, FadeSeconds).After(LidSeconds);
    }

    void ClaimRewards()
    {
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += reward;
        resourceViewAnimation.Accrue(reward, Interface.PlaceOnScreen(Node));
        CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.DailyReward);
        AudioController.PlaySound("sfx_flash_confetti");
        Node.AddStage("Confetti").Add(new Particles(Effects.Confetti with { Burst = 50 })).Ended += () => Node.Find("Confetti")?.Destroy();
        lid.JumpTo(lid.Position, LidJump, 1, LidSeconds);
        lid.PunchRotation(18, LidSeconds, 4);
    }
}
