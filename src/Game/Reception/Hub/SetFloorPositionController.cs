using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Halls;

namespace Game.Reception.Hub;

/// <summary>
/// Sends the served doll to the point of the empty floor that was tapped, or the nearest doll if the served one is not in the hall. While
/// the served one waits in the elevator, whoever was touched last goes instead. A ring on the floor answers.
/// </summary>
public sealed class SetFloorPositionController : Component
{
    static readonly ParticleEffect ring = Effects.Tap with
    {
        Pictures = ["signs/tapped"],
        Size = 1.1f,
        Life = 0.8f,
        SizeOverLife = [0.5f, 1, 0.9f, 1],
        Colors = [Color.White],
    };

    /// <summary>The floor's own touch area, below everything else that can be tapped.</summary>
    public required StationaryActivity floorActivity { get; init; }

    protected override void OnEnable() => HitChecker.endTap += Tap;

    protected override void OnDisable() => HitChecker.endTap -= Tap;

    void Tap()
    {
        var floor = ScriptsController.Instance!;
        if (floor.hitChecker.targetToTap == floorActivity) AddPositionIndicator(floor.hitChecker.endTapPosition);
    }

    public void AddPositionIndicator(Vector2 point)
    {
        if (MainGameController.Instance?.IsTutorialFinidhed() == false) return;
        Particles.Show(ring, point, order: FloorDepth.Rug + 1);
        if (Walker(point) is not { IsOnDialog: false, IsOnTaker: false, IsPlayActivity: false } doll) return;
        if (!doll.MovementController.IsGoingOnSwimsuitPosition) doll.SetFloorPositionController_indicatorPositionSet(point);
    }

    static PersonageController? Walker(Vector2 point)
    {
        var floor = ScriptsController.Instance!.floorController;
        var dolls = floor.GetAllDolls();
        var served = dolls.Find(doll => doll.GetSkinIndex() == MainGameController.Instance?.currentDollSkin);
        if (served == null) return dolls.MinBy(doll => Vector2.Distance(doll.Node.WorldPosition, point));
        return served == floor.elevatorController?.Passenger ? dolls.Find(doll => doll == floor.LastTouched) : served;
    }
}
