namespace Common.Kit.Panels;

/// <summary>Shows another picture while the button is chosen.</summary>
public sealed class SelectedIconChanger : Component, ISelectable
{
    /// <summary>Adds the usual pictures of a slot that can be chosen.</summary>
    public static SelectedIconChanger AddTo(Button slot) =>
        slot.Node.Add(new SelectedIconChanger
        {
            Icon = slot.Image!, DefaultSprite = Picture.Load("ui/panels/slot-normal"),
            SelectedSprite = Picture.Load("ui/panels/slot-selected"),
        });

    public required Image Icon { get; init; }
    public required Picture DefaultSprite { get; set; }
    public required Picture SelectedSprite { get; init; }

    public bool IsSelected { get; private set; }

    public void SetSelected(bool value)
    {
        IsSelected = value;
        Icon.Picture = value ? SelectedSprite : DefaultSprite;
    }
}
