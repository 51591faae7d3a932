namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The states of the scene: a nail is open under the magnifier, or the whole hand shows and a nail can be picked.</summary>
enum PaintSceneSate { STATE_PAINTING = 0, STATE_CHOOSING = 1 }

/// <summary>The kinds of things that can be moved on the nail.</summary>
enum NailStyle { TRAFARET = 0, STICKER = 1, STONES = 2 }
