using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Order;

/// <summary>Puts cups on the counter. Its node is at the place where they stand.</summary>
sealed class MakingCoffeeCupConstructor : Component
{
    readonly List<CoffeeCup> initializedCups = [];

    public CoffeeCup? CurrentCup { get; private set; }

    /// <summary>Replaces the cup on the counter, unless that one belongs to an order.</summary>
    public void ChangeCup(CoffeeCupData data)
    {
        if (CurrentCup is { IsOccuped: false } empty)
        {
            if (empty.Data == data) return;
            empty.Node.Active = false;
        }
        CurrentCup = GetCoffeeCup(data);
        CurrentCup.Change();
    }

    CoffeeCup GetCoffeeCup(CoffeeCupData data)
    {
        var cup = initializedCups.Find(cup => cup.Data == data && !cup.IsOccuped);
        if (cup == null) initializedCups.Add(cup = Node.Add("Cup").Add(new CoffeeCup(data)));
        cup.Node.Active = true;
        return cup;
    }
}
