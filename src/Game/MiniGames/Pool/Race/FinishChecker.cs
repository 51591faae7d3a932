namespace Game.MiniGames.Pool.Race;

/// <summary>Finds the first one at the line. Who arrives in the same step as an enemy comes second.</summary>
sealed class FinishChecker(SwimmersContainer swimmers, float finish) : Component
{
    bool isFinished;

    public event Action<Swimmer>? OnFinished;

    protected override void OnPhysicsStep()
    {
        if (isFinished || swimmers.Swimmers.FirstOrDefault(one => one.Node.WorldPosition.X >= finish) is not { } winner) return;
        isFinished = true;
        OnFinished?.Invoke(winner);
    }
}
