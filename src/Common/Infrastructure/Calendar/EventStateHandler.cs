using static Common.Infrastructure.Item;

namespace Common.Infrastructure;

/// <summary>The rooms that one feast decorates, and the look that each wears during it. The numbers are stored.</summary>
public sealed class EventStateHandler(Event ownEvent)
{
    static readonly Event[] feasts = [Event.Easter, Event.Summer, Event.Halloween, Event.WinterHolidays];

    static readonly (Item Item, int Easter, int Summer, int Halloween, int Winter)[] _customizationItems =
    [
        (Reception_Background, 4, 40, 336, 485),
        (Nails_Background, 12, 44, 342, 488),
        (FittingRoom_Background, 14, 45, 343, 491),
        (CreateAccessory_Background, 16, 46, 344, 487),
        (Barber_Background, 6, 41, 339, 490),
        (Makeup_Background, 8, 42, 340, 486),
        (CreateCloth_Background, 10, 43, 341, 489),
        (FreshBarRoom_Background, 101, 102, 345, 505),
        (GameRoom_Background, 107, 108, 352, 504),
        (GymRoom_Background, 104, 105, 346, 506),
        (Pool_Background, 133, 134, 349, 510),
        (Spa_Background, 130, 131, 351, 509),
        (Sauna_Background, 127, 128, 350, 511),
    ];

    public Event Event => ownEvent;

    /// <summary>The feast to which a wall's look belongs; <see cref="Event.None"/> for an ordinary look.</summary>
    public static Event FeastOf(Item item, int look) =>
        Array.Find(_customizationItems, row => row.Item == item) is var row
            && look > 0 ? Array.Find(feasts, feast => LookIn(row, feast) == look) : Event.None;

    /// <summary>The look of a thing during a feast; 0 if the feast doesn't change it.</summary>
    public static int LookOf(Item item, Event feast) => LookIn(Array.Find(_customizationItems, row => row.Item == item), feast);

    public static bool IsLookOf(Event feast, int look) => look > 0 && Array.Exists(_customizationItems, row => LookIn(row, feast) == look);

    /// <summary>The look of the reception's walls during a feast; 0 without a feast.</summary>
    public static int UsualLookOf(Event feast) => LookIn(_customizationItems[0], feast);

    public void Enter()
    {
        foreach (var row in _customizationItems)
        {
            var own = SaveManager.GetCustomizationSettings(row.Item, -1);
            if (own >= 0 && FeastOf(row.Item, own) == Event.None) Preferences.SetInt(OwnWall(row.Item), own);
        }
        Preferences.Save(); // before any wall changes, or a game that is cut off in between would forget the player's own
        foreach (var row in _customizationItems) SaveManager.SetCustomizationSettings(row.Item, LookIn(row, ownEvent));
    }

    public void Exit()
    {
        foreach (var row in _customizationItems)
        {
            var own = Preferences.GetInt(OwnWall(row.Item), -1);
            if (SaveManager.GetCustomizationSettings(row.Item, -1) != LookIn(row, ownEvent)) continue;
            if (own >= 0) SaveManager.SetCustomizationSettings(row.Item, own);
            else SaveManager.DeleteCustomizationSettings(row.Item);
        }
        SafeFile.Finish(); // the memory of the player's own walls goes last
        foreach (var row in _customizationItems) Preferences.DeleteKey(OwnWall(row.Item));
    }

    /// <summary>The key under which the look from before the feast is stored.</summary>
    static string OwnWall(Item item) => $"BeforeFeast-{item}";

    static int LookIn((Item, int Easter, int Summer, int Halloween, int Winter) row, Event feast) => feast switch
    {
        Event.Easter => row.Easter,
        Event.Summer => row.Summer,
        Event.Halloween => row.Halloween,
        Event.WinterHolidays => row.Winter,
        _ => 0,
    };
}
