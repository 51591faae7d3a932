namespace Common.Kit.Seasons.Kitchen;

/// <summary>Ends a game in the kitchen: pays in the feast's currency, and shows the win panel.</summary>
public sealed class BaseHelthyBarEventScript : Component
{
    /// <summary>Knows reward, currency, win panel and the way out.</summary>
    public required MiniGameController Game { get; init; }
    public required PanelsManager PanelsManager { get; init; }

    public void Show() => PanelsManager.Show();

    public void Hide() => PanelsManager.Hide();

    /// <summary>Pays at once; the panel comes when the child has looked at its work.</summary>
    public void Finish(float celebration) => Game.CompleteMiniGame<WellDoneState>(Game.RewardCount, celebration: celebration);
}
