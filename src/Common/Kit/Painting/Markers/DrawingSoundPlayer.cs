namespace Common.Kit.Painting.Markers;

/// <summary>Plays one sound for all strokes of a scene: each stroke continues it where the last one ended.</summary>
public sealed class DrawingSoundPlayer(string sound) : Component
{
    PlayingSound? playing;

    protected override void OnCreate()
    {
        Drawable.OnDrawing += Play;
        Drawable.OnStopDrawing += Pause;
    }

    protected override void OnDestroy()
    {
        Drawable.OnDrawing -= Play;
        Drawable.OnStopDrawing -= Pause;
        if (playing is { IsPlaying: true }) playing.Stop();
    }

    void Play()
    {
        if (playing is { IsPlaying: true }) playing.Pause(false);
        else playing = AudioLauncher.PlaySound(new(sound, IsLooped: true));
    }

    void Pause()
    {
        if (playing is { IsPlaying: true }) playing.Pause(true);
    }
}
