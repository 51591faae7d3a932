/*
 * Brings the camera back to its default framing for the taste choice, then hands the chosen id to
 * the bowl.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class ChoseIceCreamTasteMission(SelectableItemsPanel tastes, IceCreamBowl bowl, DefaultCameraService camera) : ChoiceMission(tastes)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.chose_taste;

    protected override Task Prepare() => camera.ReturnToDefaultParams();

    protected override void Put(int id) => bowl.SetTaste(id);
}
