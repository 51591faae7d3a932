namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class AddCarbonIntoGlassMission(CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.add_carbon_into_glass;

    protected override async Task Play()
    {
        var machine = items.WaterPourMachine;
        await Task.WhenAll(camera.FocusOnMachineButtonsAnimate(), items.MoveGlassToCarbonatedPosition());
        machine.EnableCarbonateButton();
        await Tap(machine.CarbonateButtonsEvents, CarbonatedDrinkRecipeStage.AddCarbon);
        await Task.WhenAll(camera.FocusOnWorkingMachineCameraAnimate(), machine.AnimateCarbonateAdd(items.Glass.Drink),
            items.Glass.AnimateCarbonAdd());
        await camera.FocusOnMachineCameraAnimate();
    }

    public override Task Skip() => Task.WhenAll(items.MoveGlassToCarbonatedPosition(), items.Glass.AnimateCarbonAdd());
}
