namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>The layers of a cupcake, in the order in which they are added. The napkin below it is always there.</summary>
enum Items : byte { Mold = 0, Cream = 1, Decoration = 2, Other = 3, Napkin = 4 }
