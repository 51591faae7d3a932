namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>The sorting orders of the stage. Things that shine lie in front of the darkness that falls at the end.</summary>
static class PumpkinDepth
{
    public const int
        Night = -41, Mat = -40, Pool = -31, Shadow = -30, Hollow = 1, Candle = 2, Body = 4, Shine = 5, Face = 6, Piece = 8, Lid = 10,
        Stem = 11, Bat = 14, Wand = 20,
        Dark = EventKitchen.Front + 1, Glow = Dark + 1, LitFace = Dark + 2, LitCandle = Dark + 3, Flame = Dark + 4;
}
