namespace Common.Infrastructure;

/// <summary>
/// One currency of the player, kept in the preferences. Whoever earns or spends assigns the new <see cref="Count"/>; every change gets a
/// <see cref="Guid"/> of its own.
/// </summary>
public sealed class Resource
{
    /// <summary>The highest count, which leaves room to add any reward without an overflow.</summary>
    public const int MostCount = 2_100_000_000;

    int count;
    Guid guid;

    /// <param name="count">The count for a player who never had any of the currency.</param>
    /// <param name="type">The currency, whose name is part of the stored keys.</param>
    public Resource(int count, ResourceType type)
    {
        (this.count, Type) = (count, type);
        LoadCountFromPrefs();
        SaveCountToPrefs();
    }

    /// <summary>The count has changed. The arguments are the count before and after.</summary>
    public event Action<int, int>? OnCountUpdate;

    public ResourceType Type { get; }

    public int Count { get => count; set => ChangeCountValue(value); }

    public int PrevCount { get; private set; }

    public string Guid => guid.ToString();

    public string CountKey => Preferences.CountKey + Type;
    public string PrevCountKey => "ResourcePrevCount-" + Type;
    public string GuidKey => "ResourceGUID-" + Type;

    public bool IsCanConsume(int price) => count >= price;

    public void ChangeCountValue(int value)
    {
        (PrevCount, count) = (count, InRange(value));
        guid = System.Guid.NewGuid();
        SaveCountToPrefs();
        OnCountUpdate?.Invoke(PrevCount, count);
    }

    public void LoadCountFromPrefs()
    {
        PrevCount = InRange(Preferences.GetInt(PrevCountKey, count));
        count = InRange(Preferences.GetInt(CountKey, PrevCount)); // the second stored copy replaces a damaged first one
        if (System.Guid.TryParse(Preferences.GetString(GuidKey), out var stored)) guid = stored;
    }

    static int InRange(int value) => Math.Clamp(value, 0, MostCount);

    public void SaveCountToPrefs()
    {
        Preferences.SetInt(CountKey, count);
        Preferences.SetInt(PrevCountKey, count);
        Preferences.SetString(GuidKey, Guid);
    }
}
