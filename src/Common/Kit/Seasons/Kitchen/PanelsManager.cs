namespace Common.Kit.Seasons.Kitchen;

/// <summary>The panels at the edges of the kitchen, which come and go together.</summary>
public sealed class PanelsManager : Component
{
    /// <summary>The counter of the feast's currency.</summary>
    public required ShowHideState Resource { get; init; }

    /// <summary>The panel with the tools; null if the game opens its panels by itself.</summary>
    public PanelMover? InstrumentPanel { get; set; }

    /// <summary>The canvas for the choice before the game begins.</summary>
    public required Node Variants { get; init; }

    public required bool NeedVariants { get; init; }

    protected override void OnCreate() => ShowVariantCanvas(NeedVariants);

    public void Show()
    {
        Resource.Show();
        InstrumentPanel?.ShowPanel();
    }

    public void Hide()
    {
        Resource.Hide();
        InstrumentPanel?.HidePanel();
    }

    public void ShowVariantCanvas(bool visible) => Variants.Active = visible;
}
