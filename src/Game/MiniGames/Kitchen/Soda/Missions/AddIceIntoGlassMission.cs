namespace Game.MiniGames.Kitchen.Soda.Missions;

sealed class AddIceIntoGlassMission(CarbonatedDrinksItemsController items, CarbonatedDrinksCameraService camera) : GuidedMission
{
    protected override Enum AnalyticsStep => CarbonatedDrinksAnalyticsStep.add_ice_into_glass;

    protected override async Task Play()
    {
        var (bucket, glass) = (items.IceBucket, items.Glass);
        camera.IceCubesDropCameraAnimate().Forget();
        await Add(bucket.Ingredient, glass.IceBucketDragZone, () => bucket.DropCubesIntoGlass(glass), CarbonatedDrinkRecipeStage.AddIce);
    }
}
