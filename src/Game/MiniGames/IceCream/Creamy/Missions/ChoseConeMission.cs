/*
 * Frames the cone's place in the machine, where PutCone destroys the previous cone before it adds
 * the chosen one.
 */
namespace Game.MiniGames.IceCream.Creamy.Missions;

sealed class ChoseConeMission(SelectableItemsPanel cones, CreamMachine machine, DefaultCameraService camera) : ChoiceMission(cones)
{
    protected override Enum AnalyticsStep => CreamyAnalyticsStep.chose_cone;

    protected override Task Prepare() => camera.Show(CreamyRecipe.CreamyInMachine);

    protected override void Put(int id) => machine.PutCone(id);
}
