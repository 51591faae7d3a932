using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>
/// The camera's framings. Each gives the area that must be visible on every screen: left, top, right and bottom in pixels of the stage.
/// </summary>
sealed class CarbonatedDrinksCameraService(ActionCamera camera)
    : DefaultCameraService(camera, OnStage(500, 0, 1420, 760), OnStage(0, 0, 1920, 1080))
{
    static readonly ActionCameraPreset
        machine = OnStage(420, 60, 1392, 1010),
        machineButtons = OnStage(420, 195, 1392, 1025),
        workingMachine = OnStage(420, 195, 1392, 1025) with { Duration = 0.6f },
        iceCubes = OnStage(510, 195, 1600, 1025),
        glassElements = OnStage(660, 310, 1510, 1030),
        glassOnTable = OnStage(560, 300, 1360, 1020) with { Duration = 2 },
        finalPreview = OnStage(610, 405, 1310, 945);

    public Task<bool> FocusOnMachineCameraAnimate() => Show(machine);
    public Task<bool> FocusOnMachineButtonsAnimate() => Show(machineButtons);
    public Task<bool> FocusOnWorkingMachineCameraAnimate() => Show(workingMachine);
    public Task<bool> IceCubesDropCameraAnimate() => Show(iceCubes);
    public Task<bool> FocusOnGlassElementsCameraAnimate() => Show(glassElements);
    public Task<bool> FocusOnGlassOnTableCameraAnimate() => Show(glassOnTable);
    public Task<bool> MoveToFinalPreviewCameraAnimate() => Show(finalPreview);
}
