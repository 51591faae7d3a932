/*
 * Maps each win panel to the currency in which its game pays and to the colour of its light. Both
 * are switches with a default arm, so a panel without an arm of its own pays diamonds and gets
 * #FFE9F4. WinPanelAssistant uses the currency to choose how the last reward is remembered.
 */
namespace Common.Kit.Winning;

public enum WinPanelType
{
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
    /// <summary>
    /// The shared panels of the floors have lights of their own but no arm for a currency, so they
    /// pay diamonds.
    /// </summary>
    Floor_2_Shared = 10,
    Floor_3_Shared = 11,
    Floor_4_Shared = 12,
    Floor_Roof_Shared = 13,
}

public static class WinPanelTypes
{
    extension(WinPanelType type)
    {
        /// <summary>The currency in which a game with this panel pays.</summary>
        public ResourceType Currency => type switch
        {
            WinPanelType.Easter => ResourceType.Eggs,
            WinPanelType.Halloween => ResourceType.Pumpkin,
            WinPanelType.Winter => ResourceType.Snowflake,
            _ => ResourceType.Diamonds,
        };

        /// <summary>The colour of the light behind the panel.</summary>
        internal Color Light => Color.Hex(type switch
        {
            WinPanelType.Barber => "#FFC4DA",
            WinPanelType.Makeup => "#FFB3D1",
            WinPanelType.CreateCloth => "#D9C2FF",
            WinPanelType.Nails => "#FFBCE4",
            WinPanelType.FittingRoom => "#FFD6A8",
            WinPanelType.CreateAccessory => "#FFE58A",
            WinPanelType.Floor_2_Shared => "#C3B0FF",
            WinPanelType.Floor_3_Shared => "#A5E9FF",
            WinPanelType.Floor_4_Shared => "#C4F3AC",
            WinPanelType.Floor_Roof_Shared => "#FFCB9C",
            WinPanelType.Easter => "#FFF09A",
            WinPanelType.Halloween => "#FFB066",
            WinPanelType.Winter => "#BDE6FF",
            _ => "#FFE9F4",
        });
    }
}
