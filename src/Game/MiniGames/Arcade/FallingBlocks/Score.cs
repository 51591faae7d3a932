namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Counts the points, which are shown as stars and are the child's reward at the end.</summary>
sealed class Score : Component
{
    const int ScoreForFigurePlacement = 1, ScoreForEachRow = 5;

    public required ScoreDisplay Display { get; init; }
    public required ScoreEffects Effects { get; init; }

    public int TotalScore { get => Display.Value; private set => Display.Value = value; }

    public void AddScoreForBlockPlacement() => TotalScore += ScoreForFigurePlacement;

    public void AddScoreForRow(int rows) => TotalScore += rows * ScoreForEachRow;

    /// <summary>Shows the point for a landing, even for one that fills a row and is counted by that.</summary>
    public void ShowPlacement(Vector2 world)
    {
        Effects.Float(ScoreForFigurePlacement.ToString(), world);
        Effects.Fly(world, Display.Icon, arrived: () => Display.Icon.PunchScale(0.25f, 0.3f, 2));
    }
}
