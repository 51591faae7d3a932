namespace Game.MiniGames.IceCream.Classic;

/// <summary>A ball of ice cream in its taste's colour, with its bits in it.</summary>
sealed class IceCreamBall : Component
{
    static readonly StageArt art = ClassicRecipe.Art;

    Sprite body = null!, bits = null!;

    /// <summary>Makes a ball out of a sprite that already shows its body.</summary>
    public static IceCreamBall Of(Sprite body)
    {
        var ball = new IceCreamBall { body = body, bits = art.Put(body.Node, "ball-bits-0", order: body.SortingOrder) };
        art.Put(body.Node, "ball-shine", order: body.SortingOrder);
        return body.Node.Add(ball);
    }

    public void SetTaste(int taste)
    {
        body.Tint = IceCreamTasteData.GetTasteWithId(taste);
        bits.Picture = Picture.Load(art[$"ball-bits-{taste}"]);
    }
}
