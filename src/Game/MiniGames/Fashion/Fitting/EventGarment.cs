namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Something to wear that is sold only while a feast lasts, for that feast's currency. Those who have bought it keep it.</summary>
/// <param name="Name">The skin's name, without its part.</param>
sealed record EventGarment(Event Event, ItemType Type, string Name, int Price, ResourceType Currency)
{
    public static readonly IReadOnlyList<EventGarment> All =
    [
        New(Event.Easter, ItemType.Hat, "hat_est_0", 120), New(Event.Easter, ItemType.Masks, "mask_est_0", 60),
        New(Event.Summer, ItemType.Hat, "hat_sum_0", 120), New(Event.Summer, ItemType.Masks, "mask_sum_0", 60),
        New(Event.Halloween, ItemType.Hat, "hat_hw_0", 120), New(Event.Halloween, ItemType.Masks, "mask_hw_0", 60),
        New(Event.WinterHolidays, ItemType.Hat, "hat_wh_0", 120), New(Event.WinterHolidays, ItemType.Hat, "hat_wh_1", 160),
        New(Event.WinterHolidays, ItemType.Masks, "mask_wh_0", 60),
    ];

    static EventGarment New(Event feast, ItemType type, string name, int price) => new(feast, type, name, price, feast.Currency);
}
