using Game.MiniGames.Workshops.Cosmetics.Made;

namespace Game.MiniGames.Workshops.Cosmetics.Steps;

/// <summary>
/// The palette's other pans are filled too. Then the child paints in them with its finger, in as many colours as it likes.
/// </summary>
sealed class EyeShadowCreationState(CosmeticsStage stage)
    : CosmeticCreationState(stage, CosmeticsType.EyeShadow, CosmeticAnalyticsStep.eye_shadow_creation)
{
    /// <summary>After so many strokes the hand shows the button that ends it.</summary>
    const int StrokesToEnd = 4;

    static readonly Vector2 hintAdjust = new(0, 0.5f);

    int strokes;

    protected override async Task Play()
    {
        var palette = (EyeShadowCosmetics)await FillForm();
        palette.FillAllColors();
        await Task.WhenAll(Stage.Bowl.AnimateInteractionStop(FillTime), Stage.Camera.ShadowDrawCameraAnimate());
        Stage.Bowl.Hide();
        palette.Drawing.Enable(true);
        palette.Drawing.OnEndedMix += () =>
        {
            if (++strokes >= StrokesToEnd) Hints.StartTapHint(Stage.DrawColors.Apply!.Node);
        };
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
