namespace Game.MiniGames.Pool.Race;

/// <summary>
/// Shows where to tap: on the doll after a pause, or on the toy that stops it. The latter also shows while the child goes on tapping.
/// </summary>
sealed class FingerHelper(SwimmingCompetitionController race, Swimmer player, ObstaclesChecker checker) : Component
{
    const float DelayForHelper = 2, DelayAtToy = 0.5f;

    FingerTutorial? hint;
    Obstacle? obstacle;
    float? showAt;

    /// <summary>The toy that waits for a tap. One that was tapped is ahead for a moment longer, while it vanishes.</summary>
    Obstacle? Blocking => checker.FirstObstacle is { IsInteractable: true } toy ? toy : null;

    protected override void OnEnable()
    {
        race.OnGameStarted += Show;
        race.OnGameFinished += Finish;
    }

    protected override void OnDisable()
    {
        race.OnGameStarted -= Show;
        race.OnGameFinished -= Finish;
        Hide();
    }

    void Finish() => Enabled = false;

    void Show()
    {
        Hide();
        obstacle = Blocking;
        if (obstacle != null) obstacle.OnObstacleDestroyed += ShowLater;
        hint = new(HandGesture.Tap(obstacle?.Node ?? player.Node.Find("Ahead")!)) { Loops = -1, GivesWay = obstacle == null };
        hint.Play();
    }

    void Hide()
    {
        if (obstacle != null) obstacle.OnObstacleDestroyed -= ShowLater;
        hint?.Stop();
        (hint, obstacle, showAt) = (null, null, null);
    }

    void ShowLater()
    {
        Hide();
        showAt = (float)Time.Now + DelayForHelper;
    }

    protected override void OnUpdate()
    {
        if (obstacle == null && Blocking != null) showAt = MathF.Min(showAt ?? float.MaxValue, (float)Time.Now + DelayAtToy);
        else if (obstacle == null && Pointer.IsDown && (hint != null || showAt != null)) ShowLater();
        if (Time.Now > showAt) Show();
    }
}
