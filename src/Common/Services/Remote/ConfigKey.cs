namespace Common.Services;

/// <summary>The game's switches, by their names in <c>data/switches.json</c>. A variant is on when its value is 2.</summary>
public enum ConfigKey
{
    /// <summary>Switches the event analytics on.</summary>
    AppMetEnabled = 0,

    /// <summary>The names of the events that may be logged.</summary>
    AppMetOptions = 1,

    /// <summary>The first step of the reception's tutorial shows the mini-games.</summary>
    AB_look = 2,

    /// <summary>A tap on a master shows the helping hand.</summary>
    AB_icons = 3,

    /// <summary>The first launch takes the computer's language.</summary>
    AB_more_lang = 4,

    /// <summary>A tap on a doll's wish cloud counts as one on the wish.</summary>
    AB_task_target = 5,

    /// <summary>No daily reward in the very first session.</summary>
    AB_aquired_skip = 6,

    /// <summary>Larger indicators above dolls.</summary>
    AB_bigger_HP = 7,

    /// <summary>The screen's edge shows where dolls wish for something.</summary>
    AB_Desire = 8,

    AB_Elevator_fix = 9,

    /// <summary>Visitors with tasks.</summary>
    AB_Client = 10,

    AB_Doll_In_View = 11,

    /// <summary>The play button leads straight into a mini-game.</summary>
    AB_QuickEntryGames = 12,

    AB_Elevator_Guidance = 13,
    AB_Fashion_Challenge = 14,
}
