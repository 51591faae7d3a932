namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>The clock of the fall: one row a step, faster while the child holds the button that points down.</summary>
sealed class MovementStepService(FallingBlocksInputSystem input) : Component
{
    const float MovementStep = 0.7f, SecondMovementStep = 0.3f;

    float currentMovementStep = MovementStep, time;
    bool isRunning;

    public event Action? OnStep;

    /// <summary>The first step comes at once.</summary>
    public void Play()
    {
        if (isRunning) return;
        (isRunning, time) = (true, 0);
        OnStep?.Invoke();
    }

    public void Stop() => isRunning = false;

    public void Reload()
    {
        Stop();
        Play();
    }

    protected override void OnEnable()
    {
        input.OnPointerDown += Hurry;
        input.OnPointerUp += Slow;
    }

    protected override void OnDisable()
    {
        input.OnPointerDown -= Hurry;
        input.OnPointerUp -= Slow;
    }

    /// <summary>What is left of a frame counts for the next step, so that the blocks fall alike on every screen.</summary>
    protected override void OnUpdate()
    {
        for (time += isRunning ? Time.Delta : 0; isRunning && time >= currentMovementStep;)
        {
            time -= currentMovementStep;
            OnStep?.Invoke();
        }
    }

    void Hurry(InputType button) => Restart(button, SecondMovementStep);

    void Slow(InputType button) => Restart(button, MovementStep);

    void Restart(InputType button, float step)
    {
        if (button != InputType.Down) return;
        currentMovementStep = step;
        Reload();
    }
}
