namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Sorting orders, from back to front.</summary>
static class CookieDepth
{
    public const int
        Plate = -30, Tray = -20, Dough = 10, Glaze = 11, Paint = 12, Shine = 13, Powder = 14, Face = 15, Stream = 19, Jug = 20,
        Bow = 21, Falling = 29, Shaker = 30;
}
