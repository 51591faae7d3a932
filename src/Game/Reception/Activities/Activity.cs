using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Activities;

/// <summary>Something on a floor that a doll or the player uses. To places, dolls are such things too.</summary>
public abstract class Activity : Component
{
    public ActivityType ActivityType { get; set; } = ActivityType.NONE;

    /// <summary>Nobody wishes for things of a cabinet that is closed.</summary>
    public CabinetType CabinetType { get; init; }

    public WishActivityType WishActivityType { get; init; }

    /// <summary>Which one, where there are several of a kind.</summary>
    public int ID { get; set; }

    /// <summary>Dolls may wish for it.</summary>
    public bool IsForAvatarUsed { get; init; } = true;

    /// <summary>The player drags this very thing.</summary>
    public bool isThisObject { get; set; }

    public Collider? Collider => field ??= Node.Get<Collider>();

    public Sprite? MainSprite => field ??= Node.Get<Sprite>();

    /// <summary>There it would meet a wish.</summary>
    public virtual bool IsWishedAt(ActivityTaker place) => false;

    /// <summary>What it covers in the world.</summary>
    public virtual Box Outline => MainSprite?.WorldBounds ?? new(Node.WorldPosition, Node.WorldPosition);

    /// <param name="taker">The place where it is put to use; none for what is tapped.</param>
    public abstract void Action(ActivityTaker? taker);

    /// <summary>The use ends.</summary>
    public abstract void BreakAction(ActivityTaker? taker);

    public void EnableCollider(bool on) => _ = Collider?.Enabled = on;

    /// <summary>All pictures on the node and below it.</summary>
    public static void ShowImages(Node node, bool show)
    {
        foreach (var picture in node.AllBelow<Sprite>()) picture.Enabled = show;
    }
}
