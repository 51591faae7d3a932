using Game.Kit.Panels;
using Game.Kit.Recipes;

namespace Game.MiniGames.IceCream.Sorbet.Missions;

/// <summary>While pieces still come, another choice waits; the last one wins.</summary>
sealed class ChoseFruitsMission(SelectableItemsPanel fruits, SorbetTray tray, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => SorbetAnalyticsStep.choose_fruits;

    protected override async Task Play()
    {
        await Camera.ReturnToDefaultParams();
        await Choose(fruits, tray.CreateSorbetIngredients);
    }

    public override Task Skip() => tray.CreateSorbetIngredients(0);
}
