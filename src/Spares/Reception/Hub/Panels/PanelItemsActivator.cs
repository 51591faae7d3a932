namespace Spares.Reception.Hub.Panels;

/// <summary>Leads the player through a panel button by button: all off, then one of them on.</summary>
public sealed class PanelItemsActivator : Component
{
    List<Button> buttons = [];

    /// <summary>The buttons directly on the panel, in their order.</summary>
    protected override void OnCreate() => buttons = [.. Node.Children.Select(child => child.Get<Button>()).OfType<Button>()];

    public void DisableAllButtons() => buttons.ForEach(button => button.Interactable = false);

    /// <summary>There may be fewer buttons than that.</summary>
    public void EnableButton(int index)
    {
        if (index >= 0 && index < buttons.Count) buttons[index].Interactable = true;
    }
}
