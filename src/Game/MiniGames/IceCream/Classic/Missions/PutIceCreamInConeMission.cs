/*
 * Fills the cone ball by ball: the counter takes a ball, the scoop is dragged to the next empty
 * place, and the ball is set down there.
 */
namespace Game.MiniGames.IceCream.Classic.Missions;

/// <summary>The scoop takes each ball by itself; the child carries it to the cone.</summary>
sealed class PutIceCreamInConeMission(IceCreamCounter counter, DefaultCameraService camera) : RecipeMission(camera)
{
    protected override Enum AnalyticsStep => IceCreamAnalyticsStep.put_ice_cream_into_cone;

    protected override async Task Play()
    {
        await Camera.Show(ClassicRecipe.PlaceIceCreamBalls);
        await counter.ShowScoop();
        // Null from the cone ends the loop, so a cone with no empty place goes straight on to
        // Clear.
        while (counter.Cone.PickNextEmptyPlaceForBall() is { } place)
        {
            await counter.TakeBall();
            await Drag(counter.Scoop.Node.Require<DragToZone>(), place);
            await counter.PlaceBall(place.Node.WorldPosition);
        }
        await counter.Clear();
    }
}
