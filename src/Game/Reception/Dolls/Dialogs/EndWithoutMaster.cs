using Game.Reception.Hub;

namespace Game.Reception.Dolls.Dialogs;

/// <summary>The scene of a doll that is back from a room without a master: it stands at the door for a moment and walks on.</summary>
public sealed class EndWithoutMaster : ADialog
{
    readonly PersonageController doll;
    readonly CabinetType cabinet;

    public EndWithoutMaster(PersonageController doll, CabinetType cabinet) : base(new())
    {
        (this.doll, this.cabinet) = (doll, cabinet);
        Add(FirstPlay, SecondPlay);
    }

    float FirstPlay()
    {
        if (ScriptsController.Instance?.avatarBackFromSalonDataHolder?.GetPositions(cabinet) is [var place, ..]
            && GetScreen.FindCamera().View.Contains(place.WorldPosition)) // after photos and furniture the player may look elsewhere
            doll.MovementController.ComeInView(place.WorldPosition);
        doll.MovementController.Rotate(true);
        doll.StandIdle();
        doll.EnableMainCollider(true);
        doll.StartLifeTimer();
        return 2;
    }

    /// <summary>
    /// Lets the doll walk on, but only after whatever else it was given to do meanwhile: a place, a thing or a conversation.
    /// </summary>
    float SecondPlay()
    {
        if (doll.IsOnTaker || doll.IsOnDraging || doll.IsPlayActivity || doll.IsOnDialog) return Again();
        doll.OnStartGame();
        return 2;
    }
}
