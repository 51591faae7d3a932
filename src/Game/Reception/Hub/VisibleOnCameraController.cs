using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>
/// Keeps dolls in view: when the view comes to rest, one doll in it stays, and if there are too few, others walk in. Who wishes for something
/// stays where the player has seen her, because the player may just be looking for it.
/// </summary>
public sealed class VisibleOnCameraController : Component
{
    const float Overlap = 3, Rim = 2, Patience = 1.5f;

    /// <summary>How far beside the view dolls begin to walk in, in units: the nearest is just out of sight.</summary>
    const int Nearest = 1, Farthest = 5;

    public int minCountVisibleDolls { get; init; } = 2;

    static ScriptsController Scripts => ScriptsController.Instance!;
    static ReceptionController Floor => Scripts.floorController;

    protected override void OnEnable()
    {
        CameraMoving.fixEnd += OnCameraFixed;
        CameraFollow.movementFinished += ComeAlong;
    }

    protected override void OnDisable()
    {
        CameraMoving.fixEnd -= OnCameraFixed;
        CameraFollow.movementFinished -= ComeAlong;
    }

    protected override void OnStart() => Run(Watch());

    /// <summary>
    /// Looks now and then whether the view has come to rest where nobody stays: it does so without a word if a finger has caught it, or a
    /// thing in it. Who leaves the resting view later isn't called back.
    /// </summary>
    IEnumerator Watch()
    {
        var (before, isNew) = (GetScreen.FindCamera().Node.X, false);
        while (true)
        {
            yield return Wait.Seconds(Patience);
            var here = GetScreen.FindCamera().Node.X;
            if (here != before) isNew = true;
            else if (isNew && !Pointer.IsDown)
            {
                isNew = !Floor.GetAllDolls().Exists(doll => doll.IsVisible() && !doll.MovementController.IsSent);
                if (isNew) ComeAlong();
            }
            before = here;
        }
    }

    static bool IsEmpty => !Floor.GetAllDolls().Exists(doll => doll.IsVisible());

    /// <summary>Brings dolls to where a button or a hand has led the view, if nobody is there.</summary>
    void ComeAlong()
    {
        if (CameraMoving.MayMove && IsEmpty) OnCameraFixed();
    }

    void OnCameraFixed()
    {
        var dolls = Floor.GetAllDolls().ToLookup(doll => doll.IsVisible());
        var mayStay = dolls[true].Where(doll => doll is { IsFreeToTalk: true, MovementController.IsHidden: false });
        if (mayStay.MaxBy(doll => doll.GetPriority()) is { } staying) Stay(staying);
        var others = dolls[false].Where(MayCome).ToLookup(doll => doll.WishesController.IsHasNoWish);
        var isEmpty = !dolls[true].Any();
        if (others[true].Any() || !isEmpty)
            SetDollsVisible([.. others[true].OrderByDescending(doll => doll.IsFreeToTalk).ThenByDescending(doll => doll.GetPriority())],
                minCountVisibleDolls - dolls[true].Count(), isEmpty);
        else SetDollsVisible([.. others[false].OrderByDescending(FromView)], 1, isEmpty);
    }

    static float FromView(PersonageController doll) => MathF.Abs(doll.Node.WorldPosition.X - GetScreen.FindCamera().View.Center.X);

    static void Stay(PersonageController doll)
    {
        if (Scripts.positionsExceptionController.IsInExceptionPosition(doll.Node)) return;
        doll.KillAllMovements();
        doll.StandIdle();
        doll.ActivateMoving(Chance.Range(3, 8));
    }

    /// <summary>True for a doll that may be called into view: not one that is being served or whose wish is just being met.</summary>
    static bool MayCome(PersonageController doll) =>
        doll is { IsOnElevator: false, IsOnDraging: false, IsEnjoying: false, ActivityComponent.Collider.Enabled: true }
        && doll.MovementController is { IsCanMove: true, IsGoingOnSwimsuitPosition: false }
        && (doll.IsFreeToTalk || FBRemoteConfig.IsOn(ConfigKey.AB_Doll_In_View));

    /// <param name="isEmpty">Whether nobody is in view, so that the first one must come soon.</param>
    static void SetDollsVisible(IReadOnlyList<PersonageController> dolls, int missing, bool isEmpty)
    {
        var view = GetScreen.FindCamera().View;
        float left = Floor.GetMinPersXPosition(), right = Floor.GetMaxPersXPosition();
        if (right - view.Min.X <= Overlap || view.Max.X - left <= Overlap) return;
        foreach (var doll in dolls.Take(missing))
        {
            var isLeft = doll.Node.WorldPosition.X < view.Center.X;
            var far = isEmpty ? Nearest : Chance.Range(Nearest, Farthest + 1);
            var x = isLeft ? view.Min.X - far : view.Max.X + far;
            if (x < left || x > right) continue;
            isEmpty = false;
            doll.ForceBreakCurrentTaker();
            doll.BreakCurrentDialog();
            doll.BreakCurrentActivity();
            doll.ShowLifeTimer(true);
            doll.KillAllMovements();
            doll.MovementController.SetOnPosition(new(x, Chance.Range(Floor.yPersMIN, Floor.yPersMAX)));
            WalkIn(doll);
        }
    }

    static void WalkIn(PersonageController doll)
    {
        var view = GetScreen.FindCamera().View;
        doll.EnableObstaclesDetectionCollider(true);
        doll.MovementController.StartPhysicMoveTo(
            new(Chance.Range(view.Min.X + Rim, view.Max.X - Rim), Chance.Range(Floor.yPersMIN, Floor.yPersMAX)), needToStop: true);
        doll.AnimationController.SetWalkAnimation();
    }
}
