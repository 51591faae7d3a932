namespace Game.MiniGames.Seasons.Cupcake;

/// <summary>What is put on a cupcake, in this order. The napkin below it is always there.</summary>
enum Items : byte { Mold = 0, Cream = 1, Decoration = 2, Other = 3, Napkin = 4 }
