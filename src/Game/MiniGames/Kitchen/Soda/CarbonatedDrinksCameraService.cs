using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>
/// The camera's framings. Each gives the area that must be visible on every screen: left, top, right and bottom in pixels of the stage.
/// The raccoon is whole in all of them, also beside panels and their green button.
/// </summary>
sealed class CarbonatedDrinksCameraService(ActionCamera camera)
    : DefaultCameraService(camera, OnStage(500, 0, 1420, 760),
        OnStage(495, 15, 1920, 1075) with { FollowToSideType = FollowToSideType.RightCenter })
{
    /// <summary>The finished drink with the raccoon beside it. Both stay in view when the win panel comes.</summary>
    public static readonly Box Finished = OnStage(545, 380, 1125, 960).Bounds;

    static readonly ActionCameraPreset
        machine = OnStage(300, 60, 1440, 1010),
        machineButtons = OnStage(300, 195, 1440, 1025),
        workingMachine = OnStage(300, 195, 1440, 1025) with { Duration = 0.6f },
        iceCubes = OnStage(440, 195, 1690, 1025),
        glassElements = OnStage(537, 310, 1647, 1030),
        glassOnTable = OnStage(540, 300, 1340, 1020) with { Duration = 2 },
        finalPreview = OnStage(505, 380, 1265, 960) with { FollowToSideType = FollowToSideType.LeftCenter };

    public Task<bool> FocusOnMachineCameraAnimate() => Show(machine);
    public Task<bool> FocusOnMachineButtonsAnimate() => Show(machineButtons);
    public Task<bool> FocusOnWorkingMachineCameraAnimate() => Show(workingMachine);
    public Task<bool> IceCubesDropCameraAnimate() => Show(iceCubes);
    public Task<bool> FocusOnGlassElementsCameraAnimate() => Show(glassElements);
    public Task<bool> FocusOnGlassOnTableCameraAnimate() => Show(glassOnTable);
    public Task<bool> MoveToFinalPreviewCameraAnimate() => Show(finalPreview);
}
