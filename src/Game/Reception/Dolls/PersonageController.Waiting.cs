using Game.Reception.Activities;

namespace Game.Reception.Dolls;

/// <summary>A doll waits where it is while the player carries what it wishes for, and looks at it.</summary>
public sealed partial class PersonageController
{
    /// <summary>In units to the side: less makes nobody turn round.</summary>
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

    /// <summary>If it was given the thing, it uses that first.</summary>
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
