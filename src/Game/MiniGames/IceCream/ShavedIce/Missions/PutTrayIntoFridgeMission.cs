/*
 * Passes the tray to Freeze, together with the callback that turns its water to ice; Skip calls
 * that directly. Freezing should happen once per tray, since each call raises the cubes by another
 * 0.1.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class PutTrayIntoFridgeMission(ShavedIceTray tray, Fridge fridge, DefaultCameraService camera) : RecipeMission(camera)
{
    const float InsideFridgeScale = 0.57f;

    static readonly Vector2 nearFridge = StageArt.At(820, 940);

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.put_tray_in_fridge;

    protected override Task Play() =>
        Freeze(tray.Node, fridge, nearFridge, InsideFridgeScale, tray.SetAllWaterCubesFrozen, "shaved-ice-tray");

    public override Task Skip()
    {
        tray.SetAllWaterCubesFrozen();
        return Task.CompletedTask;
    }
}
