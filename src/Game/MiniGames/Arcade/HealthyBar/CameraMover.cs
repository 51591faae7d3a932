namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The framings of the bar. A size is half of the height that is seen.</summary>
sealed class CameraMover(ActionCamera camera) : Component
{
    static readonly Vector2 startGamePosition = default, initTubulePosition = new(2.4f, 0.2f), finalGamePosition = new(1.2f, -0.3f);

    public void InitGame() => camera.MoveByPreset(Shot(startGamePosition, 6, 2));
    public void InitTubule() => camera.MoveByPreset(Shot(initTubulePosition, 5.1f, 1));
    public void FinisGame() => camera.MoveByPreset(Shot(finalGamePosition, 5.6f, 1));

    static ActionCameraPreset Shot(Vector2 place, float size, float seconds) =>
        ActionCameraPreset.Around(place, new(size * 2), seconds) with { FitType = FitType.Vertical, MoveEase = Ease.Linear };
}
