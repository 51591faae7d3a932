/*
 * Lets two dolls chat, with the starter speaking first. The constructor queues a halt, one turn
 * per phrase, a separate departure for each doll and a common end; StartFinalDialog plays one of
 * these per call. A flag that flips with each turn picks the speaker.
 */
namespace Game.Reception.Dolls.Dialogs;

/// <summary>Two dolls meet, stop, chat in pictures by turns, and walk on one after the other.</summary>
public sealed class StartPersonagePersonageDialog : ADialog
{
    public static readonly string[] Talking = ["talk"];

    readonly PersonageController met, starter;
    bool isStartersTurn = true;

    public StartPersonagePersonageDialog(PersonageController met, PersonageController starter, EmojiDialogueData talk) : base(talk)
    {
        (this.met, this.starter) = (met, starter);
        Add(Start);
        // Three phrases give starter, met, starter, and 3 + 4 = 7 steps in all.
        for (var i = 0; i < PhrasesCount; i++) Add(TalkPlayer);
        // The met doll leaves a second before the starter. Both walk with activity checks off
        // until End turns them on.
        Add(() => WalkOn(met), () => WalkOn(starter), End);
    }

    float Start()
    {
        // Each pair names a doll and the one it must face, so both get the same treatment.
        foreach (var (doll, other) in new[] { (met, starter), (starter, met) })
        {
            doll.KillAllMovements();
            doll.WishesController.HideWishCloud();
            doll.StandIdle();
            doll.MovementController.Rotate(other.Node.WorldPosition);
        }
        return 0;
    }

    float TalkPlayer()
    {
        var (speaker, listener) = isStartersTurn ? (starter, met) : (met, starter);
        isStartersTurn = !isStartersTurn;
        speaker.AnimationController.SetPropsAnimation(Talking);
        speaker.WishesController.ShowEmoji(NextPhrase());
        listener.WishesController.HideWishCloud();
        listener.StandIdle();
        return Chance.Range(1, 3);
    }

    float WalkOn(PersonageController doll)
    {
        doll.OnStartGame();
        doll.StartCheckActivities(false);
        return 1;
    }

    float End()
    {
        foreach (var doll in new[] { met, starter })
        {
            doll.EnableMainCollider(true);
            doll.StartCheckActivities(true);
            doll.OnEndDialog();
        }
        return 1;
    }
}
