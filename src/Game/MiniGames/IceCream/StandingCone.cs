namespace Game.MiniGames.IceCream;

/// <summary>
/// One of the parlour's cones in its little stand. The node is the stand's foot. Things in the cone are drawn in front of it.
/// </summary>
/// <param name="order">The sorting order among the things on the table.</param>
sealed class StandingCone(int id, int order) : Component
{
    /// <summary>The number of cones to choose from.</summary>
    public const int Kinds = 6;

    /// <summary>The first sorting order for things in the cone.</summary>
    public const int Inside = 3;

    static readonly StageArt art = Parlour.Art;

    Sprite shadow = null!;

    /// <summary>The cone's mouth, from the foot.</summary>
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
