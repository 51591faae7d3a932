namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>What the child will be paid in the end.</summary>
sealed class Score : Component
{
    const int ScoreForFigurePlacement = 1, ScoreForEachRow = 5;

    public required ScoreDisplay Display { get; init; }
    public required ScoreEffects Effects { get; init; }

    public int TotalScore { get => Display.Value; private set => Display.Value = value; }

    public void AddScoreForBlockPlacement() => TotalScore += ScoreForFigurePlacement;

    public void AddScoreForRow(int rows) => TotalScore += rows * ScoreForEachRow;

    public void ClearScore() => TotalScore = 0;

    /// <summary>Each landing shows its point, also one that fills a row and is paid by that.</summary>
    public void ShowPlacement(Vector2 world)
    {
        Effects.Float(ScoreForFigurePlacement.ToString(), world);
        Effects.Fly(world, Display.Icon, arrived: () => Display.Icon.PunchScale(0.25f, 0.3f, 2));
    }
}
