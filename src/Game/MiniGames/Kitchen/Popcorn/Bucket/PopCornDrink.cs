/*
 * Puts up the picture of one drink and lets it drop into place at each Change; the tween is kept
 * so that a new drop or hiding can end the old one.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>A mug or a cup beside the bucket.</summary>
sealed class PopCornDrink(PopCornCustomItemData data) : PopCornCustomizeItem
{
    Tween? drop;

    public override PopCornCustomItemData Data => data;

    protected override void Build() => CookingPopCornScene.Art.Put(Node, data.Picture);

    public override void Change()
    {
        drop?.Kill();
        drop = Node.DoDrop(new(0, 2), 0.4f);
        Node.DoJelly();
    }

    protected override void OnDisable() => drop?.Kill();
}
