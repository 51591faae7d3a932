using Game.Reception.Hub;

namespace Game.Reception.Activities.Fixtures;

/// <summary>
/// The pin of a <see cref="GameMark"/>. A tap on it shows how to bring a doll there. What lies behind the pin can still be taken.
/// </summary>
sealed class GamePin : StationaryActivity
{
    /// <summary>The seconds after the last of several taps before the hand comes: a child that drums on a machine likes the machine.</summary>
    const float Rest = 0.6f;

    Routine? hint, resting;

    public override void Action(ActivityTaker? taker)
    {
        AudioController.PlaySound("Button - Click");
        Hop();
        Explain();
    }

    public override void BreakAction(ActivityTaker? taker) => Action(taker);

    /// <summary>
    /// Answers for what stands below the pin, because a child that wants to play taps the chair or the machine itself. During a lesson only
    /// the lesson leads.
    /// </summary>
    public void AnswerForPlace()
    {
        if (!Node.IsLive || !CameraMoving.MayMove) return;
        Hop();
        resting?.Stop();
        resting = Run(ExplainAfterRest());
    }

    /// <summary>Who touches the screen again before the hand comes wants something else by now, such as to look at another room.</summary>
    IEnumerator ExplainAfterRest()
    {
        var end = Time.Now + Rest;
        yield return Wait.Until(() => Pointer.IsDown || Time.Now >= end);
        if (Node.IsLive && !Pointer.IsDown) Explain();
    }

    void Hop() => Node.PunchScale(new Vector2(0.12f, -0.12f), 0.4f, 3);

    void Explain()
    {
        if (hint is { IsOver: false } || BringingHint.IsExplaining) return;
        hint = Run(BringingHint.Show(Node.GetInParents<ActivityTaker>()!));
    }
}
