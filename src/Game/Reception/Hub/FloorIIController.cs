/*
 * Treats all cabinets as active and lets dolls walk between the hall's walls, less WallDistance;
 * the setters for those limits do nothing. BringFromElevator stores the doll in rider, and once
 * the base routine has ended, ProcessCharacterBackFromElevator sets it moving, if there is one.
 */
using Game.Reception.Dolls;

namespace Game.Reception.Hub;

/// <summary>A floor whose rooms are all open.</summary>
public class FloorIIController : ReceptionController
{
    PersonageController? rider;

    public override bool IsCabinetActive(CabinetType cabinet) => true;
    public override float GetMaxPersXPosition() => Hall.Right - WallDistance;
    public override float GetMinPersXPosition() => Hall.Left + WallDistance;
    public override void SetMaxXPersPosition(float x) { }
    public override void SetMinXPersPosition(float x) { }

    protected override PersonageController? BringFromElevator()
    {
        rider = BringServed();
        rider?.ActivateSimpleMode();
        return rider;
    }

    protected override IEnumerator ProcessCharacterBackFromElevator()
    {
        yield return base.ProcessCharacterBackFromElevator();
        rider?.ActivateMoving(Chance.Range(3, 8));
    }
}
