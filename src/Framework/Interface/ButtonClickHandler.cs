namespace Ovra;

/// <summary>What a button does, as a component beside it.</summary>
public abstract class ButtonClickHandler : Component
{
    protected Button button => Node.Require<Button>();

    protected override void OnCreate() => button.Clicked += OnButtonClick;

    protected abstract void OnButtonClick();
}
