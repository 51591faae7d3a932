using Game.Reception.Hub;

namespace Game.Reception.Visitors;

/// <summary>Sends a doll home into its card when its time on the floor is up.</summary>
public sealed class VisualAvatarController : Component
{
    PersonageController Doll => field ??= Node.Require<PersonageController>();

    protected override void OnEnable() => Doll.LifeTime.finishTime += Hide;

    protected override void OnDisable() => Doll.LifeTime.finishTime -= Hide;

    public void Hide()
    {
        Particles.Show(Effects.Puff, Node.WorldPosition + new Vector2(0, 1.3f), order: Halls.Depth.Carried);
        var roster = ScriptsController.Instance?.dollListController;
        TakeAway();
        roster?.Activate(Doll.GetSkinIndex());
    }

    /// <summary>The doll is off the floor; its card is there already, or has never left.</summary>
    public void TakeAway()
    {
        if (!Node.IsLive) return;
        Doll.ResetActions();
        Doll.PostEventOnHide();
        Doll.ShowLifeTimer(false);
        Node.Active = false;
    }
}
