namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Decides whether the opponent runs to the right place. The chance falls with each of the player's hits in a rally.</summary>
sealed class EnemyChanceController
{
    static readonly float[] chances = [0.9f, 0.7f, 0.6f, 0.5f];

    int index;

    public float Probability => chances[index];

    public void Advance() => index = Math.Min(index + 1, chances.Length - 1);

    public void Reset() => index = 0;
}
