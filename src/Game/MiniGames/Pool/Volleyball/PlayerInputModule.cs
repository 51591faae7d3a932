namespace Game.MiniGames.Pool.Volleyball;

/// <summary>
/// Moves the child's doll as the held buttons say, or to where a finger points or pulls her. Both buttons together cancel each other out.
/// </summary>
/// <param name="leftBorder">The farthest place from the net to which a finger leads her.</param>
/// <param name="rightBorder">The nearest one.</param>
sealed class PlayerInputModule(InputControls input, MovementComponent movement, float leftBorder, float rightBorder) : Component
{
    const float Near = 0.15f;

    float? goal;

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

    protected override void OnUpdate()
    {
        if (!input.IsLive || !input.Interactable) goal = null;
        else if (Pointer.IsDown && !Pointer.IsOnInterface && (Pointer.WentDown || Pointer.Moved != default))
            goal = Math.Clamp(Camera.Main!.ToWorld(Pointer.Position).X, leftBorder, rightBorder);
        if (goal is not { } place) return;
        var way = place - Node.X;
        if (MathF.Abs(way) < Near) goal = null;
        movement.SetVelocity(goal == null ? 0 : MathF.Sign(way));
    }

    void Move()
    {
        goal = null;
        movement.SetVelocity((input.Right.IsHeld ? 1 : 0) - (input.Left.IsHeld ? 1 : 0));
    }
}
