/*
 * Runs the mashing step, in which the masher's progress shrinks the tray's pieces while its sorbet
 * grows.
 */
namespace Game.MiniGames.IceCream.Sorbet.Missions;

sealed class MashingIngredientsMission(SorbetPusher pusher, SorbetTray tray, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => SorbetAnalyticsStep.mash_ingredients;

    protected override async Task Play()
    {
        ShowStep(SorbetRecipeItem.Pusher);
        await Task.WhenAll(Camera.Show(SorbetRecipe.Mash), pusher.Show());
        // Must come before the fill: UpdateMixPushPercent interpolates from the heights and sizes
        // stored here, and changes no piece without them.
        tray.MapOriginalScalesOfIngredients();
        await Fill(pusher, SorbetRecipeItem.Pusher, tray.UpdateMixPushPercent);
        tray.Cleanup();
        await pusher.Hide();
    }

    public override Task Skip()
    {
        tray.UpdateMixPushPercent(1);
        tray.Cleanup();
        return Task.CompletedTask;
    }
}
