namespace Common.Economy.Counters;

/// <summary>
/// The number on a counter. It may differ from what the player has for as long as something flies; see <see cref="CounterBuilding"/> for
/// the whole counter.
/// </summary>
public sealed class ResourceView : Component
{
    Resource? resource;
    bool hasStarted;

    static event Action? OnForceUpdateAll;

    public required Label Text { get; init; }

    /// <summary>False for a counter whose number is moved by what flies in and out.</summary>
    public bool UpdateTextByEvent { get; init; } = true;

    public bool IsUpdateOnStart { get; init; } = true;
    public bool IsUpdateOnAwake { get; init; }

    public Resource Resource => resource ?? Bind();

    /// <summary>Another currency from now on; the number stays until it is updated.</summary>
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

    /// <summary>What is flying in and not counted yet; below 0 what has yet to leave.</summary>
    internal int Underway { get; set; }

    /// <summary>What the player has, but for what is still on its way.</summary>
    public void ForceUpdateTextCount() => TextCount = Resource.Count - Underway;

    internal void Count(int share)
    {
        Underway -= share;
        TextCount += share;
    }

    /// <summary>Every living counter shows what the player really has.</summary>
    public static void ForceUpdateAll() => OnForceUpdateAll?.Invoke();

    protected override void OnCreate()
    {
        Bind();
        OnForceUpdateAll += ForceUpdateTextCount;
        if (IsUpdateOnAwake) ForceUpdateTextCount();
    }

    /// <summary>Nothing flew into it or out of it while it was hidden.</summary>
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
