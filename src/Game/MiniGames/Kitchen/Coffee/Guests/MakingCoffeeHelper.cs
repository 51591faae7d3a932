/*
 * Turns the stages of an order into finger hints. Each stage that begins hands Ask a function that
 * builds a repeating gesture and returns its Stop, and each stage that ends cancels the hint. The
 * gesture's targets are read inside that function, so they fit the state at the moment it runs.
 */
using Game.MiniGames.Kitchen.Coffee.Order;
using Game.MiniGames.Kitchen.Coffee.Panels;

namespace Game.MiniGames.Kitchen.Coffee.Guests;

/// <summary>Shows a child that hesitates what to take, and where to.</summary>
sealed class MakingCoffeeHelper(MakingCoffeePanelsController panels, MakingCoffeeConstructorByReceipt constructor) : GameHelperBase
{
    const float DragTime = 2;

    protected override void Subscribes()
    {
        constructor.OnStartSelectCup += StartHelpSelectCup;
        constructor.OnCompleteSelectCup += CancelHint;
        constructor.OnNeedAddGeneralIngredient += StartHelpAddGeneralIngredients;
        constructor.OnCompleteAddGeneralIngredient += CancelHint;
        constructor.OnStartAddCustomizeIngredients += StartHelpCustomizeComponentPanel;
        constructor.OnCompleteAddCustomizeIngredients += CancelHint;
    }

    /// <summary>
    /// Has to mirror Subscribes pair by pair, since a handler left out here would stay attached to
    /// the constructor.
    /// </summary>
    protected override void Unsubscribes()
    {
        constructor.OnStartSelectCup -= StartHelpSelectCup;
        constructor.OnCompleteSelectCup -= CancelHint;
        constructor.OnNeedAddGeneralIngredient -= StartHelpAddGeneralIngredients;
        constructor.OnCompleteAddGeneralIngredient -= CancelHint;
        constructor.OnStartAddCustomizeIngredients -= StartHelpCustomizeComponentPanel;
        constructor.OnCompleteAddCustomizeIngredients -= CancelHint;
    }

    /// <summary>Points at the right cup, with a tap or a drag.</summary>
    void StartHelpSelectCup() => Ask(() =>
    {
        // Needs a current order, and a button with the number of its cup, or First throws.
        var cup = panels.SelectCoffeeCupPanel.Buttons.First(button => button.Data.ID == constructor.CurrentOrder!.CoffeeCupData.ID)
            .DragNDropButton.Node;
        // Either gesture is shown by chance; the drag ends one unit above the place where the cup
        // will stand.
        return FingerTutorial.Repeat(Ovra.Utils.RandomBool()
            ? HandGesture.DragNDrop(DragTime, cup, constructor.CoffeeCupConstructor.Node.WorldPosition + new Vector2(0, 1))
            : HandGesture.Tap(cup)).Stop;
    });

    void StartHelpAddGeneralIngredients(Data.GeneralIngredientType needed) =>
        Ask(() => FingerTutorial.Repeat(HandGesture.DragNDrop(DragTime,
            panels.CoffeeGeneralIngredientsPanel[needed].Node, constructor.CurrentCup.IngredientsTarget.Node)).Stop);

    /// <summary>Points at a topping, or at the button that confirms it.</summary>
    void StartHelpCustomizeComponentPanel() => Ask(() =>
    {
        // Needs an open decorating panel. Once the confirming button is shown, it takes precedence
        // over another topping.
        var panel = panels.CurrentCoffeeCustomizePanel!;
        var target = panels.ApplyButton.IsShown ? panels.ApplyButton.Node : panel.PickForHint()!.Node;
        return FingerTutorial.Repeat(HandGesture.Tap(target)).Stop;
    });
}
