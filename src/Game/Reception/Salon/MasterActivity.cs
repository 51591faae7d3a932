using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>A tapped master waves and says what is done here; a hand shows how to bring the nearest doll.</summary>
public sealed class MasterActivity : StationaryActivity
{
    const float Speaking = 2.4f;

    static readonly TakerType[] entries = [TakerType.ENTRY_CHAIR, TakerType.ENTRY_STAND, TakerType.WASH_CHAIR];

    Routine? hint;

    /// <summary>Raised when any master was tapped.</summary>
    public static event Action? OnTap;

    MasterController Master => field ??= Node.Require<MasterController>();

    public override void Action(ActivityTaker? taker)
    {
        OnTap?.Invoke();
        if (hint is { IsOver: false } || BringingHint.IsExplaining) return;
        hint = Run(Explain());
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);

    IEnumerator Explain()
    {
        Master.Greet(Speaking);
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_icons)) yield break;
        if (Node.Parent!.AllBelow<ActivityTaker>(inactiveToo: false).FirstOrDefault(place => entries.Contains(place.TakerType))
            is not { } entry) yield break;
        yield return BringingHint.Show(entry);
    }
}
