namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class AddWaterIntoGlassMission(CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.add_water_into_glass;

    protected override async Task Play()
    {
        var machine = items.WaterPourMachine;
        await camera.FocusOnMachineButtonsAnimate();
        machine.EnableWaterButton();
        await Tap(machine.WaterButtonEvents, CarbonatedDrinkRecipeStage.PourWater);
        await Task.WhenAll(camera.FocusOnWorkingMachineCameraAnimate(), machine.AnimateWaterPour(items.Glass.Drink),
            items.Glass.AnimatePouringWater());
        await camera.FocusOnMachineCameraAnimate();
    }

    public override Task Skip() => items.Glass.AnimatePouringWater();
}
