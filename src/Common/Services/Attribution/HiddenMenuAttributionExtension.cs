using static Ovra.CanvasConstructor;

namespace Common.Services;

/// <summary>A block of the hidden menu that shows who finds out where players come from, and whether players count as children.</summary>
public static class HiddenMenuAttributionExtension
{
    const float LineHeight = 25, TextSize = 20, RowHeight = 50;

    [HiddenMenuExtension(HiddenMenuExtension.GUIBlock)]
    public static float OnCreateMenu(Node panel, float height)
    {
        if (!Phone.IsOn) return height;
        AddLine("- - - ATTRIBUTION - - -", panel, height);
        AddLine($"Version: {LocalAttribution.Version}", panel, height + LineHeight);
        var settings = AttributionProvider.Settings;
        AddToggle(AddHorizontal(panel, RowHeight, height + 2 * LineHeight), "Children Target Audience", settings.ChildrenTargetAudience,
            (_, on) => settings.ChildrenTargetAudience = on);
        return height + 2 * LineHeight + RowHeight;
    }

    static void AddLine(string text, Node panel, float height)
    {
        var line = AddText(text, panel, LineHeight, height);
        (line.Color, line.Size) = (Color.White, TextSize);
    }
}
