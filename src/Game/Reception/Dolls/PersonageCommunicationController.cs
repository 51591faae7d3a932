/*
 * Runs one doll's conversations as a chain of timed steps. A caller first connects a partner or a
 * master and then starts the dialog; Start stores the scene, and a single routine asks it for step
 * after step until it is over. When the steps run out, the connections are only cleared, while
 * BreakDialog also tells the master and the partner. While connected, the partner's dialogBreak
 * event calls this doll's BreakDialog.
 */
using Game.Reception.Dolls.Dialogs;
using Game.Reception.Salon;

namespace Game.Reception.Dolls;

/// <summary>Chooses and plays the scenes in which a doll talks: with another doll, with a master, or alone after a game.</summary>
public sealed class PersonageCommunicationController : Component
{
    const float PauseBetweenSteps = 0.2f, UsualTime = 3;

    PersonageController? connectedPersonage;
    MasterController? connectedMaster;
    IDialog? dialog;
    Routine? dialogCoroutine;
    /// <summary>
    /// Zero until a master dialog has supplied its time; GetDialogTime then answers with the usual
    /// 3 seconds.
    /// </summary>
    float dialogTime;

    PersonageController Doll => field ??= Node.Require<PersonageController>();

    public void ConnectMaster(MasterController? master) => connectedMaster = master;

    public void ConectPersonage(PersonageController personage)
    {
        Disconnect(); // the last steps of a conversation may still be running
        connectedPersonage = personage;
        // Disconnect has to remove this same handler, or a former partner could still break this
        // doll's later conversations.
        personage.dialogBreak += Doll.BreakDialog;
    }

    public void StartDialogWithMaster(DialogType type)
    {
        // The scene is null when a master is needed but none is connected, or for
        // PERSONAGE_PERSONAGE. The stored time then stays as it was, and Start logs the error.
        var scene = SetMasterDialog(type);
        if (scene != null) dialogTime = scene.GetTime();
        Start(scene);
    }

    public void StartDialogWithPersonage() =>
        Start(connectedPersonage == null ? null : new StartPersonagePersonageDialog(connectedPersonage, Doll, EmojiDialogueData.LoadAny()));

    void Start(IDialog? scene)
    {
        if (scene == null)
        {
            OvraDebug.Game.Error("Dialog is NULL!!!");
            return;
        }
        dialog = scene;
        // A routine that is still running is kept: it reads the dialog field at each step, so it
        // goes on with the new scene after its current wait.
        if (dialogCoroutine is not { IsOver: false }) dialogCoroutine = Run(DialogCoroutine());
    }

    /// <summary>The seconds of the opening scene, until the player may press Play.</summary>
    public float GetDialogTime() => dialogTime == 0 ? UsualTime : dialogTime;

    /// <summary>
    /// Relies on the order of DialogType: values up to START_ACCESSORYMASTER_PERSONAGE greet, those
    /// between it and PERSONAGE_PERSONAGE say farewell, and those above need no master. A new value
    /// in the wrong range gets the wrong scene.
    /// </summary>
    IDialog? SetMasterDialog(DialogType type)
    {
        if (type > DialogType.PERSONAGE_PERSONAGE) return new EndWithoutMaster(Doll, CabinetOf(type));
        if (type == DialogType.PERSONAGE_PERSONAGE || connectedMaster == null) return null;
        var talk = EmojiDialogueData.LoadAny(type <= DialogType.START_ACCESSORYMASTER_PERSONAGE ? Occasion.Greeting : Occasion.Farewell);
        return type switch
        {
            DialogType.START_BARBER_PERSONAGE => new StartBarberPersonageDialog(connectedMaster, Doll, talk),
            <= DialogType.START_ACCESSORYMASTER_PERSONAGE => new StartMasterPersonageDialog(connectedMaster, Doll, talk),
            _ => new EndMasterPersonageDialog(connectedMaster, Doll, talk),
        };
    }

    /// <summary>
    /// A type without an arm of its own falls back to the current location, or to NONE without a
    /// MainGameController.
    /// </summary>
    static CabinetType CabinetOf(DialogType type) => type switch
    {
        DialogType.END_GAME => CabinetType.GAME_ROOM,
        DialogType.END_HELTH_BAR => CabinetType.FRESH_BAR,
        DialogType.END_GYM => CabinetType.GYM,
        DialogType.END_SAUNA => CabinetType.SAUNA,
        DialogType.END_POOL => CabinetType.POOL,
        DialogType.END_SPA => CabinetType.SPA,
        DialogType.END_COLLECTIONS => GetCabinetAfterCollections(),
        _ => MainGameController.Instance?.currentLocation ?? CabinetType.NONE,
    };

    /// <summary>
    /// A scene without an arm throws, so a new floor needs its own entry here.
    /// </summary>
    public static CabinetType GetCabinetAfterCollections() => SceneLoader.GetCurrentScene() switch
    {
        Scenes.ReceptionFloor_1 => CabinetType.RECEPTION_FLOOR_I,
        Scenes.ReceptionFloor_2 => CabinetType.FRESH_BAR,
        Scenes.ReceptionFloor_3 => CabinetType.POOL,
        Scenes.ReceptionFloor_4 => CabinetType.PERFUME_CREATION,
        Scenes.ReceptionFloor_Roof => CabinetType.CARBONATED_DRINKS,
        var other => throw new ArgumentOutOfRangeException(null, $"Cabinet after collections for scene {other} is not found"),
    };

    /// <summary>
    /// Each StartFinalDialog call plays one step and returns its seconds: a step of 1.5 waits 1.7.
    /// IsAllPhrasesSad is asked before each step, so a finished scene ends without a wait.
    /// </summary>
    IEnumerator DialogCoroutine()
    {
        while (!dialog!.IsAllPhrasesSad()) yield return Wait.Seconds(dialog.StartFinalDialog() + PauseBetweenSteps);
        dialogCoroutine = null;
        Disconnect();
        connectedMaster = null;
    }

    /// <summary>
    /// Returns the former partner, or null if there was none, so that BreakDialog can still tell it
    /// after the link is gone.
    /// </summary>
    PersonageController? Disconnect()
    {
        var partner = connectedPersonage;
        if (partner != null) partner.dialogBreak -= Doll.BreakDialog;
        connectedPersonage = null;
        return partner;
    }

    /// <summary>Ends the conversation, and everybody in it goes their way again.</summary>
    public void BreakDialog()
    {
        dialogCoroutine?.Stop();
        dialogCoroutine = null;
        connectedMaster?.OnBreakDialog();
        connectedMaster = null;
        // The handler is removed before the partner is told, so a dialogBreak raised in answer
        // doesn't lead back here.
        Disconnect()?.OnBreakingDialog();
    }
}
