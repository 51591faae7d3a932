namespace Ovra;

/// <summary>A button beside it pauses the game, or lets it go on.</summary>
public sealed class PauseButton(bool pause) : ButtonClickHandler
{
    protected override void OnButtonClick() => PauseManager.SetPause(pause);
}
