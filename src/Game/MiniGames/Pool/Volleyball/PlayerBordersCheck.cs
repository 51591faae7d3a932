namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Keeps the child's doll on its side of the net. At the border she stops, even if the button is still held.</summary>
sealed class PlayerBordersCheck(MovementComponent movement, float leftBorder, float rightBorder) : Component
{
    protected override void OnPhysicsStep()
    {
        if ((Node.X <= leftBorder && movement.Velocity < 0) || (Node.X >= rightBorder && movement.Velocity > 0)) movement.SetVelocity(0);
    }
}
