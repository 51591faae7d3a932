/*
 * A click flips the current pause, which PauseManager then treats as the player's own.
 */
namespace Ovra;

public sealed class PauseToggleButton : ButtonClickHandler
{
    protected override void OnButtonClick() => PauseManager.TogglePause();
}
