using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Activities.Items;

/// <summary>What things of a kind are to the player and to dolls. All kinds stand in <see cref="ItemKinds"/>.</summary>
/// <param name="Wish">What a doll wishes for when it wants this.</param>
/// <param name="Use">What a doll does with it. None: it shakes its head.</param>
public sealed record ItemKind(WishActivityType Wish = WishActivityType.NONE, ItemUse? Use = null)
{
    public string PickUpSound { get; init; } = "sfx_whoosh";

    /// <summary>When a place takes it.</summary>
    public string GivenSound { get; init; } = "";

    /// <summary>On its place it can be seen, and be dragged off again.</summary>
    public bool StaysInSight { get; init; }

    /// <summary>No place takes it.</summary>
    public bool IsOnlyForPlayer { get; init; }

    /// <summary>How it is held on a place that keeps it in sight.</summary>
    public (Vector2 Position, float Tilt) Held { get; init; }

    /// <summary>What it looks like while it is carried, and what is heard and seen of it.</summary>
    public string CarriedPicture { get; init; } = "";
    public string CarriedSound { get; init; } = "";
    public ParticleEffect? Trace { get; init; }

    /// <summary>It turns in the player's hand.</summary>
    public float? CarriedTilt { get; init; }

    /// <summary>What has to be under it to hear and see that. None: anything.</summary>
    public Predicate<Collider>? WorksOn { get; init; }

    /// <summary>It goes to and fro while it works.</summary>
    public bool Rubs { get; init; }
}
