namespace Ovra;

/// <summary>What the hidden menu changes in the sound.</summary>
public static class AudioCoreBridge
{
    public static void ChangeHandleTimeScaleForAudio(bool handle)
    {
        foreach (var group in AudioControllerBase.GetGroups()) group.HandleTimeScale = handle;
    }

    public static void AddMuteMusicToHiddenMenu(Node panel)
    {
        if (AudioControllerBase.GetGroup(AudioGroupSettings.MUSIC) is { } music)
            CanvasConstructor.AddToggle(panel, "Enable Music", !music.IsMuted(), (_, isOn) => music.Mute(!isOn));
    }
}
