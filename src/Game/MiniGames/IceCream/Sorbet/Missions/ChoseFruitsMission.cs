namespace Game.MiniGames.IceCream.Sorbet.Missions;

/// <summary>Further choices wait while pieces still fall. The last one wins.</summary>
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
