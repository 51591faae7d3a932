namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Marks the node into which a ball falls.</summary>
sealed class Water : Component;
