namespace Spares.Framework;

/// <summary>Makes the button on its node pause the game, or resume it.</summary>
public sealed class PauseButton(bool pause) : ButtonClickHandler
{
    protected override void OnButtonClick() => PauseManager.SetPause(pause);
}
