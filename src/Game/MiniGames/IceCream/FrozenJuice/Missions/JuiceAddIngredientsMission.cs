using Game.Kit.Panels;
using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream.FrozenJuice.Missions;

/// <summary>While pieces still come, another choice waits; the last one wins.</summary>
sealed class JuiceAddIngredientsMission(SelectableItemsPanel tastes, FrozenJuiceBlender blender, DefaultCameraService camera)
    : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => FrozenJuiceAnalyticsStep.add_ingredients;

    protected override async Task Play()
    {
        await Camera.ReturnToDefaultParams();
        await Choose(tastes, blender.CreateJuiceIngredients);
    }

    public override Task Skip() => blender.CreateJuiceIngredients(0);
}
