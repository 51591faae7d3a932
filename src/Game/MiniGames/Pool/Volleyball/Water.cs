namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Marks what a ball falls into.</summary>
sealed class Water : Component;
