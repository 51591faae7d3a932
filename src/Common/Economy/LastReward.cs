namespace Common.Economy;

/// <summary>What the latest mini-game has paid. The floor's counter lets it fly in.</summary>
public static class LastReward
{
    static Guid guid;

    /// <summary>What a feast's game has paid, until its counter has shown it.</summary>
    static (ResourceType Currency, int Count) ofFeast;

    static LastReward() => World.RunEnded += () => (guid, Count, ofFeast) = (Guid.Empty, 0, default);

    public static bool IsSet => guid != Guid.Empty;

    public static int Count { get; private set; }

    /// <summary>Another one for each reward.</summary>
    public static string Id => guid.ToString();

    public static void Set(int count) => (guid, Count) = (Guid.NewGuid(), count);

    public static void SetFor(ResourceType currency, int count) => ofFeast = (currency, count);

    /// <summary>Only the first who asks gets it.</summary>
    public static int TakeFor(ResourceType currency)
    {
        var count = ofFeast.Currency == currency ? ofFeast.Count : 0;
        ofFeast = default;
        return count;
    }
}
