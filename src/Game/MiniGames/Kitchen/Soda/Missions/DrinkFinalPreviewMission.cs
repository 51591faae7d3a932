namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class DrinkFinalPreviewMission(CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    public override bool IsLastLook => true;

    protected override async Task Play()
    {
        items.Glass.Sparkle();
        items.Raccoon.Rejoice();
        await camera.MoveToFinalPreviewCameraAnimate();
        await Delay.Seconds(1.2f);
    }
}
