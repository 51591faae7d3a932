/*
 * Takes the bowl to the fridge through the inherited Freeze, which receives the nearby spot, the
 * scale for inside and bowl.Freeze as a callback. The camera returns only afterwards.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

sealed class FreezeMixInFridgeMission(IceCreamBowl bowl, Fridge fridge, DefaultCameraService camera) : RecipeMission(camera)
{
    const float InsideFridgeScale = 0.66f;

    static readonly Vector2 nearFridge = StageArt.At(900, 950);

    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.freeze_in_fridge;

    protected override async Task Play()
    {
        await Freeze(bowl.Node, fridge, nearFridge, InsideFridgeScale, bowl.Freeze);
        await Camera.ReturnToDefaultParams();
    }

    /// <summary>
    /// Calls the callback alone, so the bowl neither moves nor shrinks.
    /// </summary>
    public override Task Skip()
    {
        bowl.Freeze();
        return Task.CompletedTask;
    }
}
