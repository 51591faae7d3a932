namespace Common.Economy.Counters;

/// <summary>
/// The number on a counter. While pieces fly, it differs from what the player has. <see cref="CounterBuilding"/> builds the whole counter.
/// </summary>
public sealed class ResourceView : Component
{
    Resource? resource;
    bool hasStarted;

    static event Action? OnForceUpdateAll;

    public required Label Text { get; init; }

    /// <summary>Whether the number follows the currency; false for a counter whose number changes with the pieces that fly.</summary>
    public bool UpdateTextByEvent { get; init; } = true;

    public bool IsUpdateOnStart { get; init; } = true;
    public bool IsUpdateOnAwake { get; init; }

    public Resource Resource => resource ?? Bind();

    /// <summary>The currency that is shown. After a change, the number stays until it is updated.</summary>
    public ResourceType Type
    {
        get;
        set
        {
            field = value;
            if (resource != null) Bind();
        }
    } = ResourceType.Diamonds;

    public int TextCount
    {
        get;
        set
        {
            field = value;
            Text.Text = value.ToString();
        }
    }

    /// <summary>The amount that is flying in and not counted yet; negative for an amount that has yet to leave.</summary>
    internal int Underway { get; set; }

    /// <summary>Shows what the player has, without what is still flying.</summary>
    public void ForceUpdateTextCount() => TextCount = Resource.Count - Underway;

    internal void Count(int share)
    {
        Underway -= share;
        TextCount += share;
    }

    /// <summary>Lets every counter of the scene show what the player really has.</summary>
    public static void ForceUpdateAll() => OnForceUpdateAll?.Invoke();

    protected override void OnCreate()
    {
        Bind();
        OnForceUpdateAll += ForceUpdateTextCount;
        if (IsUpdateOnAwake) ForceUpdateTextCount();
    }

    /// <summary>Updates the number, because no pieces fly while a counter is hidden.</summary>
    protected override void OnEnable()
    {
        if (hasStarted) ForceUpdateTextCount();
    }

    protected override void OnStart()
    {
        hasStarted = true;
        if (IsUpdateOnStart) ForceUpdateTextCount();
    }

    protected override void OnDestroy()
    {
        OnForceUpdateAll -= ForceUpdateTextCount;
        if (resource != null) resource.OnCountUpdate -= Follow;
    }

    Resource Bind()
    {
        if (resource != null) resource.OnCountUpdate -= Follow;
        resource = ResourceSystem.GetResource(Type);
        resource.OnCountUpdate += Follow;
        return resource;
    }

    void Follow(int before, int now)
    {
        if (UpdateTextByEvent) TextCount = now;
    }
}
