/*
 * Links the buttons of the bar to the panels and the camera. The bar waits above the screen's edge
 * until DressingRoomController calls ShowTypeCloathGO, and each click then goes through
 * ShowTypeCloth, which keeps one panel open at a time.
 */
namespace Common.Characters.Dressing;

/// <summary>The bar with the kinds of things. Choosing one brings its panel, and the camera goes to where such things are worn.</summary>
public sealed class TypeOfClothController : Component
{
    const float Seconds = 1;

    /// <summary>
    /// The open panel; null until a kind is first chosen.
    /// </summary>
    ClothCreateController? current;

    public required IReadOnlyDictionary<TypeSetOnPersItems, Button> Types { get; init; }
    public required IReadOnlyList<ClothCreateController> Panels { get; init; }
    public required DressingRoomCameraController Camera { get; init; }
    public required float Height { get; init; }

    protected override void OnCreate()
    {
        foreach (var (type, button) in Types) button.Clicked += () => ShowTypeCloth(type);
        Node.Frame.Position = new(0, Height);
    }

    public void ShowTypeCloathGO() => Node.Frame.MoveTo(default, Seconds);

    public void ShowTypeCloth(TypeSetOnPersItems type)
    {
        OvraDebug.Game.Log($"Current type - {type}");
        // Comes before the check below, because choosing a doll sends the camera back but leaves
        // the panel open.
        Camera.FocusCamera(type);
        if (current?.Type == type) return;
        current?.HidePanel();
        foreach (var (other, button) in Types)
            button.Image!.Picture = Picture.Load(other == type ? "ui/panels/slot-selected" : "ui/panels/slot-normal");
        current = Panels.FirstOrDefault(panel => panel.Type == type);
        current?.ShowPanel();
    }
}
