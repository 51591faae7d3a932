namespace Game.Infrastructure;

/// <summary>
/// One currency of the player, kept in the preferences. Whoever earns or spends assigns the new <see cref="Count"/>; every change gets a
/// <see cref="Guid"/> of its own.
/// </summary>
public sealed class Resource
{
    int count;
    Guid guid;

    /// <param name="count">For the player who never had any.</param>
    /// <param name="type">Its name is part of the stored keys.</param>
    public Resource(int count, ResourceType type)
    {
        (this.count, Type) = (count, type);
        LoadCountFromPrefs();
        SaveCountToPrefs();
    }

    /// <summary>The count before and after a change.</summary>
    public event Action<int, int>? OnCountUpdate;

    public ResourceType Type { get; }

    public int Count { get => count; set => ChangeCountValue(value); }

    public int PrevCount { get; private set; }

    public string Guid => guid.ToString();

    public string CountKey => "ResourceCount-" + Type;
    public string PrevCountKey => "ResourcePrevCount-" + Type;
    public string GuidKey => "ResourceGUID-" + Type;

    public bool IsCanConsume(int price) => count >= price;

    public void ChangeCountValue(int value)
    {
        (PrevCount, count) = (count, value);
        guid = System.Guid.NewGuid();
        SaveCountToPrefs();
        OnCountUpdate?.Invoke(PrevCount, count);
    }

    public void LoadCountFromPrefs()
    {
        count = Preferences.GetInt(CountKey, count);
        PrevCount = Preferences.GetInt(PrevCountKey, PrevCount);
        if (System.Guid.TryParse(Preferences.GetString(GuidKey), out var stored)) guid = stored;
    }

    public void SaveCountToPrefs()
    {
        Preferences.SetInt(CountKey, count);
        Preferences.SetInt(PrevCountKey, count);
        Preferences.SetString(GuidKey, Guid);
    }
}
