namespace Game.Reception.Halls;

/// <summary>A sound that goes on while its node is there, the louder the nearer the view is.</summary>
public sealed class HeardNear(string sound, float volume) : Component
{
    /// <summary>How far from the middle of the view a thing is heard in full, and not at all.</summary>
    const float Near = 3, Far = 30;

    const float FadeSeconds = 0.25f;

    PlayingSound? playing;

    float Volume => volume * ShareOf(Node);

    /// <summary>From 1 for what is in view to 0 for what is far away.</summary>
    public static float ShareOf(Node thing) =>
        Camera.Main is { } camera
            ? Math.Clamp((Far - Vector2.Distance(camera.Node.WorldPosition, thing.WorldPosition)) / (Far - Near), 0, 1) : 1;

    protected override void OnEnable() => playing = AudioController.PlaySound(sound, volume_override: Volume, loop: true);

    protected override void OnDisable() => playing?.Stop(FadeSeconds);

    protected override void OnUpdate() => playing?.Volume(Volume);
}
