/*
 * Draws each picture on first demand, keeps it by type and lends it to the cloud that needs it.
 * Showing one first takes the previous one back under this node and hides it, so a single picture
 * moves between clouds.
 */
using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Owns the pictures for all guests' clouds: the coffees and the ingredients. One is shown at a time.</summary>
sealed class MakingCoffeeWishService : Component
{
    const float IngredientSize = 0.78f;

    /// <summary>The room for a coffee in a cloud, in units.</summary>
    static readonly Vector2 Room = new(2.3f, 2.15f);

    readonly Dictionary<CoffeeType, Node> coffees = [];
    readonly Dictionary<GeneralIngredientType, Node> ingredients = [];
    Node? currentWishObject;

    /// <summary>Shows the coffee in one of its finished forms.</summary>
    public void SetSpriteByReceipt(CoffeeReceiptData receipt, Node container)
    {
        // The key is the type alone, so a later recipe of the same type gets the picture already
        // drawn.
        if (!coffees.TryGetValue(receipt.CoffeeType, out var picture)) coffees[receipt.CoffeeType] = picture = Draw(receipt);
        SetGameObject(picture, container);
    }

    public void SetGeneralIngredientObject(GeneralIngredientType type, Node container)
    {
        if (!ingredients.TryGetValue(type, out var picture))
        {
            ingredients[type] = picture = Node.Add(type.ToString());
            picture.Add(new SortingGroup { SortingOrder = CoffeeDepth.Cloud + 1 });
            MakingCoffeeScene.Art.Put(picture, IngredientKit.All[type].Picture);
            picture.Scale = new(IngredientSize);
        }
        SetGameObject(picture, container);
    }

    void SetGameObject(Node picture, Node container)
    {
        // Comes first, because the same picture may be asked for again and would otherwise be
        // hidden right after it is shown.
        ResetCurrentWishObject();
        currentWishObject = picture;
        picture.SetParent(container, keepPlace: false);
        picture.Active = true;
    }

    void ResetCurrentWishObject()
    {
        // The last picture may have been destroyed along with its container, and then there is
        // nothing to take back.
        if (currentWishObject is not { IsAlive: true } shown) return;
        shown.SetParent(Node, keepPlace: false);
        shown.Active = false;
    }

    Node Draw(CoffeeReceiptData receipt)
    {
        var picture = Node.Add(receipt.CoffeeType.ToString());
        var place = picture.Add("Place");
        place.Add(new SortingGroup { SortingOrder = CoffeeDepth.Cloud + 1 });
        var cup = place.Add(new CoffeeCup(receipt.CoffeeCupData));
        cup.InitReceiptInside(receipt).FillAtOnce();
        // Leaves room beside and above the cup. With width 2 and the rim at 3, the size is 3 by
        // 4.8; the height limits the scale to 2.15 / 4.8, about 0.45, and the cup moves down by
        // half the room, 1.075.
        var size = new Vector2(cup.Width + 1, cup.Rim.Y + 0.9f * cup.Width);
        var scale = MathF.Min(Room.X / size.X, Room.Y / size.Y);
        (place.Scale, place.Position) = (new(scale), new(0, -scale * size.Y / 2));
        return picture;
    }
}
