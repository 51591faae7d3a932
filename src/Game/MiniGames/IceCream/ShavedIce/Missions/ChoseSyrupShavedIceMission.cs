/*
 * Uses the same framing as the cup choice, and gives the chosen number to the cup, which swaps the
 * picture of its ice.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class ChoseSyrupShavedIceMission(SelectableItemsPanel syrups, ShavedIceCup cup, DefaultCameraService camera) : ChoiceMission(syrups)
{
    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.chose_syrup;

    protected override Task Prepare() => camera.Show(ShavedIceRecipe.ChoseCup);

    protected override void Put(int id)
    {
        cup.SetSyrup(id);
        AudioController.PlaySound("shaved-ice-syrup");
    }
}
