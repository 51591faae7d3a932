using Common.Kit.Lessons;
using Game.Reception.Dolls;
using Game.Reception.Lessons;

namespace Game.Reception.Hub;

/// <summary>The part of the lesson that looks after the doll with which it is given, and after the view.</summary>
public partial class TutorialForElevator
{
    /// <summary>
    /// Moves the view to the elevator. The row of dolls closes first, because the view would stay where it is over the open row.
    /// </summary>
    static void LookThere()
    {
        Floor.dollListController.Panel.Hide();
        var place = Elevator.Node.WorldPosition;
        Floor.cameraFollow.Stop();
        Floor.cameraFollow.StartMove(place.X, place.Y, useTween: true, useClamp: true);
    }

    /// <summary>
    /// True if a button or a wish has led the view away from the elevator. The player can't move it back during the lesson.
    /// </summary>
    static bool IsOutOfSight =>
        !Pointer.IsDown && MathF.Abs(Camera.Main!.Node.X - Elevator.Node.WorldPosition.X) > Camera.Main.View.Width / 2 - 1;

    /// <summary>Shows a child that has opened a panel and does nothing for long how to close it.</summary>
    IEnumerator ShowWayOut()
    {
        for (var quiet = 0f; LessonHand.IsCovered && quiet < LessonHand.LongQuiet; quiet = Pointer.IsDown ? 0 : quiet + Time.Delta)
            yield return null;
        if (LessonHand.WayOut() is not { } way) yield break;
        hand = FingerTutorial.Repeat(way.Gesture);
        yield return Wait.Until(() => Pointer.IsDown || !LessonHand.IsCovered);
        Rest();
    }

    /// <summary>
    /// The area that is left to a doll during the lesson. The others stay beside the view, so that nobody stands between the pupil and the
    /// elevator.
    /// </summary>
    public static Box LeaveRoom(Box area, PersonageController doll)
    {
        const float aside = 1.5f;
        if (!IsTeaching || doll == Pupil()) return area;
        var (middle, half) = (Elevator.Node.WorldPosition.X, Camera.Main!.View.Width / 2 + aside);
        var (hasLeft, hasRight) = (area.Min.X < middle - half, area.Max.X > middle + half);
        if (hasLeft && (!hasRight || doll.Node.WorldPosition.X < middle)) return area with { Max = area.Max with { X = middle - half } };
        return hasRight ? area with { Min = area.Min with { X = middle + half } } : area;
    }

    /// <summary>Sends the others away from the elevator. Those whom the player doesn't see are gone at once.</summary>
    static void MakeRoom()
    {
        var pupil = Pupil();
        foreach (var doll in Floor.floorController.GetAllDolls().Where(doll => doll != pupil && !IsBusy(doll)))
        {
            doll.WishesController.StartRestartWish(true);
            doll.WishesController.HideWishCloud();
            var room = LeaveRoom(doll.MovementController.Bounds, doll);
            Vector2 Aside() => new(Chance.Range(room.Min.X, room.Max.X), Chance.Range(room.Min.Y, room.Max.Y));
            if (!doll.IsVisible() && !room.Contains(doll.Node.WorldPosition))
                doll.MovementController.SetOnPosition(Floor.freePlaces?.Find(Aside, doll.Node) ?? Aside());
            doll.ActivateMoving(0);
        }
    }

    static Vector2 WaitingPlace => Elevator.Node.WorldPosition - new Vector2(1.5f, 3.5f);

    static PersonageController? Pupil()
    {
        var dolls = Floor.floorController.GetAllDolls();
        return Elevator.Passenger ?? dolls.Find(doll => doll.GetSkinIndex() == MainGameController.Instance?.currentDollSkin)
            ?? dolls.FirstOrDefault();
    }

    static bool IsBusy(PersonageController doll) => doll is not { IsOnDialog: false, IsOnTaker: false, MovementController.IsCanMove: true };

    /// <summary>Shows how a doll comes back, because the child has sent everybody home.</summary>
    IEnumerator CallPupil()
    {
        if (LessonSteps.BringOutDoll() is not { } way) yield break;
        hand = FingerTutorial.Repeat(way.Gesture);
        yield return Wait.Until(() => LessonSteps.BringOutDoll() != way || LessonHand.IsCovered);
        Rest();
    }

    void KeepStill(PersonageController doll)
    {
        if (waiting != doll) SendOff();
        waiting = doll;
        doll.MovementController.IsCanMove = doll.WishesController.IsCanWish = false; // the doll does nothing but the lesson
        doll.WishesController.StartRestartWish(false);
        doll.WishesController.HideWishCloud();
    }

    /// <summary>Lets the doll that was waiting go on with its day.</summary>
    void SendOff()
    {
        if (waiting is not { Node.IsLive: true } doll) return;
        waiting = null;
        doll.MovementController.IsCanMove = true;
        doll.WishesController.StartRestartWish(true);
        if (doll is { IsOnTaker: false, IsOnDraging: false }) doll.ActivateMoving(1);
    }

    /// <summary>Puts the doll at a place, where it waits to be picked up.</summary>
    void Halt(PersonageController doll, Vector2 place)
    {
        doll.ForceBreakCurrentTaker();
        doll.BreakCurrentDialog();
        doll.KillAllMovements();
        doll.MovementController.SetOnPosition(place);
        doll.MovementController.StopRandomMoving();
        doll.StandIdle();
        doll.EnableMainCollider(true);
        KeepStill(doll);
    }

    /// <summary>True if the doll was put down far from its waiting place.</summary>
    static bool HasStrayed(PersonageController doll) =>
        doll is { IsOnDraging: false, IsOnElevator: false } && Vector2.Distance(doll.Node.WorldPosition, WaitingPlace) > Stray;

    IEnumerator BringBack(PersonageController doll)
    {
        Halt(doll, doll.Node.WorldPosition);
        LookThere();
        yield return Wait.Seconds(doll.MovementController.ComeTo(WaitingPlace, doll.StandIdle));
    }
}
