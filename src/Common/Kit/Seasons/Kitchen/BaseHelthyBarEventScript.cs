namespace Common.Kit.Seasons.Kitchen;

/// <summary>Ends a game in the kitchen: pays in the feast's currency, and shows the win panel.</summary>
public sealed class BaseHelthyBarEventScript : Component
{
    /// <summary>The game's controller, which knows the reward, the currency, the win panel and the way out.</summary>
    public required MiniGameController Game { get; init; }
    public required PanelsManager PanelsManager { get; init; }

    public void Show() => PanelsManager.Show();

    public void Hide() => PanelsManager.Hide();

    /// <summary>Pays at once, and shows the win panel after the given seconds, in which the child looks at its work.</summary>
    public void Finish(float celebration) => Game.CompleteMiniGame<WellDoneState>(Game.RewardCount, celebration: celebration);
}
