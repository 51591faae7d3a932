using Game.Reception.Activities;

namespace Game.Reception.Dolls;

/// <summary>Getting on places and off again.</summary>
public sealed partial class PersonageActivity
{
    const float SecondsPerUnit = 0.3f, SamePlace = 0.1f;

    /// <summary>Changes only here, where dolls are picked up and put down, and where they get on places and off again.</summary>
    public Whereabouts Where
    {
        get;
        private set
        {
            var wasHeld = Doll.IsOnDraging;
            field = value;
            if (Doll.IsOnDraging != wasHeld) Doll.PostEventOnDrag(start: !wasHeld);
        }
    }

    public override bool isStandedOnTaker => Doll.IsOnTaker;

    /// <summary>Lets the doll walk to a place by itself.</summary>
    public void SetOutFor(ActivityTaker place)
    {
        Where = Whereabouts.OnItsWay;
        place.SetActivity(this);
    }

    /// <summary>Called when a place has taken the doll.</summary>
    public override void Action(ActivityTaker? taker)
    {
        if (taker == null) return;
        currentTaker = taker;
        if (taker.InActivityPosition is { } seat) Node.SetParent(seat);
        Doll.PlayReactionsOnTaker(taker);
    }

    /// <summary>Called when the doll leaves the place; does nothing the second time.</summary>
    public override void BreakAction(ActivityTaker? taker)
    {
        if (currentTaker is not { } place || (taker ?? place) != place) return;
        currentTaker = null;
        EnableCollider(true);
        Doll.BreakReactionsOnTaker(place);
    }

    public override bool IsOnItsWay => Where == Whereabouts.OnItsWay;

    public override void TurnBack()
    {
        Doll.KillAllMovements();
        ForceRecetTaker();
        Doll.StandIdle();
        Doll.ActivateMoving(Chance.Range(1, 3));
    }

    public void ResetTaker()
    {
        if (currentTaker is not { } place) return;
        place.BreakAction(this);
        BreakAction(place);
    }

    /// <summary>Takes the doll off the place at once, without getting up.</summary>
    public void ForceRecetTaker()
    {
        ResetTaker();
        KillAllMovements();
        ResetParent();
    }

    /// <summary>Takes the doll's node off the place. The doll stays where it is.</summary>
    public void ResetParent()
    {
        Where = Whereabouts.OnFloor;
        Doll.Shadow.Show(true); // a seat has hidden it, and the ring
        Doll.ShowShine(true);
        if (startParent.Is()) Node.SetParent(startParent);
    }

    public ActivityTaker? GetCurrentTaker() => currentTaker;

    /// <summary>Stops all movements. A doll that was about to get off its place is off it then.</summary>
    public void KillAllMovements()
    {
        StopRoutines();
        Node.KillTweens();
        if (Where == Whereabouts.GettingOff) ResetParent();
    }

    Vector2 Seat => currentTaker?.InActivityPosition?.WorldPosition ?? Node.WorldPosition;

    static Vector2? Near(ActivityTaker? place) => place?.NearActivityPosition?.WorldPosition;

    void Face() => Movement.Rotate(currentTaker?.IsToRightRoation ?? true);

    void BePut()
    {
        Where = Whereabouts.AtPlace;
        Face();
        Node.WorldPosition = Seat;
    }

    /// <summary>Puts the doll onto its place at once, standing.</summary>
    public void GoStand()
    {
        BePut();
        Doll.StandIdle();
    }

    /// <summary>Puts the doll onto its place at once, sitting.</summary>
    public void GoSit(bool onSofa)
    {
        BePut();
        Doll.Shadow.Show(false); // it would lie on the seat's front
        Doll.CurrentPosition = PersonagePosition.SIT;
        Doll.AnimationController.SetIdleAnimation(PersonagePosition.SIT, Doll.IsHasBackgroundActivity, onSofa);
    }

    public Routine GoStartSitWithWait(bool onSofa)
    {
        return Run(StartSit());

        IEnumerator StartSit()
        {
            if (Near(currentTaker) is { } near) yield return Walk(near);
            Face();
            Doll.Shadow.Show(false); // it would lie on the seat's front
            Doll.ShowShine(false);
            yield return Slide(Seat);
            Doll.CurrentPosition = PersonagePosition.SIT;
            yield return Doll.AnimationController.SetStartSitAnimation(PersonagePosition.SIT, Doll.IsHasBackgroundActivity, onSofa);
            Where = Whereabouts.AtPlace;
        }
    }

    public Routine GoStartStand()
    {
        return Run(StartStand());

        IEnumerator StartStand()
        {
            if (Near(currentTaker) is { } near && Vector2.Distance(near, Seat) > SamePlace) yield return Walk(near);
            yield return Walk(Seat);
            Face();
            Doll.StandIdle();
            Where = Whereabouts.AtPlace;
        }
    }

    /// <summary>Lets the doll get up and step off its place.</summary>
    public void GoEndSit(ActivityTaker taker)
    {
        if (GaveUpWay()) return;
        Doll.CurrentPosition = PersonagePosition.STAY;
        Doll.AnimationController.SetStopSitAnimation(PersonagePosition.STAY, Doll.IsHasBackgroundActivity);
        Leave(taker, walks: false);
    }

    public void GoEndStand(ActivityTaker taker)
    {
        if (!GaveUpWay()) Leave(taker, walks: true);
    }

    /// <summary>Ends the walk of a doll that leaves a place before it got there, or it would still arrive.</summary>
    /// <returns>True if the doll has no place to get off, because it has not yet sat down there.</returns>
    bool GaveUpWay()
    {
        if (!IsOnItsWay) return false;
        KillAllMovements();
        if (Doll.CurrentPosition == PersonagePosition.SIT) return false;
        ResetParent();
        Doll.StandIdle();
        return true;
    }

    void Leave(ActivityTaker taker, bool walks)
    {
        Where = Whereabouts.GettingOff;
        Run(StepOff());

        IEnumerator StepOff()
        {
            if (Near(taker) is { } near)
            {
                Movement.Rotate(near);
                yield return walks ? Walk(near) : Slide(near);
            }
            if (walks) Doll.StandIdle();
            ResetParent();
        }
    }

    Tween Walk(Vector2 to)
    {
        Movement.Rotate(to);
        Doll.AnimationController.Pace = 1 / SecondsPerUnit;
        Doll.AnimationController.SetWalkAnimation();
        return Slide(to);
    }

    Tween Slide(Vector2 to) => Node.MoveTo(to, Vector2.Distance(Node.WorldPosition, to) * SecondsPerUnit).With(Ease.Linear);
}
