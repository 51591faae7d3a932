namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Raises an event when the ball comes within reach.</summary>
sealed class BallInTriggerChecker : Component, ITriggerEnter
{
    public event Action? OnTriggerEnter;

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (other.Node.Get<Ball>() is { IsSimulated: true }) OnTriggerEnter?.Invoke();
    }
}
