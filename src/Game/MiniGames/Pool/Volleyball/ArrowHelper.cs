namespace Game.MiniGames.Pool.Volleyball;

/// <summary>
/// Helps with the arrow buttons. While the first ball is awaited, a hand holds them in turn, and then the one that leads to the ball. Once
/// the child has pressed one, or led the doll itself, the hand comes only after a pause.
/// </summary>
sealed class ArrowHelper(InputControls input, Ball ball, Node player) : Component
{
    const float Turn = 1.8f, Hold = 0.9f, Near = 1.25f;

    FingerTutorial? hand;
    HoldButton? shown;
    float idle = CommonIndents.HintAppearDelay;
    bool hasPressed;

    protected override void OnDisable() => Show(null);

    protected override void OnUpdate()
    {
        var isPressed = input.Interactable && Pointer.IsDown || input.Left.IsHeld || input.Right.IsHeld;
        hasPressed |= isPressed;
        idle = isPressed ? 0 : idle + Time.Delta;
        Show(input.Interactable && idle >= CommonIndents.HintAppearDelay ? Wanted : null);
    }

    HoldButton? Wanted
    {
        get
        {
            if (!ball.IsSimulated) return hasPressed ? null : Time.Now % (2 * Turn) < Turn ? input.Left : input.Right;
            var way = ball.Target.X - player.X;
            return ball.Target.X >= 0 || MathF.Abs(way) < Near ? null : way < 0 ? input.Left : input.Right;
        }
    }

    void Show(HoldButton? button)
    {
        if (shown == button) return;
        shown = button;
        hand?.Stop();
        hand = button == null ? null : FingerTutorial.Repeat(HandGesture.TapNHold(button.Node, Hold));
    }
}
