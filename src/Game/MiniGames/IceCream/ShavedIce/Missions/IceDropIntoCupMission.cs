/*
 * Turns the blender's jug into something to drag to the cup, where the jug empties while the heap
 * of ice rises. The null means that no recipe item is named for this step.
 */
namespace Game.MiniGames.IceCream.ShavedIce.Missions;

sealed class IceDropIntoCupMission(ShavedIceBlender blender, ShavedIceCup cup, DefaultCameraService camera) : RecipeMission(camera)
{
    const float IceDropAngle = 74;

    static readonly Vector2 nearCup = StageArt.At(1290, 740);

    protected override Enum AnalyticsStep => ShavedIceAnalyticsStep.drop_ice_into_cup;

    protected override Task Play() => Add(blender.Blender.MakeIngredient(nearCup, IceDropAngle, new(0.2f, 0.6f)), cup.BlenderDragZone,
        () => Task.WhenAll(blender.Drop(), cup.AppearIce()), null, ShavedIceRecipe.BlenderDragNDrop, ShavedIceRecipe.DropIceIntoCup);

    public override Task Skip()
    {
        blender.Node.Active = false;
        return cup.AppearIce();
    }
}
