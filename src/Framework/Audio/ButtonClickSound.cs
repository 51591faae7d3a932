namespace Ovra;

/// <summary>The click of a button, heard also in a pause.</summary>
public sealed class ButtonClickSound : PointerClickBase
{
    protected override void Click(PointerEvent e) => Play();

    public static void Play() => AudioControllerBase.Play(OvraSettings.settings.click_btn_sound).IgnorePause().Start();
}
