/*
 * Runs the hair wash as a chain of nine steps in place of the four of the base class, from which
 * it takes the meeting, the speech and the clouds. Steps either last a fixed time or as long as
 * the master's animation. Master and doll speak twice each, so up to four phrases are used.
 */
using Game.Reception.Salon;

namespace Game.Reception.Dolls.Dialogs;

/// <summary>The barber washes the doll's hair and dries it, talking all the while.</summary>
public sealed class StartBarberPersonageDialog(MasterController master, PersonageController doll,
    EmojiDialogueData talk) : StartMasterPersonageDialog(master, doll, talk)
{
    /// <summary>
    /// Numbers of the master's animations, not the order of play: Close is 1 but comes last.
    /// </summary>
    const int ComeAndOpenWater = 0, Close = 1, Wash = 2, Shower = 3, Towel = 4, TowelEnd = 5;

    readonly MasterController master = master;

    /// <summary>Raised when the barber opens or closes the tap at the basin.</summary>
    public static event Action? openWater, closeWater;

    /// <summary>
    /// A constant, not a sum of the steps: their fixed times make 1 + 2 + 2 + 3 = 8 seconds, and
    /// four animations come on top.
    /// </summary>
    public override float GetTime() => 13;

    protected override void FillSteps() =>
        Add(GoToChairOpenWater, OpenWater, WashHair, StartFoamOnHead, StartShower, StartTowel, FinishTowel, CloseWater, Finish);

    float GoToChairOpenWater()
    {
        Meet();
        return Do(ComeAndOpenWater);
    }

    float OpenWater()
    {
        openWater?.Invoke();
        return 1;
    }

    float WashHair()
    {
        master.StartFun(Wash, loop: true);
        MasterSays();
        return 2;
    }

    float StartFoamOnHead()
    {
        DollSays();
        return 2;
    }

    float StartShower()
    {
        master.SetSkin("shower");
        master.StartFun(Shower, loop: true);
        MasterSays();
        return 3;
    }

    float StartTowel()
    {
        master.SetSkin("towel");
        DollSays();
        return Do(Towel);
    }

    float FinishTowel() => Do(TowelEnd);

    float CloseWater()
    {
        // Takes off the towel look set two steps before.
        master.SetSkin("default");
        closeWater?.Invoke();
        return Do(Close);
    }

    float Finish()
    {
        Hush();
        return 0;
    }

    float Do(int fun)
    {
        master.StartFun(fun, loop: false);
        return master.GetFunAnimationDuration(fun);
    }
}
