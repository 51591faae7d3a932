using Game.Reception.Hub;

namespace Game.Reception.Dolls;

/// <summary>The part of a doll that takes part in conversations and comes back from cabinets.</summary>
public sealed partial class PersonageController
{
    public void OnStartDialog(bool began)
    {
        Doing = began ? Occupation.BeganTalk : Occupation.JoinedTalk;
        BreakLifeTimer();
    }

    public void OnEndDialog()
    {
        Doing = Occupation.Nothing;
        StartLifeTimer();
    }

    /// <summary>Ends the doll's conversation, if it has one, for everybody in it.</summary>
    public void BreakCurrentDialog()
    {
        if (Doing == Occupation.BeganTalk) BreakDialog();
        else if (Doing == Occupation.JoinedTalk) dialogBreak?.Invoke();
    }

    public void BreakDialog()
    {
        CommunicationController.BreakDialog();
        OnBreakingDialog();
    }

    /// <summary>Lets the doll walk on after a conversation that ended too early.</summary>
    public void OnBreakingDialog()
    {
        KillAllMovements();
        EnableMainCollider(true);
        WishesController.StartRestartWish(true);
        WishesController.HideWishCloud();
        Stroll();
        StartCheckActivities(true);
        OnEndDialog();
    }

    /// <summary>Lets the doll stand at the door of the cabinet from which it comes back. It says goodbye, or just walks on.</summary>
    public void OnBackSalonAction(CabinetType salonType)
    {
        EnableMainCollider(false);
        BreakLifeTimer();
        KillAllMovements();
        WishesController.StartRestartWish(false);
        WishesController.IsCanWish = false;
        OvraDebug.Game.Log($"Back from salon - {salonType}");
        var farewell = Farewell(salonType);
        if (farewell <= DialogType.END_ACCESSORYMASTER_PERSONAGE)
            CommunicationController.ConnectMaster(ScriptsController.Instance?.floorController.GetMaster(salonType));
        CommunicationController.StartDialogWithMaster(farewell);
    }

    /// <summary>
    /// Lets a hand point at what the doll wants. Called when the player taps its cloud. The wish waits for its whole time once more, so that
    /// the player can fetch it from there.
    /// </summary>
    public void WishCloudClick()
    {
        OvraDebug.Game.Log($"Click {WishesController.ActivityObject} {WishesController.ActivityTakerObject}");
        var wished = WishesController.ActivityTakerObject?.Node ?? WishesController.ActivityObject?.Node;
        if (!wished.Is()) return;
        WishesController.StartResetWish();
        ScriptsController.Instance?.personsWishesController?.AvatarFinger?.PointAt(wished);
    }

    static DialogType Farewell(CabinetType cabinet) => cabinet switch
    {
        CabinetType.BARBER => DialogType.END_BARBER_PERSONAGE,
        CabinetType.NAILS => DialogType.END_NAILMASTER_PERSONAGE,
        CabinetType.MAKE_UP => DialogType.END_MAKEUPMASTER_PERSONAGE,
        CabinetType.FITTING => DialogType.END_FITTINGMASTER_PERSONAGE,
        CabinetType.CREATE_CLOTH => DialogType.END_CREATECLOTHMASTER_PERSONAGE,
        CabinetType.CREATE_ACCESSORY => DialogType.END_ACCESSORYMASTER_PERSONAGE,
        CabinetType.FRESH_BAR or CabinetType.RECEPTION_CUSTOMIZATION_II_FLOOR => DialogType.END_HELTH_BAR,
        CabinetType.GYM => DialogType.END_GYM,
        CabinetType.POOL or CabinetType.RECEPTION_CUSTOMIZATION_III_FLOOR => DialogType.END_POOL,
        CabinetType.GAME_ROOM => DialogType.END_GAME,
        CabinetType.SPA => DialogType.END_SPA,
        CabinetType.SAUNA => DialogType.END_SAUNA,
        CabinetType.RECEPTION_CUSTOMIZATION_I_FLOOR or CabinetType.COLLECTIONS => DialogType.END_COLLECTIONS,
        _ => DialogType.END_WITHOUT_MASTER,
    };
}
