namespace Game.Reception.Hub;

/// <summary>The buttons and counters of a floor, which leave together when a cabinet is entered.</summary>
public sealed class ReceptionUIController : Component
{
    public List<Node> UIToHide { get; } = [];

    public void ShowUIElements(bool show)
    {
        foreach (var element in UIToHide) element.Active = show;
    }
}
