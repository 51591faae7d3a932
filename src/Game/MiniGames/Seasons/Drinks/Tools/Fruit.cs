namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>Half an orange, which falls into the blender while the next one is taken.</summary>
sealed class Fruit(KitchenBlender blender, Vector2 place) : Element
{
    /// <summary>The blender is narrower than a mug with its handle, and the plate stands close to it.</summary>
    protected override float VesselHalf => 2.4f;

    protected override async Task DoAction()
    {
        var jug = blender.Jug;
        CompleteElement();
        Node.GetBelow<Sprite>()!.Enabled = false; // the piece that falls takes its place
        await blender.Add(WinterDrinksScene.Art["orange-half"], 0.9f, place,
            (jug.FromWorld(Node.WorldPosition), Node.WorldScale.X / jug.WorldScale.X));
        Node.Active = false;
    }
}
