using Game.Reception.Dolls;

namespace Game.Reception.Activities.Places;

public enum Posture { Stands, Sits, SitsDeep }

/// <summary>How a doll leaves a place.</summary>
public enum Leaving { GetsUp, StepsOff, WalksOn }

/// <summary>What dolls do on places of a kind. All kinds stand in <see cref="PlaceKinds"/>.</summary>
public sealed record PlaceKind(Posture Posture, Leaving Leaving)
{
    /// <summary>What it does there. None: it rests, or does what the place itself says.</summary>
    public Func<PersonageAnimations, string[]>? Animation { get; init; }

    /// <summary>Seconds that each round of it lasts longer.</summary>
    public float Pause { get; init; }

    public bool HasProp { get; init; }
    public bool TakesShoesOff { get; init; }

    /// <summary>How long it takes to meet a wish for it.</summary>
    public float WishSeconds { get; init; } = 4;

    /// <summary>Heard at a moment of the doll's animation.</summary>
    public (string Moment, string Sound)? Heard { get; init; }

    /// <summary>When the doll gets on.</summary>
    public string Sound { get; init; } = "sfx_sit_on_the_sofa";

    /// <summary>A met wish is enjoyed in silence.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>A place of a cabinet: its master talks, and its game can be played.</summary>
    public bool IsEntry { get; init; }

    /// <summary>A doll is glad to be there, whether it had wished for that or not.</summary>
    public bool Delights { get; init; }

    /// <summary>Seconds until the game begins by itself. None: as long as the master talks.</summary>
    public float? PlayDelay { get; init; }

    /// <summary>The doll leaves by itself after so many seconds.</summary>
    public float? Stay { get; init; }

    /// <summary>Who is here stays until the player takes it away. Elsewhere a doll gets up when it has had enough.</summary>
    public bool KeepsGuests { get; init; }

    /// <summary>For places that take more than these data.</summary>
    public Func<PersonageController, ITakerState>? Play { get; init; }
    public Func<PersonageController, ITakerState>? Break { get; init; }
}
