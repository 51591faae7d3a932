namespace Game.MiniGames.Pool.Race;

/// <summary>
/// Finds the first swimmer at the line. If the child's doll arrives in the same step as an opponent, the opponent is first.
/// </summary>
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
