namespace Common.Economy;

/// <summary>What the latest mini-game has paid. The floor's counter lets it fly in.</summary>
public static class LastReward
{
    static Guid guid;

    /// <summary>The pay of a feast's game, until its counter has shown it.</summary>
    static (ResourceType Currency, int Count) ofFeast;

    public static bool IsSet => guid != Guid.Empty;

    public static int Count { get; private set; }

    /// <summary>An ID that is new for each reward.</summary>
    public static string Id => guid.ToString();

    public static void Set(int count) => (guid, Count) = (Guid.NewGuid(), count);

    public static void SetFor(ResourceType currency, int count) => ofFeast = (currency, count);

    /// <summary>Returns the feast's pay and clears it, so that only the first caller gets it.</summary>
    public static int TakeFor(ResourceType currency)
    {
        var count = ofFeast.Currency == currency ? ofFeast.Count : 0;
        ofFeast = default;
        return count;
    }
}
