namespace Game.MiniGames.Pool.Race;

/// <summary>Shows where to tap after a pause: on the toy ahead, or else on the doll.</summary>
sealed class FingerHelper(SwimmingCompetitionController race, Swimmer player, ObstaclesChecker checker) : Component
{
    const float DelayForHelper = 2;

    FingerTutorial? hint;
    Obstacle? obstacle;
    float? showAt;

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
        obstacle = checker.FirstObstacle;
        if (obstacle != null) obstacle.OnObstacleDestroyed += ShowLater;
        hint = FingerTutorial.Repeat(HandGesture.Tap(obstacle?.Node ?? player.Node.Find("Ahead")!));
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
        if (Pointer.IsDown && !checker.IsObstaclesDetected && (hint != null || showAt != null)) ShowLater();
        if (Time.Now > showAt) Show();
    }
}
