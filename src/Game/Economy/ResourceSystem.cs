namespace Game.Economy;

/// <summary>The player's currencies. Everybody who asks for the diamonds gets the same ones.</summary>
public static class ResourceSystem
{
    static Resource diamonds = new(0, ResourceType.Diamonds);

    static ResourceSystem() => World.RunEnded += () => diamonds = new(0, ResourceType.Diamonds);

    public static Resource GetResource(ResourceType type) => type == ResourceType.Diamonds ? diamonds : new(100, type);
}
