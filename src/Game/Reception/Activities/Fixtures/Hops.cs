namespace Game.Reception.Activities.Fixtures;

/// <summary>Lets its node hop in place, so that it is noticed.</summary>
public sealed class Hops : Component
{
    public const float Height = 0.18f;

    /// <summary>Adds an arrow that hops over a place and points down at it.</summary>
    public static Node AddArrow(Node place, float height, int order)
    {
        var arrow = place.Add("Hint", new(0, height));
        arrow.Add(new Sprite("floor1/hint", order) { Pivot = ArtPoints.Anchor("floor1/hint") });
        arrow.Add(new Hops());
        return arrow;
    }

    float? rest;

    protected override void OnEnable()
    {
        Node.KillTweens();
        Node.Y = rest ??= Node.Y;
        Node.MoveYTo(Node.Y + Height, 0.45f).With(Ease.OutSine).Loop(mode: LoopMode.BackAndForth);
    }
}
