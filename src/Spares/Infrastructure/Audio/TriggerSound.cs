namespace Spares.Infrastructure;

/// <summary>A zone that plays a sound while a listener is in it.</summary>
public sealed class TriggerSound(SoundData sound) : Component, ITriggerEnter, ITriggerExit
{
    public void OnTriggerEnter(Collider other)
    {
        if (sound.Name != "" && other.Node.Get<ISoundListener>() != null) AudioLauncher.PlaySound(sound);
    }

    public void OnTriggerExit(Collider other)
    {
        if (sound.Name != "" && other.Node.Get<ISoundListener>() != null) AudioLauncher.StopSound(sound);
    }
}
