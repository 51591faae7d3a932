namespace Engine.Skeletons;

/// <summary>A named moment of an animation that is reported when it is reached, such as a step or a throw.</summary>
public readonly record struct Moment(string Name, float Time);

/// <summary>One movement of a skeleton, as its data file describes it for one view.</summary>
public sealed class Animation
{
    public required string Name { get; init; }

    /// <summary>The length in seconds.</summary>
    public required float Duration { get; init; }

    /// <summary>Whether the animation is made to be repeated without end.</summary>
    public bool Loops { get; init; }

    /// <summary>The named moments in the order of their times.</summary>
    public IReadOnlyList<Moment> Moments { get; init; } = [];

    /// <summary>
    /// The speed at which the ground passes below the figure, in units a second at full size: at this walking speed no foot slides.
    /// </summary>
    public float GroundSpeed { get; init; }

    /// <summary>The things that the animation needs in the hands or around the figure: "near" → "cup", "place" → "chair".</summary>
    public IReadOnlyDictionary<string, string> Needs { get; init; } = new Dictionary<string, string>();

    /// <summary>The name of the <see cref="Grip"/> by which the hands hold things; null keeps the usual one.</summary>
    public string? Grip { get; init; }

    internal BoneKeys[] Bones { get; init; } = [];
    internal StepKeys[] Slots { get; init; } = [];
    internal StepKeys? Order { get; init; }

    public override string ToString() => Name;
}
