namespace Game.MiniGames.Pool.Aerobics;

/// <summary>The clock of a stage. Each stage has the whole time.</summary>
sealed class StageClock : Component
{
    public const float Seconds = 30;
    const float BonusSeconds = 5, BonusDuration = 0.5f;

    Tween? bonus;
    float goal;

    public required Countdown Timer { get; init; }

    public void Go() => Timer.IsActive = true;

    /// <summary>
    /// Resets the clock. A bonus that is still being added is stopped, because it would overwrite the time of the next stage.
    /// </summary>
    public void Rewind()
    {
        bonus?.Kill();
        (Timer.IsActive, Timer.CurrentTime) = (false, Seconds);
    }

    public void AddTime()
    {
        goal = (bonus is { IsOver: false } ? goal : Timer.CurrentTime) + BonusSeconds; // two bonuses in quick succession add ten seconds
        bonus?.Kill();
        bonus = Tween.Value(Timer.CurrentTime, goal, BonusDuration, time => Timer.CurrentTime = time).With(Ease.Linear).BoundTo(Node);
    }
}
