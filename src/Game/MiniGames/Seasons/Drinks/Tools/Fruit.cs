namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>Half an orange, which falls into the blender.</summary>
sealed class Fruit(KitchenBlender blender, Vector2 place) : Element
{
    protected override async Task DoAction()
    {
        Node.GetBelow<Sprite>()!.FadeTo(0, 0.3f);
        await blender.Add(WinterDrinksScene.Art["orange-half"], 0.9f, place);
        Node.Active = false;
        CompleteElement();
    }
}
