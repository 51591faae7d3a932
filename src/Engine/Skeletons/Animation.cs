namespace Engine.Skeletons;

/// <summary>Something that an animation reports when it gets there, such as a step or a throw.</summary>
public readonly record struct Moment(string Name, float Time);

/// <summary>One movement of a skeleton, as its data file describes it for one view.</summary>
public sealed class Animation
{
    public required string Name { get; init; }

    /// <summary>Seconds.</summary>
    public required float Duration { get; init; }

    /// <summary>Whether it is made to go round and round.</summary>
    public bool Loops { get; init; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<Moment> Moments { get; init; } = [];

    /// <summary>How fast the ground passes below it, in units a second at full size: walk at this speed and no foot slides.</summary>
    public float GroundSpeed { get; init; }

    /// <summary>What the hands hold and where it takes place: "near" → "cup", "place" → "chair".</summary>
    public IReadOnlyDictionary<string, string> Needs { get; init; } = new Dictionary<string, string>();

    /// <summary>How the hands hold things.</summary>
    public string? Grip { get; init; }

    internal BoneKeys[] Bones { get; init; } = [];
    internal StepKeys[] Slots { get; init; } = [];
    internal StepKeys? Order { get; init; }

    public override string ToString() => Name;
}
