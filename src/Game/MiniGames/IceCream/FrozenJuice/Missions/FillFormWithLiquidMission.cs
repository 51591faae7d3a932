/*
 * Lets the child carry the jug to the mould and tip it there, through the same Add as water and
 * sugar.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class FillFormWithLiquidMission(FrozenJuiceBlender blender, FrozenJuiceForms forms, DefaultCameraService camera)
    : RecipeMission(camera)
{
    const float JuicePourAngle = 66;

    static readonly Vector2 nearToPour = StageArt.At(1350, 740);

    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.fill_form_with_liquid;

    /// <summary>
    /// The step is null, as the panel has icons just for water and sugar. Afterwards the camera
    /// goes to Usual, not back to FormShow.
    /// </summary>
    protected override Task Play() => Add(blender.Blender.MakeIngredient(nearToPour, JuicePourAngle, new(0.1f, 0.4f)),
        forms.Form.BlenderDragZone, () => forms.Form.AnimateJuiceFill(blender.Blender.Spout), null,
        FrozenJuiceRecipe.FormShow, FrozenJuiceRecipe.FormFill, FrozenJuiceRecipe.Usual);
}
