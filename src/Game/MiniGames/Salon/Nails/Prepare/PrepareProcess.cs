namespace Game.MiniGames.Salon.Nails.Prepare;

/// <summary>The stages. They aren't played in the order of their numbers, but as cutting, polishing, bottle, cream, rubbing.</summary>
enum PrepareProcess { CUTTING = 0, POLISH = 1, CREMA = 2, CREMA_BOTTLE = 3, SMUDGE = 4 }
