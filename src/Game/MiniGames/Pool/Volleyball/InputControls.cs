namespace Game.MiniGames.Pool.Volleyball;

/// <summary>The two buttons at the lower corners, and the arrow keys.</summary>
sealed class InputControls(HoldButton left, HoldButton right) : Component
{
    public HoldButton Left => left;
    public HoldButton Right => right;

    public bool Interactable
    {
        get => left.Interactable;
        set => left.Interactable = right.Interactable = value;
    }

    public static InputControls AddTo(Node canvas)
    {
        var frame = canvas.AddFilling("Inputs").Node;
        var left = HoldButton.AddTo(frame, "ui/symbols/back", new(150, 140), At.BottomLeft, "Left", Key.Left, Key.A);
        var right = HoldButton.AddTo(frame, "ui/symbols/next", new(-150, 140), At.BottomRight, "Right", Key.Right, Key.D);
        return frame.Add(new InputControls(left, right));
    }
}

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
