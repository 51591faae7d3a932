/*
 * Plays the parting of a doll and its master. The constructor looks up their places at the door
 * and queues the steps; each call of StartFinalDialog then runs one step and returns its seconds.
 * The places and the flag for whose turn it is carry over from step to step.
 */
using Game.Reception.Hub;
using Game.Reception.Salon;

namespace Game.Reception.Dolls.Dialogs;

/// <summary>The scene of a doll that is back from a master's cabinet: the two talk at the door, then each goes its way.</summary>
public sealed class EndMasterPersonageDialog : ADialog
{
    const float Phrase = 1;

    readonly MasterController master;
    readonly PersonageController doll;
    readonly Node[] dollPlaces, masterPlaces;
    bool isMastersTurn = true;

    public EndMasterPersonageDialog(MasterController master, PersonageController doll, EmojiDialogueData talk) : base(talk)
    {
        (this.master, this.doll) = (master, doll);
        // Without place data the array is empty, and the steps then leave that figure where it
        // stands.
        dollPlaces = ScriptsController.Instance?.avatarBackFromSalonDataHolder?.GetPositions(master.GetCabinetType()) ?? [];
        masterPlaces = master.Node.Get<BackFromSalonDataHolder>()?.GetPositions(master.GetCabinetType()) ?? [];
        Add(FirstPlay);
        if (dollPlaces.Length > 1) Add(StepOutside);
        // One turn per phrase, so Talk never runs out of them. Three phrases and two door places
        // give 1 + 1 + 3 + 2 = 7 steps.
        for (var i = 0; i < PhrasesCount; i++) Add(Talk);
        Add(GoOn, LookAbout);
    }

    float FirstPlay()
    {
        master.OnStartDialog();
        doll.OnStartDialog(began: true);
        doll.EnableMainCollider(true);
        if (dollPlaces.Length > 0) doll.MovementController.ComeInView(dollPlaces[0].WorldPosition);
        if (masterPlaces.Length > 0) master.ComeTo(masterPlaces[^1].WorldPosition);
        FaceEachOther();
        doll.StandIdle();
        return 0;
    }

    float StepOutside() => doll.MovementController.StartMovingTo(dollPlaces[1].WorldPosition, doll.StandIdle);

    void FaceEachOther()
    {
        // Takes the place to which the master was sent, and its present position only if there is
        // none. With that place at X 3 and the doll at X 5, IdleAnimation gets true.
        var masterPlace = masterPlaces.Length > 0 ? masterPlaces[^1].WorldPosition : master.Node.WorldPosition;
        doll.MovementController.Rotate(masterPlace);
        master.IdleAnimation(masterPlace.X < doll.Node.WorldPosition.X);
    }

    float Talk()
    {
        FaceEachOther();
        if (isMastersTurn)
        {
            master.StartTalk();
            doll.WishesController.HideWishCloud();
            master.ControllerCloud.Show(NextPhrase()!);
            doll.StandIdle();
        }
        else
        {
            doll.AnimationController.SetPropsAnimation(StartPersonagePersonageDialog.Talking);
            master.ControllerCloud.Hide();
            doll.WishesController.ShowEmoji(NextPhrase());
        }
        isMastersTurn = !isMastersTurn;
        return Phrase;
    }

    /// <summary>
    /// Sets the doll going with its activity checks off. LookAbout turns them on a step later and
    /// only then ends the dialog.
    /// </summary>
    float GoOn()
    {
        master.ControllerCloud.Hide();
        master.StartRandomMoving();
        doll.OnStartGame();
        doll.StartCheckActivities(false);
        return 2;
    }

    float LookAbout()
    {
        doll.StartCheckActivities(true);
        doll.OnEndDialog();
        return 2;
    }
}
