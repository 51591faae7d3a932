namespace Game.MiniGames.Salon.Barber;

/// <summary>The stages of the barber's work. The present one is kept from scene to scene as a number.</summary>
static class BarberIteration
{
    public const int Begin = 0, CapeOn = 1, Hairs = 2, HairChosen = 3, Foamed = 4, Washed = 5, Dried = 6, Curled = 7, Dyed = 8;
}
