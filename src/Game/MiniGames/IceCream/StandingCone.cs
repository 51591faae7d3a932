using Game.Kit.Motion;

namespace Game.MiniGames.IceCream;

/// <summary>
/// One of the parlour's cones in its little stand. Its node is the stand's foot; what comes into the cone is drawn in front of it.
/// </summary>
/// <param name="order">Of all of it among the things on the table.</param>
sealed class StandingCone(int id, int order) : Component
{
    /// <summary>How many there are to choose from.</summary>
    public const int Kinds = 6;

    /// <summary>Orders of drawing from here on are free.</summary>
    public const int Inside = 3;

    static readonly StageArt art = Parlour.Art;

    Sprite shadow = null!;

    /// <summary>Where the cone opens, from the foot.</summary>
    public static Vector2 Mouth => art.Point("holder-back", "cone");

    protected override void OnPlaced()
    {
        if (shadow != null) return;
        Node.Add(new SortingGroup { SortingOrder = order });
        shadow = art.Put(Node, "holder-shadow");
        shadow.Tint = Color.Clear;
        art.Put(Node, "holder-back");
        art.Put(Node, $"cone-{id}", Mouth, 1);
        art.Put(Node, "holder-front", order: 2);
    }

    protected override void OnStart()
    {
        Node.Add<AppearAnimator>().AppearEffect();
        AudioController.PlaySound("SFX_pop_3");
    }

    public Tween ShowShadow() => shadow.FadeTo(1, 0.5f);
}
