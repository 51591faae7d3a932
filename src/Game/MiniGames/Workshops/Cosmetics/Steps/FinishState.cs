/*
 * Ends the recipe: moves the camera to the finished thing, photographs it with a second camera,
 * and shows the picture in the preview panel.
 */
namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Shows the finished thing, alone and large.</summary>
sealed class FinishState(CosmeticsType type, CosmeticsStage stage) : GuidedMission
{
    const int PictureSize = 900;

    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        var made = stage.Cosmetics[type];
        await stage.Camera.ShowMade();
        var camera = Node.Add("ScreenShotCamera");
        camera.Active = false;
        var picture = await made.Photograph(camera.Add(new Camera()), PictureSize);
        await stage.UI.ShowFinalCosmeticPreviewPanel(picture, type);
        // The sparkles come after the photograph has been awaited, so they aren't in the picture.
        made.Node.Add("Sparkles", new(0, 2)).Add(new Particles(Effects.Sparkles with { Area = new(4, 4.6f) }, CosmeticsDepth.Effects));
    }
}
