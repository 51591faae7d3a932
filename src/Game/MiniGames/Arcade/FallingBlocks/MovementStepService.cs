namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>The clock of the fall: one row in each step, with quicker steps while the child holds the button that points down.</summary>
sealed class MovementStepService(FallingBlocksInputSystem input) : Component
{
    const float MovementStep = 0.7f, SecondMovementStep = 0.3f;

    float currentMovementStep = MovementStep, time;
    bool isRunning;

    public event Action? OnStep;

    /// <summary>Starts the clock. The first step comes at once.</summary>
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

    /// <summary>Carries the rest of a frame over to the next step, so that the blocks fall alike at every frame rate.</summary>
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
