using Game.Kit.Winning;

namespace Game.Economy.Counters;

/// <summary>
/// On a floor, the diamonds of the mini-game that was just won arrive: the counter first shows what the player had before, then the
/// reward flies in from the middle of the screen.
/// </summary>
public sealed class DiamondsAccrual : Component
{
    const string LastGuidKey = "Resource Last Guid - ";
    const float DelayBeforeFlight = 0.5f;

    static DiamondsAccrual() => World.RunEnded += () => WorldSpawnPosition = null;

    /// <summary>Set it before a change of the diamonds to let this one change fly from, or to, a point of the floor.</summary>
    public static Vector2? WorldSpawnPosition { get; set; }

    /// <summary>Of a counter that neither follows the currency by itself nor updates when the scene starts.</summary>
    public required ResourceViewAnimation Counter { get; init; }

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    ResourceView View => Counter.Node.Require<ResourceView>();

    protected override void OnCreate() => Diamonds.OnCountUpdate += ShowChange;

    protected override void OnDestroy() => Diamonds.OnCountUpdate -= ShowChange;

    protected override void OnStart()
    {
        var isShown = !WinPanelAssistant.IsLastRewardSet || !Preferences.HasKey(LastGuidKey) || Preferences.GetString(LastGuidKey) == WinPanelAssistant.GUID;
        Preferences.SetString(LastGuidKey, WinPanelAssistant.GUID);
        View.TextCount = Diamonds.Count - (isShown ? 0 : WinPanelAssistant.LastReward);
        if (!isShown) Run(LetRewardArrive(WinPanelAssistant.LastReward));
    }

    IEnumerator LetRewardArrive(int reward)
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Seconds(DelayBeforeFlight);
        Counter.Accrue(reward, Screen.Size / 2);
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
