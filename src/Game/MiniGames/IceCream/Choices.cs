namespace Game.MiniGames.IceCream;

/// <summary>Cones, syrups, cups and the like have numbers. One that does not exist is an error before anything has changed.</summary>
static class Choices
{
    /// <returns>The same number.</returns>
    public static int Check(int id, int count, string what) =>
        id >= 0 && id < count ? id : throw new ArgumentException($"{what} with id {id} not found");
}
