/*
 * Keeps the chosen flag and applies it to tint and glow only in SetSelected, so until the first
 * call both look as they were built.
 */
namespace Common.Kit.Panels;

/// <summary>Shows a chosen button in another colour, with a glow around it.</summary>
public sealed class SelectedHighlight : Component, ISelectable
{
    public Graphic? HighlightImage { get; init; }
    public Color SelectedColor { get; init; } = Color.White;
    public Color NotSelectedColor { get; init; } = Color.White.WithAlpha(0.6f);
    public Node? Glow { get; init; }

    public bool IsSelected { get; private set; }

    public void SetSelected(bool value)
    {
        // Kept even when image and glow are both null, because SelectableDataButton reads it
        // through ISelectable to skip an option already chosen.
        IsSelected = value;
        if (HighlightImage != null) HighlightImage.Tint = value ? SelectedColor : NotSelectedColor;
        if (Glow != null) Glow.Active = value;
    }
}
