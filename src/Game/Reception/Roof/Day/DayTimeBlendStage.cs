namespace Game.Reception.Roof.Day;

public sealed record SpriteRendererSwitchSettings(Renderer SpriteRenderer, Color BlendColor);

public sealed record ParticlePlayOffSettings(Particles ParticleSystem, bool Play);

/// <param name="Position">In the space of the thing's parent.</param>
public sealed record MovingBlendingSettings(Node Object, Vector2 Position);

public sealed record SpriteBlendSettings(Sprite SpriteRenderer, Picture SpriteToBlend);

/// <summary>How the whole floor looks at one time of the day.</summary>
/// <param name="Name">Stored for the next visit, so it stays as it is.</param>
/// <param name="ButtonIcon">On the button while this is what the next press brings.</param>
public sealed record DayTimeBlendStage(string Name, Picture ButtonIcon)
{
    public List<SpriteRendererSwitchSettings> BlendingColors { get; } = [];
    public List<ParticlePlayOffSettings> BlendingParticles { get; } = [];
    public List<MovingBlendingSettings> BlendingMovings { get; } = [];
    public List<SpriteBlendSettings> BlendingSprites { get; } = [];

    /// <summary>What else begins with it, such as the lamps.</summary>
    public Action? CallbackOnBlendStart { get; init; }
}
