/*
 * Moves the camera and the bowl at the same time, and Prepare ends only when both have arrived.
 * The counter then puts up the chosen cone.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class ChoseConeMission(SelectableItemsPanel cones, IceCreamCounter counter, DefaultCameraService camera) : ChoiceMission(cones)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.chose_cone;

    protected override Task Prepare() => Task.WhenAll(camera.Show(ClassicRecipe.ConeSpawn), counter.MoveBowlToIceCreamTakePosition());

    protected override void Put(int id) => counter.PutCone(id);
}
