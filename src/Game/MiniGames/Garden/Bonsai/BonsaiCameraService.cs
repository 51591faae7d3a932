/*
 * Keeps the framings of the bonsai game as presets, each made around a point with a given extent.
 * The two private ones go to the base service as its first and second preset, and the public ones
 * are there for the steps to choose from.
 */
namespace Game.MiniGames.Garden.Bonsai;

sealed class BonsaiCameraService(ActionCamera camera) : DefaultCameraService(camera, Preview, Usual)
{
    /// <summary>
    /// Static, because they are passed to the base constructor, where no instance member can be
    /// used yet.
    /// </summary>
    static readonly ActionCameraPreset
        Preview = ActionCameraPreset.Around(new(0, 2.8f), new(8, 6.8f)),
        Usual = ActionCameraPreset.Around(new(0, -0.2f), new(10.6f, 8.4f));

    /// <summary>
    /// BonsaiGrowing (1.4) and Final (1.8) set their own duration; the others take the preset's
    /// default.
    /// </summary>
    public static readonly ActionCameraPreset
        SoilFillUp = ActionCameraPreset.Around(new(0.2f, -0.6f), new(9, 7.2f)),
        SeedPutIn = ActionCameraPreset.Around(new(0, -1), new(7, 5.6f)),
        SeedGrowing = ActionCameraPreset.Around(new(0, -0.6f), new(7, 6)),
        InsecticideImpact = ActionCameraPreset.Around(new(0.7f, -0.8f), new(9, 6.4f)),
        WireUp = ActionCameraPreset.Around(new(0, -0.2f), new(7.4f, 6.6f)),
        Unwire = ActionCameraPreset.Around(new(0.3f, 0.3f), new(9, 7.4f)),
        BonsaiGrowing = ActionCameraPreset.Around(new(0, 0.2f), new(8.6f, 8.2f), duration: 1.4f),
        Bonsai = ActionCameraPreset.Around(new(0.4f, 0.5f), new(11, 9.8f)),
        PotChose = ActionCameraPreset.Around(new(0.78f, 0.1f), new(11.8f, 9.2f)),
        Final = ActionCameraPreset.Around(new(-0.36f, 0.1f), new(9, 9), duration: 1.8f);
}
