namespace Common.Infrastructure;

/// <summary>The feasts of the year.</summary>
public enum Event { None = 0, Easter = 1, Summer = 2, Halloween = 3, WinterHolidays = 4 }

public static class Events
{
    extension(Event feast)
    {
        /// <summary>The currency that is found and won during the feast.</summary>
        public ResourceType Currency => feast switch
        {
            Event.Easter => ResourceType.Eggs,
            Event.Summer => ResourceType.Sun,
            Event.Halloween => ResourceType.Pumpkin,
            Event.WinterHolidays => ResourceType.Snowflake,
            _ => ResourceType.Diamonds,
        };

        /// <summary>The name of the feast's content pack and of its folder of pictures; empty if there is no feast.</summary>
        public string Pack => feast switch
        {
            Event.Easter => "easter",
            Event.Summer => "summer",
            Event.Halloween => "halloween",
            Event.WinterHolidays => "winter",
            _ => "",
        };

        /// <summary>Whether there is a feast whose content pack is installed. Otherwise everything looks as on any day.</summary>
        public bool HasContent => feast != Event.None && Picture.Exists(feast.Pack + "/garland");
    }
}
