namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Ends the game when a side has three points.</summary>
sealed class VictoryChecker : Component
{
    const int ScoreForComplete = 3, RewardForPlayerWon = 20, RewardForEnemyWon = 10;

    /// <summary>Seconds for which the last point is celebrated before the win panel comes.</summary>
    const float Celebration = 1.5f;

    public required Score Score { get; init; }
    public required Fans Fans { get; init; }
    public required ScoreEffects Effects { get; init; }
    public required MiniGameController Game { get; init; }

    /// <param name="from">The place where the point was won.</param>
    public bool TryToCheckWinner(VolleyballEntities scorer, Vector2 from)
    {
        var text = Score.AddPointsTo(scorer).Node;
        Fans.Cheer();
        Effects.Float("+1", from + new Vector2(0, 0.8f));
        Effects.Fly(from, text, 0.6f, () => text.PunchScale(0.4f, 0.35f, 3));
        if (Score.PlayerScore < ScoreForComplete && Score.EnemyScore < ScoreForComplete) return false;
        if (Score.PlayerScore == ScoreForComplete) Game.CompleteMiniGame<YouWinState>(RewardForPlayerWon, celebration: Celebration);
        else Game.CompleteMiniGame<WellDoneState>(RewardForEnemyWon, celebration: Celebration);
        return true;
    }
}
