using Game.Reception.Hub;

namespace Game.Reception.Dolls.Dialogs;

/// <summary>The doll is back from a room without a master: it stands at the door for a moment and walks on.</summary>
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
        if (ScriptsController.Instance?.avatarBackFromSalonDataHolder?.GetPositions(cabinet) is [var place, ..])
            doll.MovementController.ComeInView(place.WorldPosition);
        doll.MovementController.Rotate(true);
        doll.StandIdle();
        doll.EnableMainCollider(true);
        doll.StartLifeTimer();
        return 2;
    }

    /// <summary>If it was put on a place meanwhile, was given something or was spoken to, that comes first.</summary>
    float SecondPlay()
    {
        if (doll.IsOnTaker || doll.IsOnDraging || doll.IsPlayActivity || doll.IsOnDialog) return Again();
        doll.OnStartGame();
        return 2;
    }
}
