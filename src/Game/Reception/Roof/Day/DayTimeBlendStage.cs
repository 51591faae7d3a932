namespace Game.Reception.Roof.Day;

public sealed record SpriteRendererSwitchSettings(Renderer SpriteRenderer, Color BlendColor);

public sealed record ParticlePlayOffSettings(Particles ParticleSystem, bool Play);

/// <param name="Position">The place to which the thing moves, in the space of its parent.</param>
public sealed record MovingBlendingSettings(Node Object, Vector2 Position);

public sealed record SpriteBlendSettings(Sprite SpriteRenderer, Picture SpriteToBlend);

/// <summary>How the whole floor looks at one time of the day.</summary>
/// <param name="Name">The stage's name, which is stored for the next visit and therefore stays as it is.</param>
/// <param name="ButtonIcon">The icon on the button while the next press brings this stage.</param>
public sealed record DayTimeBlendStage(string Name, Picture ButtonIcon)
{
    public List<SpriteRendererSwitchSettings> BlendingColors { get; } = [];
    public List<ParticlePlayOffSettings> BlendingParticles { get; } = [];
    public List<MovingBlendingSettings> BlendingMovings { get; } = [];
    public List<SpriteBlendSettings> BlendingSprites { get; } = [];

    /// <summary>Called when the stage begins, for changes that aren't listed here, such as the lamps'.</summary>
    public Action? CallbackOnBlendStart { get; init; }
}
