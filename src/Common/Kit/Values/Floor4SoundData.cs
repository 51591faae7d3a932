/*
 * Pairs each sound's file name with the settings for playing it, and starts or stops nothing
 * itself. Sounds holds the shared default set, built once from the initializers below. As the
 * properties can be set only during initialization, another set comes from an object initializer
 * or a with expression, which leaves Sounds unchanged.
 */
namespace Common.Kit.Values;

/// <summary>The sounds of the workshops, on their floor and in their games. The files are in assets/sounds/floor4.</summary>
public sealed record Floor4SoundData
{
    public static readonly Floor4SoundData Sounds = new();

    /// <summary>
    /// The one entry that sets AllowMultiple to false; it is also looped, at a volume of 0.25.
    /// </summary>
    public SoundData AromaMachineLoopSound { get; init; } =
        new("floor4-aroma-machine", Volume: 0.25f, AllowMultiple: false, IsLooped: true);
    public SoundData SmellPerfumeSound { get; init; } = new("floor4-smell-perfume");
    public SoundData PerfumeBottlePlaceSound { get; init; } = new("floor4-perfume-bottle", Volume: 0.6f);
    public SoundData ValveRotateSound { get; init; } = new("floor4-valve");
    public SoundData SprayBonsaiSound { get; init; } = new("floor4-spray-bonsai");
    /// <summary>
    /// Looped like the soil below, while the bonsai spray above keeps the default for IsLooped.
    /// </summary>
    public SoundData WateringBonsaiSound { get; init; } = new("floor4-water-bonsai", IsLooped: true);
    public SoundData SoilFillSound { get; init; } = new("floor4-soil", IsLooped: true);
    public SoundData PowderUseSound { get; init; } = new("floor4-powder");
    public SoundData EyeShadowUseSound { get; init; } = new("floor4-eye-shadow");
    public SoundData BlushUseSound { get; init; } = new("floor4-blush");
    public SoundData CreamUseSound { get; init; } = new("floor4-cream");
    public SoundData LipstickUseSound { get; init; } = new("floor4-lipstick");
    public SoundData RockJumpSound { get; init; } = new("floor4-rock-jump");
    public SoundData RockTakeSound { get; init; } = new("floor4-rock-take");
    public SoundData RockPlaceSound { get; init; } = new("floor4-rock-place");
}
