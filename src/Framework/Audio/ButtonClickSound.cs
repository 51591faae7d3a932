namespace Ovra;

/// <summary>
/// Plays the click of a button, also in a pause, and makes a phone vibrate. Buttons have it by themselves; add this to other things to tap.
/// </summary>
public sealed class ButtonClickSound : PointerClickBase
{
    const int VibrationMilliseconds = 20;

    protected override void Click(PointerEvent e) => Play();

    internal static void Prepare()
    {
        Button.AnyClicked -= Play;
        Button.AnyClicked += Play;
    }

    public static void Play()
    {
        AudioControllerBase.Play(OvraSettings.settings.click_btn_sound).IgnorePause().Start();
        Vibration.Vibrate(VibrationMilliseconds);
    }
}
