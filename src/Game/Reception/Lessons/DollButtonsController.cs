namespace Game.Reception.Lessons;

/// <summary>A group of buttons, of which a lesson needs only one at a time.</summary>
public sealed class DollButtonsController(params IReadOnlyList<Button> buttons)
{
    public void OffButtons() => Enable(false);

    public void OnButtons() => Enable(true);

    public void ActivateButton(int index) => buttons[index].Interactable = true;

    void Enable(bool on)
    {
        foreach (var button in buttons) button.Interactable = on;
    }
}
