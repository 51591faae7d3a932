/*
 * Flips the game's pause state whenever its button is clicked.
 */
namespace Spares.Framework;

public sealed class PauseToggleButton : ButtonClickHandler
{
    protected override void OnButtonClick() => PauseManager.TogglePause();
}
