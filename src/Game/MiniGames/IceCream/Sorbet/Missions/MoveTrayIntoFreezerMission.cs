/*
 * Hands the tray and the fridge to the inherited Freeze, and resets the camera only after that
 * task has ended.
 */
namespace Game.MiniGames.IceCream.Sorbet.Missions;

sealed class MoveTrayIntoFreezerMission(SorbetTray tray, Fridge fridge, DefaultCameraService camera) : RecipeMission(camera)
{
    const float InsideFridgeScale = 0.62f;

    static readonly Vector2 nearFridge = StageArt.At(800, 945);

    protected override Enum AnalyticsStep => SorbetAnalyticsStep.move_tray_to_fridge;

    protected override async Task Play()
    {
        await Freeze(tray.Node, fridge, nearFridge, InsideFridgeScale, sound: "sorbet-tray");
        await Camera.ReturnToDefaultParams();
    }
}
