/*
 * Plays and stops the roof's sounds through AudioLauncher. Other code reaches it through the
 * static Instance, set in OnCreate and cleared in OnDestroy, and so has to allow for null. The
 * loops of fountain and air start and end with the component, while the other sounds wait for a
 * call.
 */
namespace Game.Reception.Roof;

/// <summary>The sounds of the roof, and the air and water that are always heard there.</summary>
public sealed class RoofSoundService(RoofSoundData data) : Component
{
    /// <summary>The service of the roof; null on other floors.</summary>
    public static RoofSoundService? Instance { get; private set; }

    protected override CreateOrder Order => CreateOrder.Early;

    protected override void OnCreate() => Instance = this;

    protected override void OnStart() => PlayLoopBackgroundSounds();

    protected override void OnDestroy()
    {
        StopLoopBackgroundSounds();
        // Another service may have taken over Instance by now, and its entry must survive the end
        // of this one.
        if (Instance == this) Instance = null;
    }

    public void PlayLoopBackgroundSounds()
    {
        AudioLauncher.PlaySound(data.FountainLoopSound);
        AudioLauncher.PlaySound(data.AmbientLoopSound);
    }

    public void StopLoopBackgroundSounds()
    {
        AudioLauncher.StopSound(data.FountainLoopSound);
        AudioLauncher.StopSound(data.AmbientLoopSound);
    }

    public void FoamCannonWorkSoundPlay(bool play) => Switch(data.FoamCannonWorkSound, play);

    public void PodiumWorkSoundPlay(bool play) => Switch(data.PodiumWorkSound, play);

    public void BubbleGunShotSoundPlay() => AudioLauncher.PlaySound(Chance.Pick(data.BubbleGunShootSounds));

    public void FountainColorChangeSoundPlay() => AudioLauncher.PlaySound(data.FountainColorChangeSound);

    /// <summary>
    /// Serves sounds that last as long as an activity: true starts the sound, false stops it.
    /// </summary>
    static void Switch(SoundData sound, bool play)
    {
        if (play) AudioLauncher.PlaySound(sound);
        else AudioLauncher.StopSound(sound);
    }
}
