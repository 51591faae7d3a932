namespace Ovra;

/// <summary>A component that handles the clicks of the button on its node.</summary>
public abstract class ButtonClickHandler : Component
{
    protected Button button => Node.Require<Button>();

    protected override void OnCreate() => button.Clicked += OnButtonClick;

    protected abstract void OnButtonClick();
}
