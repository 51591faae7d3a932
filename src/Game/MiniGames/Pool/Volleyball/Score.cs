namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Counts the points of both sides, and shows them on the board.</summary>
sealed class Score(Label playerScoreText, Label enemyScoreText)
{
    public int PlayerScore { get; private set; }
    public int EnemyScore { get; private set; }

    /// <summary>Adds a point, and returns the label that shows it.</summary>
    public Label AddPointsTo(VolleyballEntities scorer)
    {
        if (scorer == VolleyballEntities.Player) playerScoreText.Text = (++PlayerScore).ToString();
        else enemyScoreText.Text = (++EnemyScore).ToString();
        return scorer == VolleyballEntities.Player ? playerScoreText : enemyScoreText;
    }
}
