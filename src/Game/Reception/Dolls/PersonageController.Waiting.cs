using Game.Reception.Activities;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that waits while the player carries what it wishes for, and looks at it.</summary>
public sealed partial class PersonageController
{
    /// <summary>The distance to the side, in units, from which on a doll turns round to a thing.</summary>
    const float Beside = 0.5f;

    Activity? awaited;

    void WaitFor(Activity thing)
    {
        if (!WishesController.IsItWishedActivity(thing)) return;
        var isExercising = TakerComponent.IsExercising;
        if (!isExercising && !IsFreeToTalk) return;
        KillAllMovements();
        if (isExercising) BreakCurrentTaker();
        else StandIdle();
        awaited = thing;
    }

    /// <summary>Ends the waiting. A doll that was given the thing uses it first.</summary>
    void StopWaiting(Activity thing)
    {
        if (awaited == null) return;
        awaited = null;
        ActivateMoving(Chance.Range(2, 5));
    }

    void LookAtAwaited()
    {
        if (awaited is not { Node.IsAlive: true } thing) return;
        var way = thing.Node.WorldPosition.X - Node.WorldPosition.X;
        if (MathF.Abs(way) > Beside && way * MovementController.Direction < 0) MovementController.Rotate(way > 0);
    }
}
