namespace Game.MiniGames.Arcade.Pinball;

/// <summary>Shows how long the ball has been in play.</summary>
sealed class Timer : Component
{
    float time;

    public required Label TimeText { get; init; }

    public bool IsPaused { get; private set; }

    protected override void OnCreate() => Reset();

    public void Pause() => IsPaused = true;

    public void Play() => IsPaused = false;

    /// <summary>Resets the text only; the counted time stays.</summary>
    public void Reset() => TimeText.Text = Write(0);

    public void Restart()
    {
        time = 0;
        Reset();
    }

    protected override void OnUpdate()
    {
        if (IsPaused) return;
        time += Time.Delta;
        TimeText.Text = Write(time);
    }

    internal static string Write(float seconds)
    {
        var whole = (int)MathF.Round(seconds);
        return $"{whole / 60:00}:{whole % 60:00}";
    }
}
