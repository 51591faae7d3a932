namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The kinds of candy. Each comes in <see cref="Candies.Variants"/> colours.</summary>
enum Candy
{
    None = 0,
    Candy_cat = 1,
    Candy_round = 2,
    Candy_long = 3,
    Beans = 4,
    Caramel = 5,
    Clown = 6,
    Devill = 7,
    Ghost = 8,
    Ghost_On_stick = 9,
    Mummy_On_stick = 10,
    Candy_On_stick = 11,
    Candy_coffin_On_stick = 12,
    Candy_pumpkin_On_stick = 13,
}
