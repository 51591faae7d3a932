/*
 * Moves the bowl aside, slides the tray in and waits for the bowl to be dragged to the tray before
 * Pour runs the pouring by itself. Skip sets up the result directly: no bowl, the tray in its
 * place and water in the cells.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

/// <summary>Lets the child bring the bowl to the tray. The bowl then pours along the tray, while the water rises in every cell.</summary>
sealed class PourWaterIntoTrayMission(MixingBowl bowl, ShavedIceTray tray, DefaultCameraService camera) : RecipeMission(camera)
{
    const float PouringAngle = 34, PourSeconds = 2, Along = 1.5f, Above = 1.4f;

    static readonly Vector2 nearToForm = StageArt.At(1330, 945), trayShow = StageArt.At(650, 930);

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.pour_mix_into_tray;

    protected override async Task Play()
    {
        await Task.WhenAll(Camera.Show(ShavedIceRecipe.BowlNearTray), bowl.Node.MoveTo(nearToForm, 1).With(Ease.InOutSine).AsTask());
        await tray.MoveTo(trayShow);
        var item = DragToZone.AddTo(bowl.Node);
        item.DragNDrop.KeepsGrip = true;
        LiftShadowOf(bowl.Node);
        await Drag(item, tray.BowlDragZone, grip: new(0, 1.3f));
        // The camera move is started but not awaited, so it runs alongside the pouring; it is
        // awaited together with the bowl's exit.
        var move = Camera.Show(ShavedIceRecipe.PourWaterIntoTray);
        await Pour();
        await Task.WhenAll(move, bowl.Node.PopAway());
    }

    async Task Pour()
    {
        bowl.Node.Require<SortingGroup>().SortingOrder = IceCreamDepth.Carried;
        var lip = KitchenEffects.Art.Point("bowl-front", "spout");
        var spout = bowl.Node.Add("Spout", lip).Add(new Spout { Content = bowl.Liquid, Color = bowl.Liquid.Tint, Width = 0.3f });
        var tipped = lip.Turned(PouringAngle);
        // Subtracting the turned lip places the lip, not the bowl's node, 1.5 to the right of the
        // cells' middle and 1.4 above it. The later move by -3 carries it to 1.5 on the left.
        var place = tray.Cells + new Vector2(Along, Above) - tipped;
        await Task.WhenAll(bowl.Node.MoveTo(place, 1).With(Ease.InOutSine).AsTask(), bowl.Node.TurnTo(PouringAngle, 1).AsTask());
        spout.Open(tray.Node, 8, () => tray.Cells.Y);
        // Not awaited, because it runs beside the bowl's move: both take PourSeconds, which equals
        // the two seconds in which the cubes' water appears.
        bowl.Liquid.RiseTo(0, PourSeconds);
        await Task.WhenAll(tray.AnimateWaterInCellsAppear(),
            bowl.Node.MoveBy(new(-2 * Along, 0), PourSeconds).With(Ease.InOutSine).AsTask());
        spout.Close();
        await Delay.Seconds(0.5f);
        await bowl.Node.TurnTo(0, 1);
    }

    public override Task Skip()
    {
        bowl.Node.Active = false;
        tray.Node.WorldPosition = trayShow;
        return tray.AnimateWaterInCellsAppear();
    }
}
