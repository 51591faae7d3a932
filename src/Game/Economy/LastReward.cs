namespace Game.Economy;

/// <summary>What the latest mini-game has paid. The floor's counter lets it fly in.</summary>
public static class LastReward
{
    static Guid guid;

    static LastReward() => World.RunEnded += () => (guid, Count) = (Guid.Empty, 0);

    public static bool IsSet => guid != Guid.Empty;

    public static int Count { get; private set; }

    /// <summary>Another one for each reward.</summary>
    public static string Id => guid.ToString();

    public static void Set(int count) => (guid, Count) = (Guid.NewGuid(), count);
}
