using Game.Characters;

namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Something to wear that is sold only while a feast lasts, for that feast's currency. Who has bought it keeps it.</summary>
/// <param name="Name">The skin's name, without its part.</param>
sealed record EventGarment(Event Event, ItemType Type, string Name, int Price, ResourceType Currency)
{
    public static IReadOnlyList<EventGarment> All { get; internal set; } = [];
}
