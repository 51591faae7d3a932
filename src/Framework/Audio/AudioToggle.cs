namespace Ovra;

/// <summary>A switch that silences a group of sounds while it is on. Only the one for all sounds is remembered at the next start.</summary>
public sealed class AudioToggle(AudioToggle.Toggles type) : ToggleButton
{
    const float Pale = 0.35f;

    public enum Toggles { MusicDeprecated, Sounds, Vibro, FX, Music, Voice }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (type == Toggles.MusicDeprecated || (type == Toggles.Vibro && !Vibration.IsAllowPlatform)) Node.Active = false;
    }

    protected override void OnEnable()
    {
        toggle.Set(type switch
        {
            Toggles.Sounds => AudioControllerBase.IsMuted(),
            Toggles.Vibro => !Vibration.IsEnabled(),
            _ => Group?.IsMuted() == true,
        });
        ShowState();
    }

    /// <summary>Shows the button pale while its sounds are off: the small cross on it is easily overlooked.</summary>
    void ShowState() => Node.Get<Image>()?.Tint = Color.White.WithAlpha(toggle.On ? Pale : 1);

    protected override void OnValueChanged(bool val)
    {
        ShowState();
        if (type == Toggles.Sounds) AudioControllerBase.Mute(val, save_prefs: true);
        else if (type == Toggles.Vibro) Vibration.SetEnabled(!val, save_settings: true);
        else Group?.Mute(val);
    }

    AudioStreamContainer? Group => type switch
    {
        Toggles.FX => AudioControllerBase.GetGroup(AudioGroupSettings.FX),
        Toggles.Music => AudioControllerBase.GetGroup(AudioGroupSettings.MUSIC),
        Toggles.Voice => AudioControllerBase.GetGroup(AudioGroupSettings.VOICE),
        _ => null,
    };
}
