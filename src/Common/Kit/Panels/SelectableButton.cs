namespace Common.Kit.Panels;

/// <summary>A button of a group in which only the one clicked last shows as chosen.</summary>
public abstract class SelectableButton : Component
{
    static readonly List<SelectableButton> all = [];

    public int GroupID { get; init; }

    public required ISelectable SelectedHighlight { get; init; }

    /// <summary>Does what choosing the button stands for.</summary>
    protected abstract void OnClick();

    public void Click()
    {
        ClickWithoutNotify();
        OnClick();
    }

    /// <summary>Shows the button as chosen, without doing what a click does.</summary>
    public void ClickWithoutNotify()
    {
        foreach (var button in all)
            if (button.GroupID == GroupID) button.SelectedHighlight.SetSelected(button == this);
    }

    protected override void OnCreate()
    {
        all.Add(this);
        if (Node.Get<Button>() is { } button) button.Clicked += Click;
    }

    protected override void OnDestroy() => all.Remove(this);
}
