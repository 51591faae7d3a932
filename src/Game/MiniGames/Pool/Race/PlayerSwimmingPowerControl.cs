namespace Game.MiniGames.Pool.Race;

/// <summary>
/// Turns each press, anywhere on the screen, into one stroke; holding has no effect. A key also pushes away the toy ahead.
/// </summary>
sealed class PlayerSwimmingPowerControl(Swimmer player, PressAnywhere input, ObstaclesChecker checker) : Component
{
    public Vector2 VelocityOnMouseDown { get; init; } = new(1, 0);

    public bool IsActive { get; set; }

    protected override void OnEnable() => input.Pressed += Stroke;

    protected override void OnDisable() => input.Pressed -= Stroke;

    void Stroke()
    {
        if (!IsActive) return;
        if (checker.FirstObstacle is { } toy)
        {
            if (!Pointer.WentDown) toy.Pop();
            else if (toy.IsInteractable) toy.Nudge();
        }
        else
        {
            player.Stroke(VelocityOnMouseDown);
            AudioController.PlaySound("swim-stroke");
        }
    }
}
