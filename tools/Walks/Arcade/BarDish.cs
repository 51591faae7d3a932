/*
 * Orders one dish at the juice bar and checks what is served. A subclass supplies only the kind,
 * which goes out through Dish and is stored as a number by NoteChoice. Play swipes through the
 * cards, applies the choice, waits until the controller has a dish and plays along to the end.
 * Then the dish's data decide whether the drink or the food is compared with the pictures on
 * screen.
 */
using Game.MiniGames.Arcade.HealthyBar;
using Game.Reception.Hub.Transition;
using Cup = Common.Kit.FreshBar.Fresh;

namespace Walks.Arcade;

/// <summary>A dish of the juice bar: a card is chosen, then the helping hand leads to the end.</summary>
abstract class BarDish(DishType kind) : WalkThrough
{
    public override Scenes Floor => Scenes.ReceptionFloor_2;
    public override CabinetType Entry => CabinetType.FRESH_BAR;
    public override int Reward => 20;

    protected override DishType? Dish => kind;

    protected override void NoteChoice() => Preferences.SetInt(PickedDish.Key, (int)kind);

    protected override void Play(Child child)
    {
        child.Find("DishesApply");
        child.Wait(1);
        // Between none and three swipes to the left, so the dish is also applied from different
        // card positions.
        for (var turns = child.Pick(4); turns > 0; turns--)
        {
            child.Host.Drag(new Vector2(800, 360), new(450, 360), 0.4f);
            child.Wait(1.2f);
        }
        child.Tap("DishesApply");
        var bar = World.Scene!.Root.Get<HealthyBarController>()!;
        // The controller's dish is null until the choice has taken effect, and the checks below
        // read from it.
        child.Await(() => bar.Dish != null, "dish");
        child.PlayAlong();
        // A dish with at least one juice counts as a drink, which also makes the index of the last
        // juice in LookAtDrink valid.
        if (bar.Dish!.Juices.Length > 0) LookAtDrink(child, bar.Dish);
        else LookAtFood(child, bar.Dish);
        // The stored key must be gone by the end; the message describes the failure.
        child.Expect(!Preferences.HasKey(TransitionSavePickDish.DishKey), "the choice of the dish was kept");
    }

    static void LookAtDrink(Child child, DishVariant dish)
    {
        var cup = World.Scene!.Root.GetBelow<Cup>()!;
        child.Expect(cup.Liquid.Level > 0.8f, "the cup is not full");
        child.Expect(cup.Liquid.Tint == ItemData.JuiceOf(dish.Juices[^1]), "the juice has another colour than its fruit");
        child.Expect(child.Sees(cup.Node).Any(picture => picture.StartsWith("straw")), "the cup lacks its straw");
    }

    static void LookAtFood(Child child, DishVariant dish)
    {
        var seen = child.Sees(World.Scene!.Root.GetBelow<Product>()!.Node, picture => picture.Tint == Color.White);
        // The count must match exactly: a group with three places needs its picture three times,
        // and a fourth fails as well as a missing one.
        foreach (var group in dish.Groups)
            child.Expect(seen.Count(picture => picture == group.Picture) == group.Places.Length, $"the dish lacks some {group.ItemType}");
    }
}
