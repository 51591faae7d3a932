namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The shapes of the cookies: first those of Halloween, then those of winter.</summary>
enum CookieVariant
{
    None = 0,
    Bat = 1,
    Ghost = 2,
    Skull = 3,
    Spider = 4,
    Witch_Hat = 5,
    Santa_Claus = 6,
    Gift = 7,
    Mitten = 8,
    Bells = 9,
    House = 10,
    Snowman = 11,
    Deer = 12,
}
