namespace Game.MiniGames.IceCream.ShavedIce.Missions;

/// <summary>Sends one cube into the blender with each tap on the tray.</summary>
sealed class PutIceIntoBlenderMission(ShavedIceTray tray, ShavedIceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    const float WaitForAllIceCubesDrop = 1;

    static readonly Vector2 trayPlace = StageArt.At(580, 930), blenderPlace = StageArt.At(1060, 575);

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.drop_ice_into_blender;

    protected override async Task Play()
    {
        await Task.WhenAll(tray.MoveTo(trayPlace), blender.Node.MoveTo(blenderPlace, 1).With(Ease.InOutSine).AsTask(),
            Camera.Show(ShavedIceRecipe.DropIceCubesIntoBlender));
        tray.Node.Require<Collider>().Enabled = true;
        var isEmpty = false;
        void Look() => isEmpty |= !tray.HasAnyIceCubes;
        tray.Events.OnPointerEvent += SendCube;
        blender.OnCubeAddingCompleted += Look;
        Hints.StartTapHint(tray.Cells);
        await Delay.Until(() => isEmpty);
        Hints.CancelHint();
        tray.Events.OnPointerEvent -= SendCube;
        blender.OnCubeAddingCompleted -= Look;
        await tray.Hide();
        await Delay.Seconds(WaitForAllIceCubesDrop);
        blender.HoldCubes();
    }

    public override Task Skip()
    {
        tray.Node.Active = false;
        return Task.CompletedTask;
    }

    void SendCube(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.Click && tray.HasAnyIceCubes) blender.AddIceCube(tray.GetNextCube());
    }
}
