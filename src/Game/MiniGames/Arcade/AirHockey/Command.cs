namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>Whose goal it is.</summary>
enum Command { You = 0, Opponent = 1 }
