/*
 * Gives the swirl its syrup and topping. It needs a cone chosen earlier, which machine.Cone still
 * refers to after the move to the table.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class ChoseSyrupMission(SelectableItemsPanel syrups, CreamMachine machine, DefaultCameraService camera) : ChoiceMission(syrups)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.chose_syrup;

    protected override Task Prepare() => camera.Show(CreamyRecipe.CreamyShow);

    protected override void Put(int id)
    {
        machine.Cone!.SetCream(id);
        AudioController.PlaySound("creamy-syrup");
    }
}
