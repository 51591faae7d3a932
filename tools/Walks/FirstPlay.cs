using Common.Kit.Lessons;
using Game.Reception.Lessons;

namespace Walks;

/// <summary>
/// The first quarter of an hour of a new player, from the program's start: a doll, a seat for her, the manicure, new clothes and a photo,
/// and the way to the next floor. The child only copies the hand.
/// </summary>
sealed class FirstPlay : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.NAILS;
    public override Scenes Scene => Scenes.ReceptionFloor_1;
    protected override int MostPayments => int.MaxValue;

    protected override void Prepare() => Player.BeginsLessons();

    /// <summary>Enters the first floor, after the story.</summary>
    protected override void Enter(Child child)
    {
        child.Start(Scenes.IntroVideo);
        child.Await(() => World.Scene?.Name == nameof(Scenes.MainMenu), "main menu", seconds: 60);
    }

    protected override void EnterFromSalon(Child child) { }

    protected override void PlayOnce(Child child)
    {
        Play(child);
        Leave(child);
    }

    protected override void Play(Child child)
    {
        child.FollowsOnlyHand = true;
        child.PlayAlong(() => NewFingerTutorial.Saved == TutorialSteps.Finish);
        child.PlayAlong(() => TutorialForFittingRoom.IsFinished);
        child.PlayAlong(() => TutorialForElevator.IsFinished);
    }

    protected override void Leave(Child child)
    {
        if (TutorialForElevator.Instance == null) child.RideTo(Floor); // a wild child has broken off the first ride, which is shown once
        else child.PlayAlong(() => Preferences.GetInt(TutorialForElevator.ElevatorFingerCompleteKey) == 1);
        child.AwaitScene(Floor);
    }
}
