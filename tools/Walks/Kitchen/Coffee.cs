/*
 * Serves each guest at the coffee bar in turn and checks the cups at the end. Play waits for an
 * order, has it made, and waits until one more guest holds a coffee before it goes on. The first
 * order follows the guide; Make reads later ones from the order itself. Check then compares each
 * guest's cup with the recipe that guest wanted.
 */
using Game.MiniGames.Kitchen.Coffee.Guests;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Walks.Kitchen;

/// <summary>Three guests at the roof's coffee bar. The helping hand leads to the first coffee; the others are made without it.</summary>
sealed class Coffee : WalkThrough
{
    /// <summary>The seconds in which the child first looks at what appears in the guest's cloud.</summary>
    const float LookingAtCloud = 1;

    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.MAKING_COFFEE;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        var root = World.Scene!.Root;
        var order = root.GetBelow<MakingCoffeeConstructorByReceipt>()!;
        var guests = root.AllBelow<MakingCoffeeCharacter>().ToArray();
        for (var served = 0; served < guests.Length; served++)
        {
            child.Await(() => order.CurrentOrder != null, "order");
            // The guide is left when the order is cleared, not at the win panel, since further
            // guests are to be served without it.
            if (served == 0) child.PlayAlong(until: () => order.CurrentOrder == null);
            else Make(child, order);
            // The exact count keeps the rounds in step: after the first guest it must be 1, after
            // the second 2.
            child.Await(() => guests.Count(guest => guest.IsHaveCoffee) == served + 1, "guest with a coffee");
        }
        foreach (var guest in guests) Check(child, guest);
        child.AwaitWinPanel();
    }

    static void Make(Child child, MakingCoffeeConstructorByReceipt order)
    {
        var coffee = order.CurrentOrder!;
        var right = (int)coffee.CoffeeCupData.CoffeeCupType;
        // A wrong cup is tapped first, and the order must still accept the right one. The
        // remainder keeps the number within four cups: if 3 is right, 0 is tapped before it.
        child.Tap($"cup{(right + 1) % 4}");
        child.Tap($"cup{right}");
        foreach (var type in coffee.GeneralIngredients)
        {
            // Ingredients go in by the recipe's order, each only once the order asks for it.
            child.Await(() => order.NeededIngredient == type, $"wish for {type}");
            child.Wait(LookingAtCloud);
            child.Drag(child.Find($"ingredient{(int)type}"), order.CurrentCup.IngredientsTarget.Node);
        }
        foreach (var step in coffee.CustomizeComponents)
        {
            var panel = child.Find($"Topping{step.IngredientType}").Require<SelectableItemsPanel>();
            // Toppings have a panel for each step, which must be shown before something is chosen
            // from it.
            child.Await(() => panel.Mover.IsShown, $"choice of {step.IngredientType}");
            child.Choose(panel);
        }
    }

    static void Check(Child child, MakingCoffeeCharacter guest)
    {
        var wanted = guest.WantedCoffeeReceiptData!;
        var cup = guest.Node.GetBelow<CoffeeCup>()!;
        var drinks = cup.Node.AllBelow<CoffeeLiquid>().ToArray();
        child.Expect(cup.Data == wanted.CoffeeCupData, $"{wanted.CoffeeType} is in the wrong cup");
        // The number of liquids must match the layers, and each must be poured up to its own
        // layer's level.
        child.Expect(drinks.Length == wanted.Layers.Count && drinks.All(drink => drink.IsPoured && drink.Liquid.Level == drink.Layer.Level),
            $"{wanted.CoffeeType} lacks a layer");
        // Each topping step has a node of its own below Coffee, and exactly one picture must be
        // seen there.
        foreach (var step in wanted.CustomizeComponents)
            child.Expect(child.Sees(cup.Node.Find("Coffee")!.Find(step.IngredientType.ToString())!).Count == 1,
                $"{wanted.CoffeeType} lacks its {step.IngredientType}");
    }
}
