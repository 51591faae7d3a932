namespace Common.Economy.Counters;

/// <summary>
/// Lets the reward of the last mini-game fly into a floor's counter of diamonds. The counter first shows what the player had before, then
/// the reward comes from the middle of the screen.
/// </summary>
public sealed class DiamondsAccrual : Component
{
    const string LastGuidKey = "Resource Last Guid - ";
    const float DelayBeforeFlight = 0.5f;

    /// <summary>The part of the reward that hasn't set off yet.</summary>
    int waiting;

    /// <summary>The point of the floor from or to which the next change of the diamonds flies. Set it before the change.</summary>
    public static Vector2? WorldSpawnPosition { get; set; }

    /// <summary>A counter that neither follows the currency by itself nor updates when the scene starts.</summary>
    public required ResourceViewAnimation Counter { get; init; }

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    ResourceView View => Counter.Node.Require<ResourceView>();

    protected override void OnCreate() => Diamonds.OnCountUpdate += ShowChange;

    protected override void OnDestroy() => Diamonds.OnCountUpdate -= ShowChange;

    protected override void OnStart()
    {
        var isShown = !LastReward.IsSet || !Preferences.HasKey(LastGuidKey) || Preferences.GetString(LastGuidKey) == LastReward.Id;
        Preferences.SetString(LastGuidKey, LastReward.Id);
        if (!isShown) Run(LetRewardArrive(LastReward.Count));
        View.ForceUpdateTextCount();
    }

    /// <summary>If the counter is hidden before the reward has arrived, it shows the whole sum when it comes back.</summary>
    protected override void OnDisable() => HoldBack(0);

    IEnumerator LetRewardArrive(int reward)
    {
        HoldBack(reward);
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(DelayBeforeFlight);
        HoldBack(0);
        Counter.Accrue(reward, Screen.Size / 2);
    }

    void HoldBack(int reward)
    {
        View.Underway += reward - waiting;
        waiting = reward;
    }

    void ShowChange(int before, int now)
    {
        if (WorldSpawnPosition is not { } world) return;
        WorldSpawnPosition = null;
        var shown = View.TextCount;
        if (shown < now) Counter.Accrue(now - shown, Camera.Main!.ToScreen(world));
        else Counter.ConsumeInWorld(shown - now, world);
    }
}
