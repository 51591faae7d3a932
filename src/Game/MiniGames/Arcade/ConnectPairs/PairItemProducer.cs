namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Owns all toys, brings some of them into play, and mixes them up.</summary>
sealed class PairItemProducer : Component
{
    static readonly string[] toys = ["duck", "bear", "frog", "bunny", "octopus", "robot", "fox", "penguin"];

    const float SoundStep = 0.1f, SpawnRadius = 1;

    /// <summary>The last pair has gone.</summary>
    public event Action? OnAllItemsPaired;

    /// <summary>Toys are about to pop up.</summary>
    public event Action? OnSpawnBegin;

    public required BindEffect BindEffect { get; init; }

    public PairItem[] Items { get; private set; } = [];

    public int MaxNumberPairs => toys.Length;

    /// <summary>The toys in play that aren't flying to their twins.</summary>
    public IEnumerable<PairItem> PairItemsForBinding => Items.Where(item => item is { Node.Active: true, IsActiveState: false });

    /// <summary>A pair that can be joined now; null if there is none.</summary>
    public PairItem[]? NearTwins => PairItemsForBinding.GroupBy(item => item.ID).Select(twins => twins.ToArray())
        .FirstOrDefault(twins => twins.Length == 2 && PairItemsBinder.IsNear(twins[0], twins[1]));

    /// <summary>Whether there are enough toys to mix; two alone would only change places.</summary>
    public bool IsCanShuffle => PairItemsForBinding.Count() > 2;

    protected override void OnCreate()
    {
        var sounds = new HittingSoundCaller();
        Items = [.. toys.SelectMany((toy, id) => new[] { Add(toy, id), Add(toy, id) })];
        PairItem Add(string toy, int id) => PairItem.AddTo(Node, toy, new() { ID = id, Sounds = sounds });
    }

    protected override void OnEnable() => BindEffect.OnCompleted += Check;

    protected override void OnDisable() => BindEffect.OnCompleted -= Check;

    public void SpawnPairs(int count)
    {
        OnSpawnBegin?.Invoke();
        var free = Items.Where(item => !item.Node.Active).ToArray();
        if (free.Length < 2 * count) throw new InvalidOperationException("Pool doesn't have this number of pairs");
        Chance.Shuffle(free);
        foreach (var item in free.GroupBy(item => item.ID).Take(count).SelectMany(pair => pair))
            item.Spawn(Vector2.UnitX.Turned(Chance.Range(0f, 360f)) * MathF.Sqrt(Chance.Value) * SpawnRadius);
        PlaySpawnSounds();
    }

    public void ShuffleActivePairItems()
    {
        OnSpawnBegin?.Invoke();
        PairItem[] items = [.. PairItemsForBinding];
        var places = items.Select(item => item.Node.Position).ToArray();
        Chance.Shuffle(places);
        foreach (var (item, place) in items.Zip(places)) item.Spawn(place);
        PlaySpawnSounds();
    }

    void PlaySpawnSounds() => Run(async () =>
    {
        foreach (var sound in HittingSoundCaller.Sounds)
        {
            AudioController.PlaySound(sound);
            await Delay.Seconds(SoundStep);
        }
    });

    void Check()
    {
        if (!Array.Exists(Items, item => item.Node.Active)) OnAllItemsPaired?.Invoke();
    }
}
