namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>The owner of a goal.</summary>
enum Command { You = 0, Opponent = 1 }
