using Game.Reception.Dolls.Wishes;

namespace Game.Reception.Activities;

/// <summary>Something on a floor that a doll or the player uses. To places, dolls are such things, too.</summary>
public abstract class Activity : Component
{
    public ActivityType ActivityType { get; set; } = ActivityType.NONE;

    /// <summary>The cabinet to which the thing belongs. Nobody wishes for things of a closed one.</summary>
    public CabinetType CabinetType { get; init; }

    public WishActivityType WishActivityType { get; init; }

    /// <summary>The number of the thing, where there are several of a kind.</summary>
    public int ID { get; set; }

    /// <summary>True if dolls may wish for the thing.</summary>
    public bool IsForAvatarUsed { get; init; } = true;

    /// <summary>True while the player drags this thing.</summary>
    public bool isThisObject { get; set; }

    public Collider? Collider => field ??= Node.Get<Collider>();

    public Sprite? MainSprite => field ??= Node.Get<Sprite>();

    /// <summary>True if the thing would meet a wish at this place.</summary>
    public virtual bool IsWishedAt(ActivityTaker place) => false;

    /// <summary>The place from which the player has just taken this guest.</summary>
    public ActivityTaker? TakenFrom { get; protected set; }

    /// <summary>True for the guest of a place that has not arrived there yet.</summary>
    public virtual bool IsOnItsWay => false;

    /// <summary>Called when the place to which this guest is on its way has taken somebody else.</summary>
    public virtual void TurnBack() { }

    /// <summary>The area that the thing covers in the world.</summary>
    public virtual Box Outline => MainSprite?.WorldBounds ?? new(Node.WorldPosition, Node.WorldPosition);

    /// <param name="taker">The place where the thing is put to use; null for a thing that was tapped.</param>
    public abstract void Action(ActivityTaker? taker);

    /// <summary>Ends the use of the thing.</summary>
    public abstract void BreakAction(ActivityTaker? taker);

    public void EnableCollider(bool on) => _ = Collider?.Enabled = on;

    /// <summary>Shows or hides all pictures on the node and below it.</summary>
    public static void ShowImages(Node node, bool show)
    {
        foreach (var picture in node.AllBelow<Sprite>()) picture.Enabled = show;
    }
}
