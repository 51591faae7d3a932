/*
 * Opens a canvas of buttons when a doll sits down and closes it when the doll leaves. Action hands
 * the doll to the buttons and Left takes it away again; visitors of another activity type only
 * reach the base class.
 */
using Game.Characters;
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Hub;

namespace Game.Reception.Arcade.Games;

/// <summary>Who sits here can choose where to go: buttons appear over its head.</summary>
public sealed class ArmchairWithUITaker : Place
{
    const float OpenSeconds = 0.1f, Closed = 0.01f;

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
        if (target.ActivityType != ActivityType.PERSONAGE) return;
        // Set before the canvas appears, so the buttons know their doll once visible.
        foreach (var button in iconButtons) button.TargetDoll = target.Node.GetBelow<DollsSkinController>();
        canvas.Active = true;
        canvas.ScaleTo(1, OpenSeconds).From(new(Closed));
    }

    protected override void Left(Activity target)
    {
        base.Left(target);
        if (target.ActivityType != ActivityType.PERSONAGE) return;
        foreach (var button in iconButtons) button.TargetDoll = null;
        // Deactivated only after shrinking, or the closing would not be seen.
        canvas.ScaleTo(Closed, OpenSeconds).OnDone(() => canvas.Active = false);
    }
}
