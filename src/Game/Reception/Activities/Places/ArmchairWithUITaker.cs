using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Activities.Places;

/// <summary>
/// An armchair from which a doll can go to other places: when the player has put it here, a ring of buttons opens around its head, one for
/// each cabinet that is open.
/// </summary>
public sealed class ArmchairWithUITaker : Place
{
    const float OpenSeconds = 0.2f, Closed = 0.01f, Radius = 2, Step = 45, ByHand = 0.1f;

    public required Node canvas { get; init; }
    public required CabinetIconButton[] iconButtons { get; init; }

    protected override void OnStart()
    {
        base.OnStart();
        canvas.Active = false;
    }

    public override void Action(Activity target)
    {
        base.Action(target);
        if (target.ActivityType != ActivityType.PERSONAGE
            || Vector2.Distance(target.Node.WorldPosition, InActivityPosition!.WorldPosition) > ByHand) return;
        Arrange(target.Node.GetBelow<DollsSkinController>());
        canvas.KillTweens(); // a guest who was only touched is back before the ring has closed
        canvas.Active = true;
        canvas.ScaleTo(1, OpenSeconds).From(new(Closed)).With(Ease.OutBack);
    }

    void Arrange(DollsSkinController? guest)
    {
        foreach (var button in iconButtons)
        {
            button.TargetDoll = guest;
            button.Node.Active = ScriptsController.Instance?.floorController.IsCabinetActive(button.type) != false;
        }
        CabinetIconButton[] open = [.. iconButtons.Where(button => button.Node.Active)];
        for (var i = 0; i < open.Length; i++) open[i].Node.Position = Vector2.UnitY.Turned(((open.Length - 1) / 2f - i) * Step) * Radius;
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        if (target.ActivityType != ActivityType.PERSONAGE || !canvas.Active) return;
        foreach (var button in iconButtons) button.TargetDoll = null;
        canvas.KillTweens();
        canvas.ScaleTo(Closed, OpenSeconds).OnDone(() => canvas.Active = false);
    }
}
