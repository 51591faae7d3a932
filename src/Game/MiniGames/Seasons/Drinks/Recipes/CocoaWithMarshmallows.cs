/*
 * Brings powder from tin to glass by spoon, dissolves it in milk, then sweetens and stirs before
 * the toppings.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Cocoa from the tin, with marshmallows that melt.</summary>
sealed class CocoaWithMarshmallows : Drink
{
    static readonly Color cocoa = Color.Hex("#9B6040");

    Sprite? powder;

    protected override async Task Make()
    {
        await ShowCard();
        var tin = Cocao.AddTo(Node);
        tin.Settings.ShowElement();
        // The delay equals the default slide time of MoveSettings, so the lid starts once the tin
        // has arrived.
        this.Invoke(() => tin.Run(tin.OpenLid), 0.8f);
        var spoon = Spoon.AddTo(Node, tin);
        await spoon.Use(spoon.Above(Glass.Opening), () => powder = Glass.Pile(Spoon.Cocoa));
        tin.Settings.HideElement();
        // The heap exists only after the spoon's callback; it starts to shrink half a second into
        // the change and is gone after 2.5 more.
        await Pour(PourStyle.Milk, Full, cocoa, () => powder?.Node.ScaleTo(0, 2.5f).After(0.5f));
        await Sugar.AddCup(Node, Glass.Liquid).Use(Glass.Opening + new Vector2(0, 1.2f));
        await Glass.Stir();
        await MoveX(Aside);
        await Take(DishType.Marshmallow);
        await Choose(DishType.Cream);
        await Choose(DishType.Tubule);
    }
}
