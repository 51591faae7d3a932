/*
 * Gets dolls out of their old swimsuit, whichever way they arrive. Added dolls, a selected suit
 * and a first entry all lead to Change, which looks the doll up by skin index. A doll from the
 * elevator is led to the swimsuit position instead, and one coming back from a cabinet gets its
 * custom swimsuit at once.
 */
using Game.Reception.Visitors;

namespace Game.Reception.Hub;

/// <summary>The floor with the pool: nobody walks about here before having put on a swimsuit.</summary>
public sealed class FloorIIIController : FloorIIController
{
    const float Waiting = 1;

    protected override void OnEnable()
    {
        dollAdd += ChangeSoon;
        PersonageSwimsuitsSettings.onCustomEquipSelected += Change;
    }

    protected override void OnDisable()
    {
        dollAdd -= ChangeSoon;
        PersonageSwimsuitsSettings.onCustomEquipSelected -= Change;
        base.OnDisable();
    }

    /// <summary>The others change where they stand.</summary>
    void ChangeSoon(PersonageController doll, bool initialized)
    {
        // The wait runs as a coroutine, so the doll may be gone when it ends; Change checks for
        // that.
        if (initialized) Run(Later());

        IEnumerator Later()
        {
            yield return Wait.Seconds(Waiting);
            Change(doll.GetSkinIndex());
        }
    }

    void Change(int skinIndex)
    {
        // Nothing happens if no doll has this skin, if its node is no longer live, or if it isn't
        // in its old swimsuit.
        if (dolls.Find(doll => doll.GetSkinIndex() == skinIndex) is { Node.IsLive: true, SwimsuitSettings: { IsInOldSwimsuit: true } suit }) suit.OnRandomSuitSelect();
    }

    protected override void CharacterFirstTimeEnter()
    {
        base.CharacterFirstTimeEnter();
        Change(MainGameController.Instance!.currentDollSkin);
    }

    /// <summary>Out of the elevator, straight to the place where swimsuits are put on.</summary>
    protected override IEnumerator ProcessCharacterBackFromElevator()
    {
        // The parent's routine isn't called, so its random walk after the ride doesn't start here.
        yield return Wait.Seconds(Waiting);
        Roster.ActivateDoll(MainGameController.Instance!.currentDollSkin);
        if (Served() is { } doll)
        {
            doll.Initialize();
            doll.ActivateBlockingMode();
            PutInCabin(doll);
            yield return Wait.Seconds(InTheCabin);
            doll.BreakCurrentTaker();
            doll.EnableMainCollider(false);
            yield return Wait.Seconds(SteppingOut);
            doll.MovementController.SetOnSwimsuitPosition();
            doll.IsOnStartOnScene = false;
        }
        // This stands outside the condition, so the flag is cleared even if no doll was served.
        MainGameController.Instance!.isFromElevator = false;
    }

    protected override void ProcessCharacterBackFromPosition(CabinetType from)
    {
        Roster.ActivateDoll(MainGameController.Instance!.currentDollSkin);
        if (Served() is not { } doll) return;
        doll.Initialize();
        doll.ActivateSimpleMode();
        doll.SwimsuitSettings.SetCustomSwimsuit();
        doll.OnBackSalonAction(from);
    }
}
