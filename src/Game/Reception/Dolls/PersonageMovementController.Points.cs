using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>The part of the walking that turns a doll, puts it somewhere, and lets it walk to a given point.</summary>
public sealed partial class PersonageMovementController
{
    const float SecondsPerUnit = 0.5f;

    /// <summary>Lets the doll walk to a point around others. There it stops to greet, or walks on.</summary>
    public void StartPhysicMoveTo(Vector2 point, bool needToStop)
    {
        if (!Initialized || !IsCanMove) return;
        (IsMoving, isMovingToPoint, isNeedToStop, pause) = (true, true, needToStop, 0);
        SetOut(Clamp(point));
        home = pointToMove.X;
        Doll.AnimationController.Pace = Speed;
    }

    /// <summary>Lets the doll walk straight to a point. Returns the seconds that it needs.</summary>
    public float StartMovingTo(Vector2 point, Action? then = null)
    {
        if (!Initialized) return 0;
        Doll.AnimationController.Pace = Speed / SecondsPerUnit;
        Doll.AnimationController.SetWalkAnimation();
        StopPointMoving();
        Rotate(point);
        var duration = Vector2.Distance(Node.WorldPosition, point) * SecondsPerUnit / Speed;
        pointMoveTween = Node.MoveTo(Clamp(point), duration).With(Ease.Linear).OnDone(() => then?.Invoke());
        return duration;
    }

    /// <summary>
    /// Lets the doll walk straight to a point in the view. From far away it sets out just beside the view. Returns the seconds that it needs.
    /// </summary>
    public float ComeTo(Vector2 point, Action? then = null)
    {
        const float aside = 2.5f; // the light behind a chosen doll is as wide
        var (place, view) = (Node.WorldPosition, Camera.Main!.View);
        SetOnPosition(place with { X = Math.Clamp(place.X, view.Min.X - aside, view.Max.X + aside) });
        return StartMovingTo(point, then);
    }

    /// <summary>Lets the doll walk a few steps aside, to a free place, so that others can come this way.</summary>
    public void MakeRoom()
    {
        if (!IsCanMove || Places is not { } places) return;
        var place = places.Find(Nearby, Node);
        StartMovingTo(place, Doll.StandIdle);
        home = place.X;

        Vector2 Nearby() => Clamp(Node.WorldPosition
            + new Vector2(Chance.Range(2.2f, 4) * (Chance.Coin ? 1 : -1), Chance.Range(-1.5f, 0.3f)));
    }

    Vector2 Clamp(Vector2 point)
    {
        var place = Vector2.Clamp(point, Bounds.Min, Bounds.Max);
        return ScriptsController.Instance?.floorController.Hall.OnFloor(place) ?? place;
    }

    /// <summary>Moves the doll back to where feet may be.</summary>
    public void CorrectPosition() => Node.WorldPosition = Clamp(Node.WorldPosition);

    public void SetOnPosition(Vector2 point)
    {
        Node.WorldPosition = Clamp(point);
        home = Node.WorldPosition.X;
    }

    /// <summary>True while furniture hides the doll, so that this is no place to stop.</summary>
    public bool IsHidden => Places?.IsHidden(Node.WorldPosition) == true;

    /// <summary>Lets the doll come out from behind furniture before it does something that the player is to see.</summary>
    public void StepIntoSight(Action then)
    {
        if (!IsHidden)
        {
            then();
            return;
        }
        Doll.KillAllMovements();
        StartMovingTo(Places!.InSight(Node.WorldPosition, Clamp), then);
    }

    /// <summary>Lets a doll whose hands can't be seen come out from behind furniture. Returns the seconds that it needs.</summary>
    public float ShowHands() =>
        Places?.HidesHands(Node.WorldPosition) == true ? StartMovingTo(Places.InSight(Node.WorldPosition, Clamp)) : 0;

    /// <summary>Moves a doll that was let go behind or in furniture to the nearest place where it is seen, without leaving the view.</summary>
    public void StandInSight()
    {
        const float half = 0.6f;
        if (Places is not { } places) return;
        var (place, view) = (Node.WorldPosition, Camera.Main!.View);
        var (left, right) = (MathF.Min(place.X, view.Min.X + half), MathF.Max(place.X, view.Max.X - half));
        SetOnPosition(places.Below(place, spot => Clamp(spot with { X = Math.Clamp(spot.X, left, right) })));
    }

    /// <summary>
    /// Puts an arriving doll at a point, or beside it if furniture, a feast's decoration or somebody else would hide the doll there.
    /// </summary>
    public void ComeInView(Vector2 point) => SetOnPosition(Places?.Nearest(Clamp(point), Node, Clamp) ?? point);

    public void Rotate(Vector2 point) => Rotate(point.X >= Node.WorldPosition.X);

    public void Rotate(bool toRight)
    {
        Direction = toRight ? 1 : -1;
        SkeletalBody.Scale = new(Direction, 1);
        OnRotatedRight?.Invoke(toRight);
    }

    /// <summary>Sends a doll in the pool's hall from the door to the place where swimsuits are chosen.</summary>
    public void SetOnSwimsuitPosition()
    {
        if (Node.Scene?.Root.Find("SwimsuitPos") is not { } start) return;
        Node.WorldPosition = start.WorldPosition;
        if (start.Children.Count == 0) return;
        IsGoingOnSwimsuitPosition = true;
        StartMovingTo(start.Children[0].WorldPosition, () =>
        {
            IsGoingOnSwimsuitPosition = false;
            Doll.StandIdle();
            Doll.SwimsuitSettings.OnCustomSuitSelect();
        });
    }

    public void ResetSwimsuitPosition()
    {
        IsGoingOnSwimsuitPosition = false;
        Node.KillTweens();
    }
}
