using Game.Reception.Dolls;

namespace Game.Reception.Activities.Items;

/// <summary>What a doll does with a thing that it is given.</summary>
/// <param name="Seconds">How long the doll is busy.</param>
/// <param name="Standing">The animations of a standing doll.</param>
/// <param name="Seated">The animations on a seat; null if the doll gets up first.</param>
public sealed record ItemUse(float Seconds, Func<PersonageAnimations, string[]> Standing,
    Func<PersonageAnimations, string[]>? Seated = null)
{
    /// <summary>The sound that is repeated during the use, and the seconds until it begins.</summary>
    public string Sound { get; init; } = "";
    public float SoundDelay { get; init; }

    /// <summary>What the doll holds during the use: usually the thing itself; null for nothing.</summary>
    public ActivityType? Prop { get; init; }

    /// <summary>True if the doll only holds the thing, and does something else meanwhile.</summary>
    public bool IsCarried { get; init; }

    /// <summary>What the doll takes off during the use because it is in the way, such as glasses.</summary>
    public ItemType? TakesOff { get; init; }

    /// <summary>
    /// True for a place of the floor where dolls can't use the thing. Asked before the wish counts as met; a doll that wishes for the thing
    /// doesn't stroll there.
    /// </summary>
    public Predicate<Vector2>? IsRefusedAt { get; init; }

    /// <summary>Where the thing is used. Let go there, it goes to a doll nearby; null for a thing that is only given to dolls.</summary>
    public Box? Area { get; init; }

    /// <summary>What the doll does during the use, and when the thing is taken away, for uses that take more than these data.</summary>
    public Func<PersonageController, IActivityState>? Play { get; init; }
    public Func<PersonageController, IActivityState>? Break { get; init; }
}
