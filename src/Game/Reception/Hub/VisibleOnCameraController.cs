using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>Keeps dolls in view: when the view comes to rest, one doll in it stays, and if there are too few, others walk in.</summary>
public sealed class VisibleOnCameraController : Component
{
    const float Overlap = 3, Rim = 2;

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

    /// <summary>Brings dolls to where a button or a hand has led the view, if nobody is there.</summary>
    void ComeAlong()
    {
        if (CameraMoving.MayMove && !Floor.GetAllDolls().Exists(doll => doll.IsVisible())) OnCameraFixed();
    }

    void OnCameraFixed()
    {
        var dolls = Floor.GetAllDolls().ToLookup(doll => doll.IsVisible());
        var mayStay = dolls[true].Where(doll => doll is { IsFreeToTalk: true, MovementController.IsHidden: false });
        if (mayStay.MaxBy(doll => doll.GetPriority()) is { } staying) Stay(staying);
        SetDollsVisible([.. dolls[false].Where(MayCome).OrderByDescending(doll => doll.IsFreeToTalk)
            .ThenByDescending(doll => doll.GetPriority())], minCountVisibleDolls - dolls[true].Count());
    }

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

    static void SetDollsVisible(IReadOnlyList<PersonageController> dolls, int missing)
    {
        var view = GetScreen.FindCamera().View;
        float left = Floor.GetMinPersXPosition(), right = Floor.GetMaxPersXPosition();
        if (right - view.Min.X <= Overlap || view.Max.X - left <= Overlap) return;
        foreach (var doll in dolls.Take(missing))
        {
            var isLeft = doll.Node.WorldPosition.X < view.Center.X;
            var far = Chance.Range(1, 6);
            var x = isLeft ? view.Min.X - far : view.Max.X + far;
            if (x < left || x > right) continue;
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
