using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>Fills the palette's other pans, and lets the child paint in them with its finger, in any number of colours.</summary>
sealed class EyeShadowCreationState(CosmeticsStage stage)
    : CosmeticCreationState(stage, CosmeticsType.EyeShadow, CosmeticAnalyticsStep.eye_shadow_creation)
{
    /// <summary>The number of strokes after which the hand points at the button that ends the step.</summary>
    const int StrokesToEnd = 4;

    static readonly Vector2 hintAdjust = new(0, 0.5f);

    int strokes;

    protected override async Task Play()
    {
        var palette = (EyeShadowCosmetics)await FillForm();
        palette.FillAllColors();
        await Task.WhenAll(Stage.Bowl.AnimateInteractionStop(FillTime), Stage.Camera.ShadowDrawCameraAnimate());
        palette.Drawing.Enable(true);
        palette.Drawing.OnEndedMix += () =>
        {
            if (++strokes >= StrokesToEnd) Hints.StartTapHint(Stage.DrawColors.Apply!.Node);
        };
        Stage.DrawColors.OnDropped += finger => palette.FillPanAt(Camera.Main!.ToWorld(finger));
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
