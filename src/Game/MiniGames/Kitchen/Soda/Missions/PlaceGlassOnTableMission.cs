namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class PlaceGlassOnTableMission(CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    public override bool IsLastLook => true;

    protected override Task Play()
    {
        items.Raccoon.GoToDrink();
        return Task.WhenAll(camera.FocusOnGlassOnTableCameraAnimate(), items.MoveGlassToCenterPosition(), items.HideWaterMachine());
    }

    public override Task Skip() => Play();
}
