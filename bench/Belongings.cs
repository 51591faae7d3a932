namespace Bench;

/// <summary>What a player owns and has made, to be compared after a pause.</summary>
sealed class Belongings
{
    readonly Dictionary<string, string> things = [];

    public static Belongings Take()
    {
        var all = new Belongings();
        foreach (var currency in Enum.GetValues<ResourceType>().Where(type => type != ResourceType.None))
            all.things[currency.ToString()] = ResourceSystem.GetResource(currency).Count.ToString();
        foreach (var doll in SaveManager.GetSkinsList().Where(doll => doll.ID >= 0))
            all.things[$"doll {doll.ID}"] = string.Join(' ', doll.Skins);
        foreach (var item in Enum.GetValues<Item>().Where(item => !HasFeastLooks(item)))
            all.things[item.ToString()] = $"look {SaveManager.GetCustomizationSettings(item, 0)}";
        foreach (var album in Enum.GetValues<CollectionType>())
            all.things[$"album {album}"] = $"{SpritesRepository.GetTextureCount(album)} pictures";
        all.things["rooms"] = string.Join(' ', SaveManager.GetActiveCabinets().Order());
        all.things["language"] = Languages.GetLanguageName();
        return all;
    }

    /// <summary>Whether a feast has its own look for this item: it is put up and taken down by itself, and so isn't compared.</summary>
    static bool HasFeastLooks(Item item) => EventStateHandler.LookOf(item, Event.Easter) != 0;

    /// <summary>The name of each thing that has changed.</summary>
    public IEnumerable<string> ChangesTo(Belongings later) =>
        from name in things.Keys.Union(later.things.Keys)
        let was = things.GetValueOrDefault(name, "missing")
        let now = later.things.GetValueOrDefault(name, "missing")
        where was != now
        select $"{name}: {was}, after the return {now}";

    public override string ToString() =>
        $"{things["Diamonds"]} diamonds, {things.Keys.Count(name => name.StartsWith("doll "))} dolls, "
            + $"{things.Values.Where(thing => thing.EndsWith("pictures")).Sum(thing => int.Parse(thing[..^9]))} pictures";
}
