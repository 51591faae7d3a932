namespace Common.Characters.Dressing;

/// <summary>The panel with all things of one kind, which slides in from the left.</summary>
public sealed class ClothCreateController : Component
{
    const float Seconds = 0.5f;

    Tween? slide;

    public required TypeSetOnPersItems Type { get; init; }
    public required IReadOnlyList<Cloth> Clothes { get; init; }
    public required float Width { get; init; }

    protected override void OnCreate() => HidePanel();

    public void ShowPanel() => slide = Node.Frame.MoveTo(default, Seconds);

    /// <summary>Hides the panel at once, without the slide.</summary>
    public void HidePanel()
    {
        slide?.Kill();
        Node.Frame.Position = new(-Width, 0);
    }

    public void ShowClothesByPersonageType(OriginalDollType personageType, bool show)
    {
        foreach (var cloth in Clothes)
            if (cloth.PersonageType == personageType) cloth.Node.Active = show;
    }
}
