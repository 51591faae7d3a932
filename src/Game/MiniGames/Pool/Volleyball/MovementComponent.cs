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

/// <summary>Moves the opponent to a place, where she stops.</summary>
sealed class EnemyMovementController(MovementComponent movement, Vector2[] enemyWaypoints) : Component
{
    const float DistanceDifference = 0.5f;

    Vector2? currentTarget;

    public void SetTargetPoint(Vector2 point)
    {
        currentTarget = point;
        movement.SetVelocity(point.X >= Node.X ? 1 : -1);
    }

    /// <summary>Sends the opponent to any other place on her side.</summary>
    public void ChangeTargetPoint() => SetTargetPoint(Chance.Pick([.. enemyWaypoints.Where(point => point != currentTarget)]));

    protected override void OnPhysicsStep()
    {
        if (currentTarget is { } target && MathF.Abs(target.X - Node.X) <= DistanceDifference) movement.SetVelocity(0);
    }
}

/// <summary>Keeps the child's doll on its side of the net. At the border she stops, even if the button is still held.</summary>
sealed class PlayerBordersCheck(MovementComponent movement, float leftBorder, float rightBorder) : Component
{
    protected override void OnPhysicsStep()
    {
        if ((Node.X <= leftBorder && movement.Velocity < 0) || (Node.X >= rightBorder && movement.Velocity > 0)) movement.SetVelocity(0);
    }
}
