/*
 * Play listens to the tray and the blender until all cubes have been sent. Touch takes a cube into
 * held, OnUpdate makes it follow the finger, Send passes it to the blender, and Arrive counts it
 * off when its flight ends. The count in underway is what keeps Play waiting for cubes that are no
 * longer in the tray.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

/// <summary>
/// Each touch of the tray or the blender takes a cube, which stays under the finger and flies into the blender when it is let go: a tap
/// sends one, too.
/// </summary>
sealed class PutIceIntoBlenderMission(ShavedIceTray tray, ShavedIceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    const float WaitForAllIceCubesDrop = 1, FollowSeconds = 0.05f;

    static readonly Vector2 trayPlace = StageArt.At(580, 930), blenderPlace = StageArt.At(1060, 575);

    /// <summary>
    /// The one cube under the finger, or null. Touch sets it only when it is null, so a second
    /// finger can't take another cube.
    /// </summary>
    ShavedIceWaterCube? held;

    /// <summary>The number of cubes that have left the tray and aren't in the blender yet.</summary>
    int underway;

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.drop_ice_into_blender;

    protected override async Task Play()
    {
        await Task.WhenAll(tray.MoveTo(trayPlace), blender.Node.MoveTo(blenderPlace, 1).With(Ease.InOutSine).AsTask(),
            Camera.Show(ShavedIceRecipe.DropIceCubesIntoBlender));
        tray.Node.Require<Collider>().Enabled = true;
        tray.Events.OnPointerEvent += Touch;
        blender.Blender.Button.OnPointerEvent += Touch;
        blender.OnCubeAddingCompleted += Arrive;
        Hints.StartTapHint(tray.NextCube.Node);
        // An empty tray isn't enough: when the last cube is taken, HasAnyIceCubes is already
        // false, but underway stays above 0 until that cube has flown into the jug.
        await Delay.Until(() => !tray.HasAnyIceCubes && underway == 0);
        Hints.CancelHint();
        tray.Events.OnPointerEvent -= Touch;
        blender.Blender.Button.OnPointerEvent -= Touch;
        blender.OnCubeAddingCompleted -= Arrive;
        await tray.Hide();
        // A cube counts as arrived when it begins to fall, so the last one gets a second to settle
        // before HoldCubes switches the physics off.
        await Delay.Seconds(WaitForAllIceCubesDrop);
        blender.HoldCubes();
    }

    public override Task Skip()
    {
        tray.Node.Active = false;
        return Task.CompletedTask;
    }

    void Touch(PointerEventKind kind, PointerEvent e)
    {
        if (kind == PointerEventKind.Down && held == null && tray.HasAnyIceCubes)
        {
            underway++;
            held = tray.GetNextCube(Interface.PlaceFor(tray.Node, e.Position));
            blender.Hold(held);
            if (tray.HasAnyIceCubes) Hints.StartTapHint(tray.NextCube.Node);
            else Hints.CancelHint();
        }
        else if (kind == PointerEventKind.Up) Send();
    }

    protected override void OnUpdate()
    {
        if (held == null) return;
        // Also lets the cube go when the pointer is up but no Up event has come through Touch.
        if (!Pointer.IsDown) Send();
        else held.Node.WorldPosition = Vector2.Lerp(Interface.PlaceFor(held.Node, Pointer.Position), held.Node.WorldPosition,
            MathF.Exp(-Time.Delta / FollowSeconds));
    }

    void Send()
    {
        if (held is not { } cube) return;
        // Cleared before the cube is sent, so that a release noticed by both Touch and OnUpdate
        // sends it once.
        held = null;
        blender.AddIceCube(cube);
    }

    void Arrive() => underway--;
}
