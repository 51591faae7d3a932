/*
 * Leads an order from the recipe to the finished cup as one asynchronous sequence.
 * StartMakingCoffee awaits the choice of the cup, then the general ingredients in the recipe's
 * order, then the toppings, and reports finished steps to the analytics. The waits for a cup and
 * for an ingredient follow one pattern: local handlers are attached to events, a flag ends the
 * wait, and the handlers are detached again. What is still missing is recorded in the cup's
 * preset, not here, so both loops run until the preset says that nothing is left.
 */
using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;
using Game.MiniGames.Kitchen.Coffee.Panels;

namespace Game.MiniGames.Kitchen.Coffee.Order;

enum MakingCoffeeAnalyticGameStep
{
    /// <summary>
    /// A value is sent when its step has ended, not when it begins, so the last two go out directly
    /// one after the other.
    /// </summary>
    SelectCupOrGlass = 0, AddGeneralIngredients = 1, AddCustomIngredients = 2, CompleteMakingCoffee = 3,
}

/// <summary>Leads through one order: the right cup, the ingredients one by one, then a topping of each kind.</summary>
sealed class MakingCoffeeConstructorByReceipt : Component
{
    /// <summary>
    /// OnCompleteAddGeneralIngredient fires when an ingredient has arrived at the cup, before it is
    /// added to the coffee. OnStartAddCustomizeIngredients fires anew for each topping step, but
    /// its counterpart only once, after the last.
    /// </summary>
    public event Action? OnStartSelectCup, OnCompleteSelectCup, OnStartAddGeneralIngredients, OnCompleteAddGeneralIngredient,
        OnCompleteAddGeneralIngredients, OnStartAddCustomizeIngredients, OnCompleteAddCustomizeIngredients;

    public event Action<GeneralIngredientType>? OnNeedAddGeneralIngredient;

    /// <summary>The child has brought a cup or an ingredient that the guest doesn't want now.</summary>
    public event Action? OnRefused;

    /// <summary>The coffee is ready for its guest.</summary>
    public event Action<CoffeeCup>? OnCompleteMakingCoffee;

    public required MakingCoffeePanelsController PanelsController { get; init; }
    public required MakingCoffeeCupConstructor CoffeeCupConstructor { get; init; }
    public required IReadOnlyList<GeneralCoffeeIngredient> GeneralCoffeeIngredients { get; init; }

    /// <summary>
    /// Throws until ChangeCup has put down a first cup, so it is meant for the steps after
    /// SelectCup.
    /// </summary>
    public CoffeeCup CurrentCup => CoffeeCupConstructor.CurrentCup ?? throw new InvalidOperationException("No cup has been chosen yet.");

    /// <summary>The coffee that is being made; null between two orders.</summary>
    public CoffeeReceiptData? CurrentOrder { get; private set; }

    /// <summary>The ingredient that is wanted now; null if there is none.</summary>
    public GeneralIngredientType? NeededIngredient { get; private set; }

    public void StartMakingCoffee(CoffeeReceiptData receipt) => Run(async () =>
    {
        CurrentOrder = receipt;
        await SelectCup(receipt.CoffeeCupData);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(MakingCoffeeAnalyticGameStep.SelectCupOrGlass);
        var coffee = CurrentCup.InitReceiptInside(receipt);
        await AddGeneralIngredients(coffee);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(MakingCoffeeAnalyticGameStep.AddGeneralIngredients);
        await AddCustomizationComponents(coffee);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(MakingCoffeeAnalyticGameStep.AddCustomIngredients);
        CustomAnalyticsService.SendMinigameStepByCurrentScene(MakingCoffeeAnalyticGameStep.CompleteMakingCoffee);
        // Cleared before the event, so that listeners already find no order here, and an order
        // that one of them starts isn't wiped out afterwards.
        CurrentOrder = null;
        OnCompleteMakingCoffee?.Invoke(CurrentCup);
    });

    /// <summary>Lets the child put cups on the counter, until the right one stands there.</summary>
    async Task SelectCup(CoffeeCupData wanted)
    {
        var panel = PanelsController.SelectCoffeeCupPanel;
        var isChosen = false;
        void CheckIsCorrectSelectedCup(CoffeeCupData chosen)
        {
            // Another cup may be tapped after the right one but before the handler is detached.
            // Without this check it would take the right one's place on the counter.
            if (isChosen) return;
            CoffeeCupConstructor.ChangeCup(chosen);
            isChosen = chosen.ID == wanted.ID;
            if (!isChosen) OnRefused?.Invoke();
        }
        panel.OnSelected += CheckIsCorrectSelectedCup;
        panel.Show();
        OnStartSelectCup?.Invoke();
        await Delay.Until(() => isChosen);
        panel.OnSelected -= CheckIsCorrectSelectedCup;
        OnCompleteSelectCup?.Invoke();
        panel.Hide();
    }

