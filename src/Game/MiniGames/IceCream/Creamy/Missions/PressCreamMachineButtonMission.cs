/*
 * Lets the button pulse until the machine is tapped, closes the hopper and mixes what is inside.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class PressCreamMachineButtonMission(CreamMachine machine, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.press_cream_machine_button;

    protected override async Task Play()
    {
        await Camera.ReturnToDefaultParams();
        machine.EnableShine(machine.Button);
        await Tap(machine.EventsObserver, hint: machine.Button);
        AudioController.PlaySound("creamy-button");
        machine.AnimateButtonPressed();
        // Without pouring, the content turns to the plain cream colour and the cone stays empty.
        await machine.AnimateMachineWork(pour: false);
    }
}
