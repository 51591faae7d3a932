namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>A nail is open under the magnifier, or the whole hand is seen and a nail can be picked.</summary>
enum PaintSceneSate { STATE_PAINTING = 0, STATE_CHOOSING = 1 }

/// <summary>Things that can be moved about on the nail.</summary>
enum NailStyle { TRAFARET = 0, STICKER = 1, STONES = 2 }
