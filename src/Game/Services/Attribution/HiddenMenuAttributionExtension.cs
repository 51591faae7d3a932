using static Ovra.CanvasConstructor;

namespace Game.Services;

/// <summary>A block of the hidden menu that says who finds out where players come from, and whether they count as children.</summary>
public static class HiddenMenuAttributionExtension
{
    const float LineHeight = 25, RowHeight = 50;

    [HiddenMenuExtension(HiddenMenuExtension.GUIBlock)]
    public static float OnCreateMenu(Node panel, float height)
    {
        if (!Phone.IsOn) return height;
        AddText("- - - ATTRIBUTION - - -", panel, LineHeight, height).Color = Color.White;
        AddText($"Version: {LocalAttribution.Version}", panel, LineHeight, height + LineHeight).Color = Color.White;
        var settings = AttributionProvider.Settings;
        AddToggle(AddHorizontal(panel, RowHeight, height + 2 * LineHeight), "Children Target Audience", settings.ChildrenTargetAudience, (_, on) => settings.ChildrenTargetAudience = on);
        return height + 2 * LineHeight + RowHeight;
    }
}
