namespace Game.MiniGames.Seasons.EggPainting;

/// <summary>The Easter basket, which waits beside the table until the egg is painted.</summary>
sealed class EggBasket : Component
{
    static readonly Vector2 place = StageArt.At(960, 1022), aside = new(16, 0);

    public static EggBasket AddTo(Node root)
    {
        var node = root.Add("Basket", place + aside);
        EggPaintingScene.Art.Put(node, "basket-back", order: EggDepth.Back + 1);
        EggPaintingScene.Art.Put(node, "basket", order: EggDepth.Front + 1);
        return node.Add<EggBasket>();
    }

    /// <summary>The place of the egg's foot in the basket.</summary>
    public static Vector2 EggPlace => place + EggPaintingScene.Art.Point("basket-back", "egg");

    public void Show(float seconds) => Node.MoveLocalTo(place, seconds).With(Ease.OutCubic);
}
