using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Order;

/// <summary>The place of one kind of topping. It keeps the toppings that it has shown, and shows the last choice.</summary>
sealed class CoffeeCustomComponentContainer(int order, CoffeeCustomComponentContainer? cream) : Component
{
    const float TreatSize = 0.95f;

    static readonly string[] sounds = ["pop-1", "pop-2", "pop-3"];

    readonly Dictionary<CoffeeCustomizeComponentData, Node> instantiatedComponents = [];
    Node? currentComponent;
    bool hasFace;

    /// <param name="surface">The height of the drink's surface.</param>
    /// <param name="width">The width of the cup's opening.</param>
    /// <param name="cream">The place of the cream below; null if there is none.</param>
    public static CoffeeCustomComponentContainer AddTo(Node coffee, CoffeeCustomizeComponentType type, float surface, float width,
        CoffeeCustomComponentContainer? cream)
    {
        // without cream, the treat leans over the rim, and the straw stands between it and the slice at the other side
        var (x, up, size, order) = type switch
        {
            CoffeeCustomizeComponentType.Tube => (cream == null ? -0.08f : 0.26f, 0f, 1f, CoffeeDepth.Stick),
            CoffeeCustomizeComponentType.Other => (-0.36f, cream == null ? 0.64f : 0.42f, 1f, CoffeeDepth.Treat),
            CoffeeCustomizeComponentType.Powder => (0f, 0f, width / 1.56f, CoffeeDepth.Strewn),
            _ => (0f, 0f, width / 1.56f, CoffeeDepth.Cream),
        };
        var place = coffee.Add(type.ToString(), new(x * width, surface + up));
        place.Scale = new(size);
        return place.Add(new CoffeeCustomComponentContainer(order, cream));
    }

    /// <summary>Shows a topping in place of the one before. If it is the same one, it jumps once more.</summary>
    public void SetCustomComponent(CoffeeCustomizeComponentData topping, bool isQuiet = false)
    {
        if (currentComponent != null) currentComponent.Active = false;
        if (!instantiatedComponents.TryGetValue(topping, out currentComponent))
            instantiatedComponents[topping] = currentComponent = InstantiateComponent(topping);
        currentComponent.Active = true;
        hasFace = topping.HasFace;
        if (isQuiet) return;
        AudioController.PlaySound(Chance.Pick(sounds));
        currentComponent.Require<TweenEffectObject>().Play();
    }

    /// <summary>Adds a topping's picture. Below it a face may look out of the cream, which nothing covers.</summary>
    Node InstantiateComponent(CoffeeCustomizeComponentData topping)
    {
        var isOnFace = cream is { hasFace: true };
        var isStrewn = topping.IngredientType == CoffeeCustomizeComponentType.Powder;
        var sprite = MakingCoffeeScene.Art.Put(Node, topping.Picture + (isOnFace && isStrewn ? "-face" : ""), order: order);
        if (topping.IngredientType == CoffeeCustomizeComponentType.Other)
        {
            sprite.Node.Scale = new(100 * TreatSize / sprite.Picture!.Size.X);
            if (isOnFace) sprite.Node.X = -0.19f;
        }
        var isStick = topping.IngredientType == CoffeeCustomizeComponentType.Tube;
        sprite.Node.Add(new TweenEffectObject(isStick ? new Drop { Duration = 0.35f, Ease = Ease.InSine } : new Appear()));
        return sprite.Node;
    }
}
