namespace Game.MiniGames.Salon.Barber;

/// <summary>How far the barber's work is. It is kept from scene to scene as a number.</summary>
static class BarberIteration
{
    public const int Begin = 0, CapeOn = 1, Hairs = 2, HairChosen = 3, Foamed = 4, Washed = 5, Dried = 6, Curled = 7, Dyed = 8;
}
