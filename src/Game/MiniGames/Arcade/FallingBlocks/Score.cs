namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Pays a diamond for each point at once, so that who leaves early keeps them.</summary>
sealed class Score : Component
{
    const int ScoreForFigurePlacement = 1, ScoreForEachRow = 5;

    public required ScoreDisplay Display { get; init; }
    public required ScoreEffects Effects { get; init; }

    public int TotalScore { get => Display.Value; private set => Display.Value = value; }

    public void AddScoreForBlockPlacement() => AddScore(ScoreForFigurePlacement);

    public void AddScoreForRow(int rows) => AddScore(rows * ScoreForEachRow);

    void AddScore(int points)
    {
        TotalScore += points;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += points;
    }

    /// <summary>Begins at 0 again. What the display has shown flies into the player's own counter.</summary>
    public void ClearScore()
    {
        var display = Camera.Main!.ToWorld(Interface.PlaceOnScreen(Display.Icon));
        ResourceViewInteractive.Accrue(TotalScore, ResourceType.Diamonds, display);
        TotalScore = 0;
    }

    /// <summary>Shows the point for a landing, even for one that fills a row and is paid by that.</summary>
    public void ShowPlacement(Vector2 world)
    {
        Effects.Float(ScoreForFigurePlacement.ToString(), world);
        Effects.Fly(world, Display.Icon, arrived: () => Display.Icon.PunchScale(0.25f, 0.3f, 2));
    }
}
