using Game.Characters;

namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Brings the hairstyles of one feast, as soon as the doll's art has some, and reports once.</summary>
/// <param name="mark">In their names, such as "hair_est_2".</param>
/// <param name="firstIndex">The catalogue's number of the feast's number 0.</param>
sealed class EventHairsDataItemsLoader(string mark, int firstIndex) : Component
{
    public event Action<IReadOnlyList<HairsData>>? OnLoaded;

    public string Mark => mark;

    public int FirstIndex => firstIndex;

    public bool Loaded { get; private set; }

    protected override void OnStart()
    {
        var own = SkinNames.InOrder(SkeletonData.Load("doll"), "hair").Where(name => name.Contains($"_{mark}_"));
        OnLoaded?.Invoke([.. own.Select(name => new HairsData(firstIndex + HairsVariantsController.DigitsOf(name), name))]);
        Loaded = true;
    }
}
