/*
 * Brings the bowl and camera into place, shows the thing, lets the child pick its form and pours
 * the mixture in. FillForm returns with the bowl still at the thing, so that a derived step can go
 * on from there; Play sends it away at once.
 */
using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Lets the child choose a form, which the bowl then fills.</summary>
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
        // The bowl calls back to start the filling, and colour and glitter are read at that
        // moment.
        await Task.WhenAll(stage.Camera.FinalPourCameraAnimate(),
            stage.Bowl.AnimateInteraction(made, () => made.Fill(stage.Bowl.MixtureColor, stage.Bowl.GlitterTexture, FillTime)));
        return made;
    }
}
