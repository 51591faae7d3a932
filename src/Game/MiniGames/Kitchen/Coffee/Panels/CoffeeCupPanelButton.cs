using Game.MiniGames.Kitchen.Coffee.Data;

namespace Game.MiniGames.Kitchen.Coffee.Panels;

/// <summary>A cup on the panel. It can be tapped, or pulled out while it isn't chosen.</summary>
sealed record CoffeeCupPanelButton(CoffeeCupData Data, DragNDropButton DragNDropButton)
{
    readonly ISelectable selectable = DragNDropButton.Node.GetBelow<ISelectable>()!;

    public void SetSelected(bool selected)
    {
        selectable.SetSelected(selected);
        if (selected) DragNDropButton.Node.PunchScale(0.12f, 0.35f, 4);
    }
}
