/*
 * Starts the main menu's music loop as soon as the component starts, and offers one method for
 * each title sound, to be called when its moment comes.
 */
namespace Game.MainMenu;

/// <summary>The main menu's music, and the sounds of its title.</summary>
public sealed class SoundsPlayer : Component
{
    protected override void OnStart() => AudioControllerBase.PlayMusic("Salon Music 1 Loop");

    public void PlayButtonsSound() => AudioController.PlaySound("sfx_beauty_salon");

    public void PlayTitleSound() => AudioController.PlaySound("sfx_title");

    public void PlayConfettiSound() => AudioController.PlaySound("sfx_flash_confetti");

    public void PlayBtnPlaySound() => AudioController.PlaySound("sfx_button_play");
}
