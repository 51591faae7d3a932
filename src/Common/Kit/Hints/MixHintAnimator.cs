namespace Common.Kit.Hints;

/// <summary>A swirl that turns and breathes where the child should stir.</summary>
public sealed class MixHintAnimator : Component
{
    const int Points = 48;
    const float Turns = 1.5f, Radius = 1.1f;

    static readonly Color[] colors = [Color.White.WithAlpha(0.2f), Color.Hex("#FFE27A"), Color.Hex("#FFC52E"), Color.Hex("#F08A2B")];

    /// <summary>Seconds in which the swirl grows from small and pale to large and clear. A full turn takes twice as long.</summary>
    public float Duration { get; init; } = 1;

    public static MixHintAnimator AddTo(Node parent, Vector2 world)
    {
        var swirl = new Node("MixHint");
        swirl.Add(new Line(Enumerable.Range(0, Points).Select(Point))
        {
            Width = 0.08f, EndWidth = 0.34f, Colors = colors, SortingOrder = CommonHintIndents.DefaultFingerOrder,
        });
        parent.Add(swirl);
        swirl.WorldPosition = world;
        swirl.WorldRotation = 0;
        swirl.WorldScale = Vector2.One;
        return swirl.Add<MixHintAnimator>();
    }

    static Vector2 Point(int number)
    {
        var share = number / (Points - 1f);
        return Vector2.UnitX.Turned(-360 * Turns * share) * Radius * (0.25f + 0.75f * share);
    }

    protected override void OnEnable()
    {
        var full = Node.Scale;
        Node.TurnBy(-360, 2 * Duration).With(Ease.Linear).Loop().InRealTime();
        Node.ScaleTo(full, Duration).From(full * 0.6f).BackAndForth().InRealTime();
        var line = Node.Require<Line>();
        line.FadeTo(1, Duration).From(0.7f).BackAndForth().InRealTime();
    }
}
