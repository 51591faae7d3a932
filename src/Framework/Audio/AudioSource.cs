namespace Ovra;

/// <summary>A thing that makes a sound of its own: the sound ends when the thing is gone.</summary>
public sealed class AudioSource : Component
{
    internal PlayingSound? Playing { get; set; }

    protected override void OnDestroy() => Playing?.Stop();
}
