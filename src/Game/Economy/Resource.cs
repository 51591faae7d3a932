namespace Game.Economy;

/// <summary>One currency of the player, kept in the preferences.</summary>
public sealed class Resource(int count, ResourceType type)
{
    string CountKey => "ResourceCount-" + Type;

    public ResourceType Type => type;

    /// <summary>The count before and after a change.</summary>
    public event Action<int, int>? OnCountUpdate;

    public int Count
    {
        get => Preferences.GetInt(CountKey, count);
        set
        {
            var before = Count;
            Preferences.SetInt(CountKey, value);
            OnCountUpdate?.Invoke(before, value);
        }
    }
}
