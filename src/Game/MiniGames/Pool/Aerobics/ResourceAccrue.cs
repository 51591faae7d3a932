namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Pays five diamonds for each stage at once. The win panel shows their sum.</summary>
sealed class ResourceAccrue(Node diamondsSpawnPosition, MiniGameController game) : Component
{
    const int RewardForStep = 5;

    public int TotalRewards { get; private set; }

    public void Pay()
    {
        TotalRewards += RewardForStep;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += RewardForStep;
        ResourceViewInteractive.Accrue(RewardForStep, ResourceType.Diamonds, diamondsSpawnPosition.WorldPosition);
    }

    public void ShowSum() => game.CompleteMiniGame<WellDoneState>(TotalRewards, isPaid: true);
}
