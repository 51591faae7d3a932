/*
 * Brings the tray and the honey jar in, waits for the jar to be dragged to the tray, and lets the
 * honey run onto it under a closer camera.
 */
namespace Game.MiniGames.IceCream.Sorbet.Missions;

sealed class AddHoneyMission(SorbetHoney honey, SorbetTray tray, DefaultCameraService camera) : RecipeMission(camera)
{
    static readonly Vector2 trayInteract = StageArt.At(830, 945), jarShow = StageArt.At(1300, 945);

    protected override Enum AnalyticsStep => SorbetAnalyticsStep.add_honey;

    protected override async Task Play()
    {
        ShowStep(SorbetRecipeItem.Honey);
        await Task.WhenAll(tray.MoveTo(trayInteract), Camera.Show(SorbetRecipe.ItemsInteract), honey.Show(jarShow));
        await Drag(honey.Node.Require<DragToZone>(), tray.HoneyDragZone, SorbetRecipeItem.Honey, SorbetHoney.Grip);
        await Task.WhenAll(Camera.Show(SorbetRecipe.HoneyAdd), honey.AnimateAddHoney(tray));
        // The three are awaited together, so the mission lasts until the honey's spawns are done,
        // even if the jar has gone.
        await Task.WhenAll(Camera.Show(SorbetRecipe.ItemsInteract), honey.Hide(), honey.AwaitUntilAllSpawnsDone());
    }
}