    async Task AddGeneralIngredients(CoffeeReceiptCupPreset coffee)
    {
        var panel = PanelsController.CoffeeGeneralIngredientsPanel;
        panel.PanelMover.ShowPanel();
        Pointer.SeesAnew();
        OnStartAddGeneralIngredients?.Invoke();
        // An ingredient is marked only after it has been brought and added. With two ingredients,
        // the first pass finds the first unmarked one and marks it, the second pass finds the
        // other, and then the loop ends. Without the mark, the same ingredient would be wanted
        // again and again.
        while (!coffee.IsAllGeneralIngredientAdded)
        {
            var type = coffee.GetNextNeedGeneralIngredient;
            var ingredient = GeneralCoffeeIngredients.First(one => one.IngredientType == type);
            await Bring(ingredient);
            await Add(ingredient, coffee);
            coffee.CompleteAddIngredient(type);
        }
        OnCompleteAddGeneralIngredients?.Invoke();
        panel.PanelMover.HidePanel();
    }

    /// <summary>Waits until an ingredient arrives at the cup, which only the needed one can.</summary>
    async Task Bring(GeneralCoffeeIngredient ingredient)
    {
        var panel = PanelsController.CoffeeGeneralIngredientsPanel;
        var isThere = false;
        void Arrive(GeneralCoffeeIngredient one) => isThere = true;
        void Miss(GeneralCoffeeIngredient one)
        {
            if (one != ingredient) OnRefused?.Invoke();
        }
        void Tap(GeneralIngredientType type)
        {
            if (type != ingredient.IngredientType)
            {
                OnRefused?.Invoke();
                return;
            }
            // The panel is locked first, so that nothing else can be pulled out during the flight.
            // The tap itself doesn't end the wait; that still takes OnCompleteDrag, as after a
            // drag by hand.
            panel.SetFunctionalState(false);
            panel.TakeOut(type);
            ingredient.FlyTo(CurrentCup.IngredientsTarget.Node.WorldPosition);
        }
        // Only the needed ingredient gets the cup as its target, and it loses it again after the
        // wait.
        ingredient.Drop2DByTargets.SetTarget(CurrentCup.IngredientsTarget.DragZone);
        ingredient.OnCompleteDrag += Arrive;
        foreach (var one in GeneralCoffeeIngredients) one.OnMissed += Miss;
        panel.OnTapped += Tap;
        CurrentCup.IngredientsTarget.Show();
        panel.ShowCurrentNeededIngredient(ingredient.IngredientType);
        panel.SetFunctionalState(true);
        // The panel is already open for the first ingredient, but the end of this method hides it,
        // so later ones have to bring it back.
        if (!panel.PanelMover.IsShown) panel.PanelMover.ShowPanel();
        NeededIngredient = ingredient.IngredientType;
        OnNeedAddGeneralIngredient?.Invoke(ingredient.IngredientType);
        await Delay.Until(() => isThere);
        ingredient.OnCompleteDrag -= Arrive;
        foreach (var one in GeneralCoffeeIngredients) one.OnMissed -= Miss;
        panel.OnTapped -= Tap;
        ingredient.Drop2DByTargets.ClearAllTargets();
        CurrentCup.IngredientsTarget.Hide();
        NeededIngredient = null;
        OnCompleteAddGeneralIngredient?.Invoke();
        panel.SetFunctionalState(false);
        panel.PanelMover.HidePanel();
    }

    async Task Add(GeneralCoffeeIngredient ingredient, CoffeeReceiptCupPreset coffee)
    {
        var isIn = false;
        void Finish() => isIn = true;
        var functional = coffee.AddIngredient(ingredient.IngredientType)
            ?? throw new InvalidOperationException($"Nothing in the cup takes {ingredient.IngredientType}.");
        functional.OnCompleteAdd += Finish;
        ingredient.AddToCup(CurrentCup);
        // AddIngredient has already called StartAdd before Finish is attached. An ingredient that
        // is in at once would raise its event unheard, so IsAdded is checked as well.
        await Delay.Until(() => isIn || functional.IsAdded);
        functional.OnCompleteAdd -= Finish;
    }

    async Task AddCustomizationComponents(CoffeeReceiptCupPreset coffee)
    {
        while (!coffee.IsAllCustomComponentAdded)
        {
            var step = coffee.GetNextNeedCustomizeComponentData;
            var container = coffee.GetCurrentCustomCoffeeComponentByContainer;
            // The task is awaited only after the event: the call runs up to its own wait, so the
            // panel is already open when listeners hear of the step.
            var choice = PanelsController.ShowCustomizePanel(step, topping => container.SetCustomComponent(topping));
            OnStartAddCustomizeIngredients?.Invoke();
            await choice;
            coffee.CompleteAddIngredient();
        }
        OnCompleteAddCustomizeIngredients?.Invoke();
        PanelsController.HideCustomizePanels();
    }
}
