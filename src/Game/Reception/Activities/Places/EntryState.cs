/*
 * Receives a doll at a cabinet's place. Play first settles the doll itself, with reward, timers,
 * wish, pose and sounds, and then Begin uses the floor's controllers to turn the view, start the
 * talk with the master and bring up the button for the game. The place supplies camera focus,
 * animation and cabinet, the kind supplies posture, sound and delay.
 */
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Activities.Places;

/// <summary>A doll comes to a master: it is paid at once if it had wished for that, they talk, and Play appears.</summary>
public sealed class EntryState(PersonageController doll, PlaceKind kind) : ITakerState
{
    public void Play(ActivityTaker place)
    {
        ExclamationPlayer.PlayActivitySuccessSound(doll.VoiceSpeed);
        doll.KillAllMovements();
        doll.EnableMainCollider(false);
        // Added on every Play; the wish isn't asked about here.
        doll.AddResources(PersonageController.WishReward);
        doll.BreakLifeTimer();
        doll.WishesController.StartRestartWish(false);
        doll.WishesController.HideWishCloud();
        doll.ShowShine(false);
        doll.BreakCurrentActivity();
        if (kind.Posture == Posture.Stands) doll.ActivityComponent.GoStand();
        else doll.ActivityComponent.GoSit(kind.Posture == Posture.SitsDeep);
        if (place.Animation is { } animation) doll.AnimationController.SetPropsAnimation(animation);
        // Kinds on which the doll stands have an empty sound by default, so there only the podium
        // sound is heard.
        foreach (var sound in (string[])[kind.Sound, "sfx_doll_on_podium"])
            if (sound != "") AudioController.PlayUnlessPlaying(sound);
        // Without a floor the doll is still posed and rewarded, but there is no talk and no
        // button.
        if (ScriptsController.Instance is { } floor) Begin(floor, place);
    }

    void Begin(ScriptsController floor, ActivityTaker place)
    {
        floor.dollListController?.Panel.Hide(); // the row of dolls would hold the view down
        if (place.CameraFocus is { } focus)
        {
            floor.cameraFollow.Stop();
            floor.cameraMoving.Stop();
            floor.cameraFollow.StartMove(focus.Place.X, focus.Place.Y, useTween: true, useClamp: false);
            floor.cameraFollow.SetSize(focus.Size);
        }
        else floor.cameraFollow.GoTo(place.Node); // at the screen's edge, Play would cover the doll's face
        doll.CommunicationController.ConnectMaster(floor.floorController.GetMaster(place.CabinetType));
        if (Greeting(place.CabinetType) is { } greeting) doll.CommunicationController.StartDialogWithMaster(greeting);
        // Comes after the dialog has been started, because a kind without PlayDelay waits for the
        // dialog's time. MASSAGE_CHAIR sets 5 and so waits 5 seconds however long the talk is.
        floor.playButtonActivatorController?.ShowButton(place.CabinetType, doll.SkinsController,
            kind.PlayDelay ?? doll.CommunicationController.GetDialogTime());
    }

    /// <summary>
    /// Null means that no talk is started; the button is shown all the same.
    /// </summary>
    static DialogType? Greeting(CabinetType cabinet) => cabinet switch
    {
        CabinetType.BARBER => DialogType.START_BARBER_PERSONAGE,
        CabinetType.NAILS => DialogType.START_NAILMASTER_PERSONAGE,
        CabinetType.MAKE_UP => DialogType.START_MAKEUPMASTER_PERSONAGE,
        CabinetType.FITTING => DialogType.START_FITTINGMASTER_PERSONAGE,
        CabinetType.CREATE_CLOTH => DialogType.START_CREATECLOTHMASTER_PERSONAGE,
        CabinetType.CREATE_ACCESSORY => DialogType.START_ACCESSORYMASTER_PERSONAGE,
        _ => null,
    };

    public void StopPlay() { }
}
