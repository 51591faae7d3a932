using Common.Kit.Lessons;
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Lessons;

/// <summary>Steps that several lessons share.</summary>
static class LessonSteps
{
    static readonly Vector2 body = new(0, 1.3f), besideCard = new(320, 480);

    static TestDollList Roster => ScriptsController.Instance!.dollListController;

    /// <summary>Points at the way of a doll out of the row onto the floor; null if a doll is there already.</summary>
    public static Pointing? BringOutDoll()
    {
        if (LessonStage.Doll != null || Roster.Dolls.Count == 0) return null;
        return Roster.Panel.IsShowPanel ? DragOutOfRow() : new(TutorialAnimations.Tap_Down, Roster.Panel.Button.Node);
    }

    public static Pointing? DragOutOfRow()
    {
        var card = Roster.Dolls[0].Node;
        return card.IsLive ? new(TutorialAnimations.DragNDrop, card, new FingerPlace(card, besideCard)) : null;
    }

    /// <summary>Points at the way of the doll to a place; null while the doll can't be taken.</summary>
    public static Pointing? DragDollTo(ActivityTaker? place) =>
        place != null && LessonStage.Doll is { IsOnDialog: false, ActivityComponent.Collider.Enabled: true } doll
            ? new(TutorialAnimations.DragNDrop, new FingerPlace(doll.Node, body), MiddleOf(place)) : null;

    static FingerPlace MiddleOf(ActivityTaker place)
    {
        var collider = place.Node.Get<Collider>();
        return new(place.Node, collider == null ? default : collider.Bounds.Center - place.Node.WorldPosition);
    }

    /// <summary>The place that the doll wishes for; null until it has a wish.</summary>
    public static ActivityTaker? WishedBy(PersonageController? doll) => doll?.WishesController.ActivityTakerObject;

    /// <summary>The place where the game of a cabinet begins.</summary>
    public static ActivityTaker EntryOf(Node root, CabinetType cabinet) => root.AllBelow<ActivityTaker>()
        .First(place => place.CabinetType == cabinet && PlaceKinds.Find(place.TakerType) is { IsEntry: true });
}
