using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Activities.Items;

/// <summary>What things of a kind are to the player and to dolls. <see cref="ItemKinds"/> lists all kinds.</summary>
/// <param name="Wish">The wish that such a thing meets.</param>
/// <param name="Use">What a doll does with the thing; null if it shakes its head.</param>
public sealed record ItemKind(WishActivityType Wish = WishActivityType.NONE, ItemUse? Use = null)
{
    public string PickUpSound { get; init; } = "sfx_whoosh";

    /// <summary>The sound when a place takes the thing.</summary>
    public string GivenSound { get; init; } = "";

    /// <summary>True if the thing can be seen on its place, and be dragged off again.</summary>
    public bool StaysInSight { get; init; }

    /// <summary>True if no place takes the thing.</summary>
    public bool IsOnlyForPlayer { get; init; }

    /// <summary>How the thing is held on a place that keeps it in sight.</summary>
    public (Vector2 Position, float Tilt) Held { get; init; }

    /// <summary>The thing's size on such a place, as a share of that in the player's hand.</summary>
    public float HeldScale { get; init; } = 1;

    /// <summary>The thing's picture, sound and particles while it is carried.</summary>
    public string CarriedPicture { get; init; } = "";
    public string CarriedSound { get; init; } = "";
    public ParticleEffect? Trace { get; init; }

    /// <summary>The angle to which the thing turns in the player's hand; null for none.</summary>
    public float? CarriedTilt { get; init; }

    /// <summary>What has to be below the thing for its sound and particles; null for anything.</summary>
    public Predicate<Collider>? WorksOn { get; init; }

    /// <summary>True for a tool that a doll likes to be touched with. It needn't be taken for that, and the doll laughs.</summary>
    public bool IsWelcome { get; init; }

    /// <summary>True if the thing goes to and fro while it works.</summary>
    public bool Rubs { get; init; }
}
