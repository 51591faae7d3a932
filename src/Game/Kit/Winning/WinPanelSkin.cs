namespace Game.Kit.Winning;

/// <summary>What makes the panel of one place or feast its own.</summary>
/// <param name="Emblem">A picture of what was played.</param>
/// <param name="Rays">The colour of the light behind the panel.</param>
/// <param name="Reward">The currency that was won.</param>
sealed record WinPanelSkin(string Emblem, string Rays, string Reward = "diamond")
{
    static readonly WinPanelSkin usual = new("icons/wrapped-gift", "#FFE9F4");

    /// <summary>The usual one for a type that has none.</summary>
    public static WinPanelSkin Of(WinPanelType type) => type switch
    {
        WinPanelType.Barber => new("icons/scissors", "#FFE3EC"),
        WinPanelType.Makeup => new("icons/lipstick", "#FFD6E4"),
        WinPanelType.CreateCloth => new("icons/dress", "#E9DCFF"),
        WinPanelType.Nails => new("icons/nail-polish-light", "#FFDDF1"),
        WinPanelType.FittingRoom => new("icons/handbag", "#FFE8D0"),
        WinPanelType.CreateAccessory => new("icons/crown", "#FFF0BE"),
        WinPanelType.Floor_2_Shared => new("icons/joystick", "#D9CCFF"),
        WinPanelType.Floor_3_Shared => new("icons/ring-buoy", "#CDF3FF"),
        WinPanelType.Floor_4_Shared => new("icons/potted-plant", "#DDF8CF"),
        WinPanelType.Floor_Roof_Shared => new("icons/tropical-drink", "#FFE2C4"),
        WinPanelType.Easter => new("icons/hatching-chick", "#FFF6C2", "egg"),
        WinPanelType.Halloween => new("icons/jack-o-lantern", "#FFCB94", "pumpkin"),
        WinPanelType.Winter => new("icons/snowman", "#D6F0FF", "snowflake"),
        _ => usual,
    };
}
