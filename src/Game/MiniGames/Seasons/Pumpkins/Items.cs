namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>The things that a pumpkin needs to become a lantern.</summary>
enum Items : byte { Face = 0, Candle = 1 }
