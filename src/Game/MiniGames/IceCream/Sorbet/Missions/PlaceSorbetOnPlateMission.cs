/*
 * Brings the sorbet from the tray to the plate. Play awaits one stage after another, while the
 * sorbet's parent changes from tray to spatula to plate. Skip sets the sorbet's end state without
 * those stages.
 */
namespace Game.MiniGames.IceCream.Sorbet.Missions;

/// <summary>A tap on the tray brings the spatula, which lifts the sorbet out. The child then carries it to the plate.</summary>
sealed class PlaceSorbetOnPlateMission(SorbetTray tray, SorbetSpatula spatula, SorbetPlate plate, DefaultCameraService camera)
    : RecipeMission(camera)
{
    static readonly Vector2 trayTake = StageArt.At(910, 945), spatulaShow = StageArt.At(1270, 640), underSorbet = StageArt.At(910, 700);
    static readonly Vector2 plateShow = StageArt.At(610, 968), nearPlate = StageArt.At(1150, 760);

    protected override Enum AnalyticsStep => SorbetAnalyticsStep.place_sorbet_on_plate;

    protected override async Task Play()
    {
        await Task.WhenAll(tray.MoveTo(trayTake), Camera.Show(SorbetRecipe.ShowSpatula));
        // Tap listens to the tray's pointer events, which need an enabled collider.
        tray.Node.Require<Collider>().Enabled = true;
        await Tap(tray.Events, SorbetRecipeItem.Spatula);
        await spatula.Show(spatulaShow);
        await spatula.TakeSorbet(tray.Sorbet, underSorbet);
        // The sorbet is the spatula's child by now, so it stays visible when the tray is
        // deactivated.
        await tray.Hide();
        await Task.WhenAll(Camera.Show(SorbetRecipe.SorbetOnPlate), plate.MoveTo(plateShow), spatula.MoveTo(nearPlate));
        await Drag(spatula.DragToZone, plate.SpatulaDragZone, grip: SorbetSpatula.Grip);
        await spatula.DropOn(plate, tray.Sorbet);
    }

    public override Task Skip()
    {
        plate.Node.WorldPosition = plateShow;
        // Must come before the tray is deactivated, or the sorbet would vanish with it. The
        // position set next is local to the plate.
        tray.Sorbet.Node.SetParent(plate.Node);
        tray.Sorbet.Node.Position = SorbetPlate.Middle;
        tray.Sorbet.LeaveTray();
        tray.Node.Active = false;
        return Task.CompletedTask;
    }
}
