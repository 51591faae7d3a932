/*
 * Swaps the icon's picture each time the selection is set.
 */
namespace Game.Kit.Panels;

/// <summary>Shows another picture while it is chosen.</summary>
public sealed class SelectedIconChanger : Component, ISelectable
{
    public required Image Icon { get; init; }
    /// <summary>
    /// A new value doesn't redraw the icon; it shows with the next SetSelected(false).
    /// </summary>
    public required Picture DefaultSprite { get; set; }
    public required Picture SelectedSprite { get; init; }

    public bool IsSelected { get; private set; }

    public void SetSelected(bool value)
    {
        IsSelected = value;
        Icon.Picture = value ? SelectedSprite : DefaultSprite;
    }
}
