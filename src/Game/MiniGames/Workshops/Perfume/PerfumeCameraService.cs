using static Common.Kit.Cameras.ActionCameraPreset;

namespace Game.MiniGames.Workshops.Perfume;

/// <summary>The framings, each of an area that every screen shows, in pixels of the stage. It opens on the customer's face.</summary>
sealed class PerfumeCameraService(ActionCamera camera)
    : DefaultCameraService(camera, OnStage(330, 200, 930, 690), OnStage(250, 216, 1650, 1080))
{
    public static readonly ActionCameraPreset
        FlowerSelectPreview = OnStage(240, 150, 1640, 1050),
        BowlMixingPreview = OnStage(535, 270, 1535, 1010),
        DropPiecesIntoFlaskPreview = OnStage(360, 90, 1530, 1010),
        BoilingMixingPreview = OnStage(455, 120, 1675, 1010),
        BottleFormChosePreview = OnStage(430, 200, 1330, 1010),
        BottleDecorPreview = OnStage(470, 230, 1320, 1045),
        FinalPreview = OnStage(380, 270, 1170, 1045);
}
