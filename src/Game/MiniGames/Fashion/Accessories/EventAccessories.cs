using Game.Kit.Accessories;

namespace Game.MiniGames.Fashion.Accessories;

/// <summary>An accessory that comes with a feast.</summary>
/// <param name="FirstLook">The number of its first look, behind those that are always there.</param>
/// <param name="Pictures">Of the workshop's art, one for each look.</param>
sealed record EventShape(AccessoryType Type, int FirstLook, params string[] Pictures)
{
    /// <summary>Of each look, in diamonds; 0: free.</summary>
    public int Price { get; init; }

    public string UniqueIDOf(int look) => $"accessory-{Type}-{look}";
}

/// <summary>What one feast adds to the workshop. What was bought stays when the feast is over.</summary>
sealed record EventAccessories(Event Event)
{
    public static IReadOnlyList<EventAccessories> All { get; internal set; } = [];

    public static IEnumerable<DecorationData> AllDecorations => All.SelectMany(feast => feast.Decorations);

    public IReadOnlyList<DecorationData> Decorations { get; init; } = [];
    public IReadOnlyList<EventShape> Shapes { get; init; } = [];
}
