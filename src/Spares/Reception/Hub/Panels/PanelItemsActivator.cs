namespace Spares.Reception.Hub.Panels;

/// <summary>Leads the player through a panel button by button: all are switched off, then one of them on.</summary>
public sealed class PanelItemsActivator : Component
{
    List<Button> buttons = [];

    /// <summary>Finds the buttons directly on the panel, in their order.</summary>
    protected override void OnCreate() => buttons = [.. Node.Children.Select(child => child.Get<Button>()).OfType<Button>()];

    public void DisableAllButtons() => buttons.ForEach(button => button.Interactable = false);

    /// <summary>Switches one button on. An index beyond the last one changes nothing.</summary>
    public void EnableButton(int index)
    {
        if (index >= 0 && index < buttons.Count) buttons[index].Interactable = true;
    }
}
