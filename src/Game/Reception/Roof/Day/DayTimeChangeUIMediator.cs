/*
 * Lets DayTimeChangeService block the button while a change runs and afterwards show, with a short
 * punch, the icon of the stage that the next press brings.
 */
namespace Game.Reception.Roof.Day;

/// <summary>The button that brings the next time of the day.</summary>
public sealed class DayTimeChangeUIMediator(Button dayTimeButton, Image icon) : Component
{
    public Button DayTimeButton => dayTimeButton;

    public void BlockButton() => dayTimeButton.Interactable = false;

    public void UnblockButton() => dayTimeButton.Interactable = true;

    public void ChangeButtonIcon(Picture picture)
    {
        icon.Picture = picture;
        dayTimeButton.Node.PunchScale(0.5f, 0.2f, 10).With(Ease.InOutSine);
    }
}
