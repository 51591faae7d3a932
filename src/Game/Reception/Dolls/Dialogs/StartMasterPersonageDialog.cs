/*
 * Stages the greeting at a master's place and holds the tools for longer scenes built on it. The
 * constructor queues the steps through FillSteps, which a subclass can replace, and
 * StartFinalDialog plays them one by one. Phrases come from one shared queue, so each MasterSays
 * or DollSays takes the next one, whoever speaks. The type of cabinet decides who sits and who
 * stands.
 */
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;
using Game.Reception.Salon;

namespace Game.Reception.Dolls.Dialogs;

/// <summary>A doll has sat down at a master's chair, or stands on the stand: they greet each other before the game.</summary>
public class StartMasterPersonageDialog : ADialog
{
    const float Turn = 2, CameraSize = 4.5f, CameraHeight = 2;

    readonly MasterController master;
    readonly PersonageController doll;
    bool hasOffered;

    public StartMasterPersonageDialog(MasterController master, PersonageController doll, EmojiDialogueData talk) : base(talk)
    {
        (this.master, this.doll) = (master, doll);
        // A virtual call from the constructor: it runs before the body of a subclass constructor,
        // so an override should only queue steps, not play them.
        FillSteps();
    }

    bool IsStanding => master.GetCabinetType() == CabinetType.FITTING;
    bool IsMasterSeated => master.GetCabinetType() == CabinetType.NAILS;

    /// <summary>
    /// Equals three turns of 2 seconds, the moment at which Finish begins.
    /// </summary>
    public override float GetTime() => 6;

    protected virtual void FillSteps() => Add(SitPersOnChairAndStartTalk, TalkMaster, TalkPersonage, Finish);

    /// <summary>The master comes over, and the camera shows the two.</summary>
    protected void Meet()
    {
        master.OnStartDialog();
        master.GoToActionPosition(0);
        master.Rotate(toRight: false);
        if (ScriptsController.Instance is not { } floor) return;
        // Both camera movers are halted first, so that an earlier movement doesn't compete with
        // the one started below.
        floor.cameraFollow?.Stop();
        floor.cameraMoving?.Stop();
        var place = doll.Node.WorldPosition;
        // Aims midway between the two: a doll at X 4 and a master at X 6 give 5, and the height is
        // 2 above the doll.
        floor.cameraFollow?.StartMove((place.X + master.Node.WorldPosition.X) / 2, place.Y + CameraHeight, true, true);
        floor.cameraFollow?.SetSize(CameraSize, true);
    }

    float SitPersOnChairAndStartTalk()
    {
        Meet();
        Idle();
        DollTalks();
        return Turn;
    }

    float TalkMaster()
    {
        DollIdles();
        if (IsMasterSeated) master.StartTalkSit();
        else master.StartTalk();
        MasterSays();
        return Turn;
    }

    float TalkPersonage()
    {
        Idle();
        DollTalks();
        DollSays();
        return Turn;
    }

    float Finish()
    {
        DollIdles();
        Idle();
        doll.WishesController.HideWishCloud();
        return Turn;
    }

    void Idle()
    {
        if (IsMasterSeated) master.StartIdleSit();
        else master.StartIdle();
    }

    void DollIdles() => doll.AnimationController.SetIdleAnimation(IsStanding ? PersonagePosition.STAY : PersonagePosition.SIT, false,
        false);

    void DollTalks()
    {
        // A standing doll keeps its idle pose, as the talk animation is requested only for
        // sitting.
        if (IsStanding) DollIdles();
        else doll.AnimationController.SetTalkAnimation(PersonagePosition.SIT);
    }

    /// <summary>The master says first of all what is done here.</summary>
    protected void MasterSays()
    {
        if (NextPhrase() is not { } phrase) return;
        // The trade picture replaces the first phrase, which is used up all the same. Without such
        // a picture the phrase itself is shown, and later phrases are never replaced.
        if (!hasOffered && WishPictures.For(master.Role.Wish) is { } trade) phrase = [trade];
        hasOffered = true;
        doll.WishesController.HideWishCloud();
        master.ControllerCloud.Show(phrase);
    }

    protected void DollSays()
    {
        // With no phrase left, both clouds stay as they are.
        if (NextPhrase() is not { } phrase) return;
        master.ControllerCloud.Hide();
        doll.WishesController.ShowEmoji(phrase);
    }

    protected void Hush()
    {
        master.ControllerCloud.Hide();
        doll.WishesController.HideWishCloud();
    }
}
