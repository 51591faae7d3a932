/*
 * Places a fixed set of pieces for one ingredient type, either falling one after another or all at
 * once. StartAdd creates the pieces hidden, gives each its own delayed Fall, and books FinishAdd
 * for after the last landing. ShowAtOnce puts the same pieces straight into their final places.
 * Both go through Add, which also fills the list that the timing and the bobbing read.
 */
using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>Pieces that drop into the cup, or onto its rim, and stay there.</summary>
sealed class DropIngredientsFunctional(GeneralIngredientType type, CoffeeCup cup,
    CoffeeReceiptCupPreset coffee) : AddIngredientFunctionalBase(type)
{
    const float FallTime = 0.55f, Between = 0.16f;

    /// <summary>
    /// One piece: its distance to the side as a share of half the cup's width, its height as a share of the cup's room, its size and its
    /// turn.
    /// </summary>
    readonly record struct Piece(string Picture, float X, float Level, float Size, float Turn = 0, bool IsOnRim = false);

    /// <summary>
    /// The keys are the types that IngredientKit gives the Drop style; looking up another type
    /// throws. The order within a type is the order of falling.
    /// </summary>
    static readonly Dictionary<GeneralIngredientType, Piece[]> pieces = new()
    {
        [GeneralIngredientType.OrangeSlices] =
        [
            new("slice", -0.32f, 0.34f, 0.8f, -14), new("slice", 0.34f, 0.42f, 0.8f, 20), new("slice", -0.28f, 0.55f, 0.74f, 40),
        ],
        [GeneralIngredientType.Ice] =
        [
            new("cube", 0.34f, 0.6f, 0.8f, 16), new("cube", -0.3f, 0.7f, 0.84f, -12), new("cube", 0.3f, 0.8f, 0.84f, 8),
            new("cube", -0.26f, 0.88f, 0.74f, 22),
        ],
        [GeneralIngredientType.Candies] =
        [
            new("candy-0", -0.58f, 0.14f, 0.86f), new("candy-1", 0.05f, 0.12f, 0.86f, 12), new("candy-2", 0.6f, 0.15f, 0.86f, -8),
            new("candy-1", -0.3f, 0.32f, 0.7f, -20), new("candy-0", 0.36f, 0.34f, 0.7f, 30),
        ],
        [GeneralIngredientType.TopOrangeSlice] = [new("rim-slice", 0.92f, 1, 1, 14, IsOnRim: true)],
        [GeneralIngredientType.SakuraFlower] = [new("flower", -0.92f, 0.96f, 0.82f, 12, IsOnRim: true)],
    };

    readonly List<Node> items = [];

    public override void StartAdd()
    {
        foreach (var (number, piece) in pieces[IngredientType].Index())
        {
            var item = Add(piece);
            // Hidden until Fall shows it, so that a piece still waiting doesn't hang in the cup.
            item.Active = false;
            var wait = number * Between;
            new Sequence().Pause(wait).Call(() => Fall(item, piece));
        }
        // Four ice cubes give 4 * 0.16 + 0.55 + 0.5 = 1.69 seconds; the last one starts at 0.48
        // and lands at 1.03.
        cup.Node.Invoke(FinishAdd, items.Count * Between + FallTime + 0.5f);
    }

    void Fall(Node item, Piece piece)
    {
        item.Active = true;
        new Drop { HeightAdd = new(0, 2.4f), Duration = FallTime, Ease = Ease.InSine }.Apply(item).OnDone(() =>
        {
            item.PunchRotation(12, 0.5f, vibrato: 4);
            // The last poured layer takes the splash. Rim pieces, and pieces in a cup with nothing
            // poured, make the other sound and no splash.
            var drink = coffee.Layers.LastOrDefault(layer => layer.IsPoured);
            if (drink != null && !piece.IsOnRim) drink.Liquid.Splash(item.WorldPosition.X, 0.7f);
            AudioController.PlaySound(drink == null || piece.IsOnRim ? "coffee-piece" : "drop");
        });
    }

    /// <summary>Shows the pieces in their final places.</summary>
    public void ShowAtOnce()
    {
        foreach (var piece in pieces[IngredientType]) Add(piece);
    }

    Node Add(Piece piece)
    {
        // X runs from the middle, so 0.5 in a cup 2 units wide is 0.5 to the right. Level 0.5 is
        // halfway up the room inside, but for a rim piece it scales the rim's height.
        var place = new Vector2(piece.X * cup.Width / 2, piece.IsOnRim ? cup.Rim.Y * piece.Level : cup.HeightAt(piece.Level));
        var sprite = MakingCoffeeScene.Art.Put(coffee.Node, piece.Picture, place, piece.IsOnRim ? CoffeeDepth.OnRim : CoffeeDepth.Pieces);
        (sprite.Node.Scale, sprite.Node.Rotation) = (new(piece.Size), piece.Turn);
        items.Add(sprite.Node);
        return sprite.Node;
    }

    /// <summary>Lets floating pieces bob.</summary>
    public override void FinishAdd()
    {
        if (IngredientType == GeneralIngredientType.Ice)
            foreach (var item in items) item.Add(new FloatingItemAnimator { YMove = (0.02f, 0.05f) }).StartFloatingAnimation();
        base.FinishAdd();
    }
}
