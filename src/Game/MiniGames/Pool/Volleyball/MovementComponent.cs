namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Lets a doll wade to the left and right, and reports when she begins and ends.</summary>
sealed class MovementComponent : Component
{
    Body Body => field ??= Node.Require<Body>();

    /// <summary>The doll begins to move. True if she moves in the direction in which she looks.</summary>
    public event Action<bool>? OnMovementStart;
    public event Action? OnMovementCompleted;

    public float VelocityMultiplier { get; init; } = 1;
    public bool IsLookAtRight { get; init; }

    public float Velocity => Body.Velocity.X;

    public void SetVelocity(float x)
    {
        var before = Velocity;
        Body.Velocity = new(x * VelocityMultiplier, 0);
        if (x != 0 && before == 0) OnMovementStart?.Invoke(IsLookAtRight == x > 0);
        if (x == 0 && before != 0) OnMovementCompleted?.Invoke();
    }
}
