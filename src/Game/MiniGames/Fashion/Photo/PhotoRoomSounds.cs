namespace Game.MiniGames.Fashion.Photo;

/// <summary>Plays the studio's sounds, and its tunes one after another.</summary>
sealed class PhotoRoomSounds : Component
{
    const float Loudness = 0.5f, ParticleDelay = 0.5f;

    static readonly string[] backgroundsSound = ["photo", "fashion"];

    /// <summary>The sound of each backdrop.</summary>
    static readonly string[] particleSound = ["photo-meadow", "photo-beach", "photo-city", "photo-candy", "photo-sea", "photo-moon"];

    protected override void OnCreate() => Run(PlayMusic());

    static IEnumerator PlayMusic()
    {
        while (true)
        {
            yield return AudioController.PlaySound(Chance.Pick(backgroundsSound), StreamGroup.MUSIC);
            AudioControllerBase.ReleaseLeaveMusic();
        }
    }

    static void Play(string clip) => AudioController.PlaySound(clip, volume_override: Loudness);

    public void PanelOpenButtonSound() => Play("sfx_button_open_bottom_panel");

    /// <summary>Plays the sound of a changing backdrop, only once at a time, however quickly the cards pass.</summary>
    public void ChangeBackgroundSound() => PlayAlone("photo-paper");

    public void ChangeFrameSound() => PlayAlone("photo-frame");

    static void PlayAlone(string clip)
    {
        if (!AudioController.IsSoundPlaying(clip, StreamGroup.FX)) Play(clip);
    }

    public void ChangeParticleSound(int background) => Run(async () =>
    {
        await Delay.Seconds(ParticleDelay);
        Play(particleSound[background]);
    });
}
