using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Pool.Swimsuits;

namespace Game.Reception.Pool;

/// <summary>The floor with the pool: nobody walks about here before having put on a swimsuit.</summary>
public sealed class FloorIIIController : FloorIIController
{
    const float Waiting = 1;

    /// <summary>Offers a swimsuit to dolls that the player brings from the row.</summary>
    public DollsIIIFloorEquipFromSwimsuitService? dollsEquipFromSwimsuitService { get; set; }

    protected override void OnEnable()
    {
        base.OnEnable();
        dollAdd += Receive;
    }

    protected override void OnDisable()
    {
        dollAdd -= Receive;
        base.OnDisable();
    }

    void Receive(PersonageController doll, bool initialized)
    {
        // the doll has been here before
        if (!doll.SwimsuitSettings.IsInOldSwimsuit) doll.SwimsuitSettings.SetCustomSwimsuit(doll.SkinsController.SwimsuitSkin);
        else if (initialized && dollsEquipFromSwimsuitService?.IsDressing(doll) != true) doll.SwimsuitSettings.OnRandomSuitSelect();
    }

    protected override void CharacterFirstTimeEnter()
    {
        base.CharacterFirstTimeEnter();
        GetCurrentDoll()?.SwimsuitSettings.OnRandomSuitSelect();
    }

    /// <summary>Takes the doll from the elevator straight to the place where swimsuits are put on.</summary>
    protected override IEnumerator ProcessCharacterBackFromElevator()
    {
        dollsEquipFromSwimsuitService?.ShowHiddenObjects(false);
        if (BringServed() is { } doll)
        {
            doll.ActivateBlockingMode();
            PutInCabin(doll);
            yield return Wait.Seconds(Waiting);
            yield return StayInCabin();
            doll.BreakCurrentTaker();
            doll.EnableMainCollider(false);
            yield return Wait.Seconds(SteppingOut);
            doll.MovementController.SetOnSwimsuitPosition();
            doll.IsOnStartOnScene = false;
        }
        else dollsEquipFromSwimsuitService?.ShowHiddenObjects(true);
        MainGameController.Instance!.isFromElevator = false;
    }

    protected override void ProcessCharacterBackFromPosition(CabinetType from)
    {
        if (BringServed() is not { } doll) return;
        doll.SwimsuitSettings.OnRandomSuitSelect();
        ReturnFrom(from, doll);
    }
}
