namespace Game.MiniGames.Pool.Volleyball;

/// <summary>The sides of the net.</summary>
enum VolleyballEntities { Player = 0, Enemy = 1 }
