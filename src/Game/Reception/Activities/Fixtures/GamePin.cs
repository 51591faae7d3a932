using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// The pin of a <see cref="GameMark"/>. A tap on it shows how to bring a doll there. What lies behind the pin can still be taken.
/// </summary>
sealed class GamePin : StationaryActivity
{
    Routine? hint;

    public override void Action(ActivityTaker? taker)
    {
        AudioController.PlaySound("Button - Click");
        Node.PunchScale(new Vector2(0.12f, -0.12f), 0.4f, 3);
        if (hint is { IsOver: false } || BringingHint.IsExplaining) return;
        hint = Run(BringingHint.Show(Node.GetInParents<ActivityTaker>()!));
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);
}
