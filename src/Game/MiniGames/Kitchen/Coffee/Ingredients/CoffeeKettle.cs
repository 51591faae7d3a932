/*
 * Runs a timer of its own beside the base class's pour, and swaps the pot's picture twice.
 */
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The coffee pot. Its lid opens when it tips.</summary>
sealed class CoffeeKettle(Sprite kettle) : PourGeneralIngredient
{
    bool isPouring;

    protected override void StartAdd(CoffeeCup cup)
    {
        base.StartAdd(cup);
        // With the default times, the swaps come at 0.65 and 1.775 seconds.
        new Sequence().Pause(RotateTime / 2 + 0.3f).Call(SwapLiquid).Pause(1.25f * RotateTime + PouringTime / 2).Call(SwapLiquid);
    }

    void SwapLiquid()
    {
        isPouring = !isPouring;
        kettle.Picture = Picture.Load(MakingCoffeeScene.Art[isPouring ? "coffee-pour" : "coffee"]);
    }
}
