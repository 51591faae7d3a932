namespace Common.Infrastructure;

/// <summary>The player's currencies. Each has one object for the whole game, so that every listener hears of every change.</summary>
public static class ResourceSystem
{
    const int FirstEventCount = 100;

    static readonly Dictionary<ResourceType, Resource> resources = [];

    public static Resource GetResource(ResourceType type)
    {
        if (!resources.TryGetValue(type, out var resource))
            resources[type] = resource = new(type == ResourceType.Diamonds ? 0 : FirstEventCount, type);
        return resource;
    }
}
