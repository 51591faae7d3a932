/*
 * Waits for a tap, pulls the lever, runs the machine until the cone is filled, and then parts the
 * two.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class CreamMachineLeverActivateMission(CreamMachine machine, DefaultCameraService camera, Vector2 table) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.cream_machine_lever_activate;

    protected override async Task Play()
    {
        machine.EnableShine(machine.Lever);
        await Tap(machine.EventsObserver, hint: machine.Lever);
        AudioController.PlaySound("creamy-lever");
        await machine.AnimateLeverActivate();
        await machine.AnimateMachineWork(pour: true);
        await machine.Cone!.AppearCream();
        // MoveToPreview starts first and takes the cone out of the machine's node at once, so
        // Leave cannot carry it off or hide it.
        await Task.WhenAll(machine.Cone.MoveToPreview(table), machine.Leave(), Camera.Show(CreamyRecipe.CreamyShow));
    }
}
