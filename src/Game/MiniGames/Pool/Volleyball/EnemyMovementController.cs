namespace Game.MiniGames.Pool.Volleyball;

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
