namespace Game.MiniGames.Seasons.Sweets;

/// <summary>The layers of a sweet: first a coating that flows over it, then a decoration, and at last a package.</summary>
enum SweetType { Fluid = 0, Package = 1, Decoration = 2 }
