namespace Ovra;

/// <summary>A node's own source of sound: its sound ends when the node is destroyed.</summary>
public sealed class AudioSource : Component
{
    internal PlayingSound? Playing { get; set; }

    protected override void OnDestroy() => Playing?.Stop();
}
