namespace Common.Kit.Seasons.Kitchen;

/// <summary>Ends a game in the kitchen: pays in the feast's currency, and shows the win panel.</summary>
public sealed class BaseHelthyBarEventScript : Component
{
    /// <summary>Knows reward, currency, win panel and the way out.</summary>
    public required MiniGameController Game { get; init; }
    public required PanelsManager PanelsManager { get; init; }

    public void Show() => PanelsManager.Show();

    public void Hide() => PanelsManager.Hide();

    /// <summary>Whoever has left since the end of the game is paid too, but sees no panel.</summary>
    /// <param name="applause">How many seconds after the reward the panel comes.</param>
    public void Finish(float applause = 0)
    {
        if (Game.IsComplete) return;
        ResourceSystem.GetResource(Game.WinPanelType.Currency).Count += Game.RewardCount;
        if (Node.IsAlive) Game.CompleteMiniGame<WellDoneState>(Game.RewardCount, isPaid: true, applause);
    }
}
