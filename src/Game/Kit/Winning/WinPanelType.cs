/*
 * Names the occasions of a win panel and maps each to its currency. WinPanelSkin.Of chooses the
 * reward picture by the same type, so a change of currency has to be made in both.
 */
using Game.Economy;

namespace Game.Kit.Winning;

public enum WinPanelType
{
    /// <summary>
    /// Has no case in either switch, so it gets the usual skin and diamonds.
    /// </summary>
    Default = 0,
    Easter = 1,
    Barber = 2,
    Makeup = 3,
    CreateCloth = 4,
    Nails = 5,
    FittingRoom = 6,
    CreateAccessory = 7,
    Halloween = 8,
    Winter = 9,
    Floor_2_Shared = 10,
    Floor_3_Shared = 11,
    Floor_4_Shared = 12,
    Floor_Roof_Shared = 13,
}

public static class WinPanelTypes
{
    extension(WinPanelType type)
    {
        /// <summary>What is won under that panel.</summary>
        public ResourceType Currency => type switch
        {
            WinPanelType.Easter => ResourceType.Eggs,
            WinPanelType.Halloween => ResourceType.Pumpkin,
            WinPanelType.Winter => ResourceType.Snowflake,
            _ => ResourceType.Diamonds,
        };
    }
}
