/*
 * Waits for a tap on the blender, blends its contents into the colour blender.Juice, and then
 * gives the camera back.
 */
namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

sealed class BlendIngredientsMission(FrozenJuiceBlender blender, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.blend_ingredients;

    protected override async Task Play()
    {
        await Blend(blender.Blender, blender.Juice, FrozenJuiceRecipe.BlenderFocus, FrozenJuiceRecipe.BlenderMix,
            begins: blender.ThrowBits);
        await Camera.ReturnToDefaultParams();
    }

    public override async Task Skip()
    {
        // Skipping needs no tap, but keeps the order of Play: the lid goes on before the blender
        // works.
        await blender.Blender.PutLidOn();
        await blender.Blender.Blend(blender.Juice);
    }
}
