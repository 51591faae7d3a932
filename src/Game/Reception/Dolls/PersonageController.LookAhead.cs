using Game.Reception.Activities;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that looks for something on its way: somebody to talk to, or a free place to rest.</summary>
public sealed partial class PersonageController
{
    /// <summary>How far a doll sees, and how far from others it begins to talk, in units.</summary>
    const float Sight = 3, TalkingDistance = 2, SameHeight = 0.3f;

    /// <summary>The height at which a doll looks ahead: half its own, where seats and other dolls are.</summary>
    const float EyeHeight = 1;

    /// <summary>The height above a doll's feet at which its hands are seen when it talks, and half the doll's width, in units.</summary>
    const float TalkingHands = 1.6f, Shoulder = 0.6f;

    /// <summary>Looks ahead once a second: for somebody to talk to, or a free place.</summary>
    public void StartCheckActivities(bool start)
    {
        Stop(ref activityCheckingCoroutine);
        if (start && Node.IsLive) activityCheckingCoroutine = Run(ActivityChecking());
    }

    IEnumerator ActivityChecking()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            ActivitiesRayCheck();
        }
    }

    void ActivitiesRayCheck()
    {
        var (place, direction) = (Node.WorldPosition, MovementController.Direction);
        foreach (var hit in Physics.Ray(place + new Vector2(0, EyeHeight), new(direction, 0), Sight))
        {
            if (hit.Collider.Node.Get<ActivityTaker>() is not { } taker || taker == TakerComponent) continue;
            var way = (taker.Node.WorldPosition - place) * new Vector2(direction, 1);
            if (taker.TakerType == TakerType.PERSONAGE)
            {
                if (way.X <= TalkingDistance || MathF.Abs(way.Y) >= SameHeight
                    || taker.Node.Get<PersonageController>() is not { IsFreeToTalk: true } other || !IsSeen || !other.IsSeen) continue;
                Meet(other);
                return;
            }
            if (way.X <= 0 || way.Y <= 0 || !IsInviting(taker)) continue;
            GoTo(taker);
            return;
        }
    }

    /// <summary>
    /// True if others can watch what the doll says: nobody stands in front, and furniture leaves its hands and face in sight. Behind
    /// furniture it only stops in view, and not where a game begins.
    /// </summary>
    bool IsSeen
    {
        get
        {
            if (ScriptsController.Instance is not { freePlaces: { } places } floor || Camera.Main is not { View: var view }) return true;
            var place = Node.WorldPosition;
            if (places.IsCrowded(place, Node)) return false;
            return !places.IsHidden(place)
                || (MathF.Abs(place.X - view.Center.X) < view.Width / 2 - Shoulder && !places.HidesHands(place, TalkingHands)
                    && floor.positionsExceptionController?.IsInExceptionPosition(Node) != true);
        }
    }

    /// <summary>True for a free place to rest at. One for which the doll wishes is left to the player, who is to bring it there.</summary>
    bool IsInviting(ActivityTaker taker) =>
        taker.IsForAvatarUsed && !taker.isOccuped && taker.IsCanBeStanded(ActivityComponent) && taker.IsCanUsed(ActivityComponent)
        && !WishesController.IsMetOn(taker) && !FreePlaces.IsTaken(taker.Node.WorldPosition, Node) && !FreePlaces.IsCutOff(taker)
        && MovementController.MayRestAt(taker.Node.WorldPosition) && !PersonageRaycastWishProvider.IsRaycastException(taker)
        && ScriptsController.Instance?.floorController?.IsCabinetActive(taker.CabinetType) != false;

    void Meet(PersonageController other)
    {
        OnStartDialog(began: true);
        other.OnStartDialog(began: false);
        CommunicationController.ConectPersonage(other);
        CommunicationController.StartDialogWithPersonage();
    }

    /// <summary>
    /// The doll walks to a place by itself, and stays there for a while. As long as the player carries somebody about, it leaves all places
    /// free, and later the one where the player has put a doll that is still changing its clothes.
    /// </summary>
    /// <returns>Whether the doll has set out.</returns>
    public bool GoTo(ActivityTaker place)
    {
        if (ScriptsController.Instance is { } floor
            && (floor.IsDollCarried || floor.floorController.GetAllDolls().Exists(doll => doll.ActivityComponent.Goal == place)))
            return false;
        KillAllMovements();
        useActivityCoroutine = Run(UseActivity(place));
        return true;
    }

    IEnumerator UseActivity(ActivityTaker place)
    {
        ActivityComponent.SetOutFor(place);
        yield return Wait.Seconds(NextStay);
        yield return GoOn();
    }

    /// <summary>Lets the doll leave its thing and its place, and walk away.</summary>
    IEnumerator GoOn()
    {
        EnableMainCollider(true);
        BreakCurrentActivity();
        BreakCurrentTaker();
        yield return Wait.Seconds(3);
        Stroll();
        yield return Wait.Seconds(2);
        useActivityCoroutine = null;
        StartCheckActivities(true);
    }
}
