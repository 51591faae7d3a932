namespace Ovra;

/// <summary>A component that handles the changes of the switch on its node.</summary>
public abstract class ToggleButton : Component
{
    protected Toggle toggle => Node.Require<Toggle>();

    protected override void OnCreate() => toggle.Changed += OnValueChanged;

    public void SetToggle(bool param) => toggle.On = param;

    protected abstract void OnValueChanged(bool val);
}
