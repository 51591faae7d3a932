namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Moves the child's doll as the held buttons say. Both together cancel each other out.</summary>
sealed class PlayerInputModule(InputControls input, MovementComponent movement) : Component
{
    protected override void OnEnable()
    {
        input.Left.Pressed += Move;
        input.Left.Released += Move;
        input.Right.Pressed += Move;
        input.Right.Released += Move;
    }

    protected override void OnDisable()
    {
        input.Left.Pressed -= Move;
        input.Left.Released -= Move;
        input.Right.Pressed -= Move;
        input.Right.Released -= Move;
    }

    void Move() => movement.SetVelocity((input.Right.IsHeld ? 1 : 0) - (input.Left.IsHeld ? 1 : 0));
}
