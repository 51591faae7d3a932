namespace Game.MiniGames.Seasons.Candy;

/// <summary>The shapes of which a candy is made. Their numbers are those of the pictures.</summary>
enum Type
{
    None = 0,
    Cane = 1,
    Deer_On_Stick = 2,
    Ellipse = 3,
    Heart = 4,
    Round = 5,
    Snowflake = 6,
    Snowflake_On_Stick = 7,
    Star = 8,
    Stick = 9,
    Triangle = 10,
    Turquoise_On_Stick = 11,
    Caramel = 12,
    Chocolate = 13,
    Lollipop = 14,
    Lollipop_Curved = 15,
    Marmalade = 16,
    Meringue = 17,
    Roll = 18,
    Candy = 19,
    Candy_Cane = 20,
    Candy_Long = 21,
    Candy_Triangle = 22,
    Warpped_Caramel = 23,
    Warpped_Chocolate = 24,
    Warpped_Nougat = 25,
}
