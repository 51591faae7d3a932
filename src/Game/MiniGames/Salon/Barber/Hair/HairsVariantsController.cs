namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>The catalogue of hairstyles: the usual ones, those of feasts as they arrive, and the basic ones at the end.</summary>
/// <param name="loaders">The loaders of the feasts. The catalogue is complete when all have reported.</param>
sealed class HairsVariantsController(
    IEnumerable<HairsData> hairs, IEnumerable<HairsData> basic, IReadOnlyList<EventHairsDataItemsLoader> loaders) : Component
{
    readonly List<HairsData> hairsData = [.. hairs], hairsBasicData = [.. basic], loadedAssets = [];
    int counter;

    /// <summary>The catalogue is complete.</summary>
    public event Action? dataLoaded;

    public bool Loaded { get; private set; }

    public IReadOnlyList<HairsData> All => hairsData;

    /// <summary>The hairstyles of feasts, in the order of their arrival.</summary>
    public IReadOnlyList<HairsData> LoadedAssets => loadedAssets;

    /// <summary>The number of the last style before the basic ones.</summary>
    public int MainHairsCount => hairsData.Count - (Loaded ? hairsBasicData.Count : 0) - 1;

    /// <summary>
    /// Adds the catalogue of all hair in the doll's art, with a loader for each feast. The feasts' numbers lie beyond all usual ones.
    /// Numbers count for one visit only; a look is saved by its name.
    /// </summary>
    public static HairsVariantsController AddTo(Node node)
    {
        var names = SkinNames.InOrder(SkeletonData.Load("doll"), "hair");
        EventHairsDataItemsLoader[] loaders = [new(Event.Easter), new(Event.Halloween), new(Event.WinterHolidays)];
        var usual = names.Where(name => !name.Contains("basic")).Select(name => new HairsData(Hairstyles.NumberOf(name), name));
        var basic = names.Where(name => name.Contains("basic")).Select(name => new HairsData(0, name));
        var catalogue = node.Add(new HairsVariantsController(usual, basic, loaders));
        foreach (var loader in loaders) node.Add(loader);
        return catalogue;
    }

    protected override void OnCreate()
    {
        foreach (var loader in loaders) loader.OnLoaded += OnDataHairsLoaded;
    }

    protected override void OnDestroy()
    {
        foreach (var loader in loaders) loader.OnLoaded -= OnDataHairsLoaded;
    }

    public void OnDataHairsLoaded(IReadOnlyList<HairsData> brought)
    {
        if (Loaded) return;
        loadedAssets.AddRange(brought);
        hairsData.AddRange(brought);
        if (++counter < loaders.Count) return;
        hairsData.AddRange([.. hairsBasicData.Select((hair, i) => hair with { HairIndex = hairsData.Count + i })]);
        Loaded = true;
        dataLoaded?.Invoke();
    }

    /// <summary>Returns the hairstyle with this number; the first one if there is none.</summary>
    public HairsData GetHairsData(int index) => hairsData.Find(hair => hair.HairIndex == index) ?? hairsData[0];

    /// <summary>Finds a hairstyle's number by the name under which a look is saved.</summary>
    public int IndexOf(string skin)
    {
        var name = HairDye.Split(skin).Hair.Replace(SkinNames.ThreeQuarters, "");
        return Hairstyles.NumberOf(name) + (name.Contains("basic") ? MainHairsCount : 0);
    }
}
