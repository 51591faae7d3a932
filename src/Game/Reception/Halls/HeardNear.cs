namespace Game.Reception.Halls;

/// <summary>Plays a sound as long as it is enabled and its node is there, the louder the nearer the view is.</summary>
public sealed class HeardNear(string sound, float volume) : Component
{
    /// <summary>The distances from the middle of the view at which a thing is heard in full, and no longer heard.</summary>
    const float Near = 3, Far = 30;

    const float FadeSeconds = 0.25f;

    PlayingSound? playing;

    float Volume => volume * ShareOf(Node);

    /// <summary>The share of the full volume: from 1 for a thing in view to 0 for one that is far away.</summary>
    public static float ShareOf(Node thing) =>
        Camera.Main is { } camera
            ? Math.Clamp((Far - Vector2.Distance(camera.Node.WorldPosition, thing.WorldPosition)) / (Far - Near), 0, 1) : 1;

    protected override void OnEnable() => playing = AudioController.PlaySound(sound, volume_override: Volume, loop: true);

    protected override void OnDisable() => playing?.Stop(FadeSeconds);

    protected override void OnUpdate() => playing?.Volume(Volume);
}
