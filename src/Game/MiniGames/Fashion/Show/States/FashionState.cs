namespace Game.MiniGames.Fashion.Show.States;

/// <summary>The places of the show, of which one is visible at a time.</summary>
enum FashionState { Judges = 0, CategoryIcons = 1, ChangingRoom = 2, Podium = 3, VSScreen = 4 }
