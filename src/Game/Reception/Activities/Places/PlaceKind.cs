using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

public enum Posture { Stands, Sits, SitsDeep }

/// <summary>How a doll leaves a place.</summary>
public enum Leaving { GetsUp, StepsOff, WalksOn }

/// <summary>What dolls do on places of a kind. <see cref="PlaceKinds"/> lists all kinds.</summary>
public sealed record PlaceKind(Posture Posture, Leaving Leaving)
{
    /// <summary>The doll's animations; null if it rests, or does what the place itself says.</summary>
    public Func<PersonageAnimations, string[]>? Animation { get; init; }

    /// <summary>How far from the place's middle the doll's head rests, in units; for dolls that lie.</summary>
    public float HeadX { get; init; }

    /// <summary>The seconds by which each round of the animation lasts longer.</summary>
    public float Pause { get; init; }

    public bool HasProp { get; init; }
    public bool TakesShoesOff { get; init; }

    /// <summary>The seconds that it takes to meet a wish for the place.</summary>
    public float WishSeconds { get; init; } = 4;

    /// <summary>A sound at a moment of the doll's animation.</summary>
    public (string Moment, string Sound)? Heard { get; init; }

    /// <summary>The sound when the doll gets on.</summary>
    public string Sound { get; init; } = "sfx_sit_on_the_sofa";

    /// <summary>True if a met wish is enjoyed in silence.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>True for a place of a cabinet: its master talks, and its game can be played.</summary>
    public bool IsEntry { get; init; }

    /// <summary>True if a doll is glad to be there, whether it had wished for that or not.</summary>
    public bool Delights { get; init; }

    /// <summary>The seconds until the game begins by itself; null for as long as the master talks.</summary>
    public float? PlayDelay { get; init; }

    /// <summary>The seconds after which the doll leaves by itself; null if it stays.</summary>
    public float? Stay { get; init; }

    /// <summary>True if a doll stays until the player takes it away. Elsewhere it gets up when it has had enough.</summary>
    public bool KeepsGuests { get; init; }

    /// <summary>What the doll does on the place, and when it leaves, for places that take more than these data.</summary>
    public Func<PersonageController, ITakerState>? Play { get; init; }
    public Func<PersonageController, ITakerState>? Break { get; init; }
}
