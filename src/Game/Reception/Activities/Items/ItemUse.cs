using Game.Reception.Dolls;

namespace Game.Reception.Activities.Items;

/// <summary>What a doll does with a thing that it is given.</summary>
/// <param name="Seconds">How long it is busy.</param>
/// <param name="Standing">What it plays.</param>
/// <param name="Seated">The same on a seat; none: it gets up first.</param>
public sealed record ItemUse(float Seconds, Func<PersonageAnimations, string[]> Standing,
    Func<PersonageAnimations, string[]>? Seated = null)
{
    /// <summary>Heard over and over, from so many seconds after the beginning.</summary>
    public string Sound { get; init; } = "";
    public float SoundDelay { get; init; }

    /// <summary>What it holds meanwhile. None: nothing; usually the thing itself.</summary>
    public ActivityType? Prop { get; init; }

    /// <summary>It only holds the thing, and does something else meanwhile.</summary>
    public bool IsCarried { get; init; }

    /// <summary>In the way meanwhile, such as glasses.</summary>
    public ItemType? TakesOff { get; init; }

    /// <summary>Who can't use it here and now. Asked before the wish counts as met.</summary>
    public Predicate<PersonageController>? IsRefused { get; init; }

    /// <summary>For uses that take more than these data: what the doll does instead, and when the thing is taken away.</summary>
    public Func<PersonageController, IActivityState>? Play { get; init; }
    public Func<PersonageController, IActivityState>? Break { get; init; }
}
