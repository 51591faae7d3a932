/*
 * Shows the decor choice under the ChoseDecor framing and passes the chosen id to the cone on the
 * counter, which must already hold one.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class AddDecorMission(SelectableItemsPanel decors, IceCreamCounter counter, DefaultCameraService camera) : ChoiceMission(decors)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.add_decor;

    protected override Task Prepare() => camera.Show(ClassicRecipe.ChoseDecor);

    protected override void Put(int id)
    {
        counter.Cone.SetDecorData(id);
        AudioController.PlaySound("classic-decor");
    }
}
