using Game.Kit.Missions;
using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>The child chooses a form, and the bowl fills it.</summary>
class CosmeticCreationState(CosmeticsStage stage, CosmeticsType type, CosmeticAnalyticsStep step) : GuidedMission
{
    protected const float FillTime = 1;
    const float BowlTime = 1;

    protected override Enum AnalyticsStep => step;

    protected CosmeticsStage Stage => stage;

    protected override async Task Play()
    {
        await FillForm();
        await Task.WhenAll(stage.Bowl.AnimateInteractionStop(BowlTime), stage.Camera.ShowMade());
    }

    protected async Task<CosmeticStuff> FillForm()
    {
        UI!.ShowRecipePanel(false);
        await Task.WhenAll(stage.Bowl.MoveToFinalPoint(BowlTime), stage.Camera.ReturnToDefaultParams());
        var made = await stage.Cosmetics.ShowCosmetics(type);
        await Choose(stage.Forms[type], made.SetForm);
        await Task.WhenAll(stage.Camera.FinalPourCameraAnimate(),
            stage.Bowl.AnimateInteraction(made, () => made.Fill(stage.Bowl.MixtureColor, stage.Bowl.GlitterTexture, FillTime)));
        return made;
    }
}

/// <summary>The palette's other pans are filled too. Then the child paints in them with its finger, in as many colours as it likes.</summary>
sealed class EyeShadowCreationState(CosmeticsStage stage) : CosmeticCreationState(stage, CosmeticsType.EyeShadow, CosmeticAnalyticsStep.eye_shadow_creation)
{
    static readonly Vector2 hintAdjust = new(0, 0.5f);

    protected override async Task Play()
    {
        var palette = (EyeShadowCosmetics)await FillForm();
        palette.FillAllColors();
        await Task.WhenAll(Stage.Bowl.AnimateInteractionStop(FillTime), Stage.Camera.ShadowDrawCameraAnimate());
        Stage.Bowl.Hide();
        palette.Drawing.Enable(true);
        await Stage.DrawColors.Choose(shade =>
        {
            palette.SetCellsDrawTexture(shade);
            Hints.StartTapNHoldHint(Chance.Pick(palette.CellCards.ToArray()).Node.WorldPosition + hintAdjust);
        });
        Hints.CancelHint();
        palette.Drawing.Enable(false);
        await Stage.Camera.ReturnToDefaultParams();
    }
}

/// <summary>What was made is shown, alone and large.</summary>
sealed class FinishState(CosmeticsType type, CosmeticsStage stage) : GuidedMission
{
    const int PictureSize = 900;

    protected override async Task Play()
    {
        var made = stage.Cosmetics[type];
        await stage.Camera.ShowMade();
        var camera = Node.Add("ScreenShotCamera");
        camera.Active = false;
        var picture = await made.Photograph(camera.Add(new Camera()), PictureSize);
        await stage.UI.ShowFinalCosmeticPreviewPanel(picture);
        made.Node.Add("Sparkles", new(0, 2)).Add(new Particles(Effects.Sparkles with { Area = new(4, 4.6f) }, Depth.Effects));
    }
}
