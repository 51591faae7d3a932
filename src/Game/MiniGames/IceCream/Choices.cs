namespace Game.MiniGames.IceCream;

/// <summary>
/// Checks the numbers of cones, syrups, cups and the like, so that a wrong one is an error before anything on stage has changed.
/// </summary>
static class Choices
{
    /// <returns>The same number.</returns>
    public static int Check(int id, int count, string what) =>
        id >= 0 && id < count ? id : throw new ArgumentException($"{what} with id {id} not found");
}
