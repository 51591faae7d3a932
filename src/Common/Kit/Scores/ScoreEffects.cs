namespace Common.Kit.Scores;

/// <summary>
/// Shows points that rise from where they were won, and a spark that carries them to their counter. Add it to a canvas that covers the
/// screen.
/// </summary>
public sealed class ScoreEffects : Component
{
    static readonly ParticleEffect glitter = Effects.Stars with
    {
        Burst = 0,
        Rate = 46,
        Loops = true,
        StaysBehind = false,
        Area = new(0.2f),
        Speed = (0.3f, 1.4f),
        Size = (0.3f, 0.7f),
        Life = (0.25f, 0.5f),
    };

    Pool<Label> numbers = null!;
    Pool<Particles> sparks = null!;

    /// <summary>How far a number rises, in pixels of the layout, and in how many seconds.</summary>
    public Vector2 Rise { get; init; } = new(0, 130);
    public float RiseTime { get; init; } = 0.9f;

    /// <summary>The greatest angle by which a number swings to both sides, in degrees.</summary>
    public float PunchAngle { get; init; } = 15;

    protected override void OnCreate()
    {
        numbers = new(() =>
        {
            var label = Node.AddLabel("", size: 84, name: "Points");
            (label.Outline, label.OutlineWidth, label.Shadow) = (Color.Hex("#7A3FC8"), 7, Label.Ink.WithAlpha(0.35f));
            return label;
        });
        Particles MakeSpark() => Node.AddStage("Spark").Add(new Particles(glitter) { StartsByItself = false });
        sparks = new(MakeSpark) { IsUsed = spark => spark.IsPlaying };
    }

    /// <param name="text">The text to show, such as "5" or "+5".</param>
    public void Float(string text, Vector2 world)
    {
        var label = numbers.GetFreeElement()!;
        var node = label.Node;
        (label.Text, label.Color) = (text, Color.White);
        node.WorldPosition = PlaceOf(node, world);
        new Sequence().Append(node.MoveBy(Rise, RiseTime).With(Ease.InCirc))
            .Join(node.PunchRotation(PunchAngle, RiseTime / 4))
            .Join(label.FadeTo(0, RiseTime).With(Ease.InCirc))
            .OnDone(() => node.Active = false).BoundTo(node);
    }

    /// <param name="to">The goal of the spark, in the world or in the interface.</param>
    /// <param name="arrived">Called when the spark has arrived; not called if it is destroyed on the way.</param>
    public void Fly(Vector2 world, Node to, float seconds = 1, Action? arrived = null)
    {
        var spark = sparks.GetFreeElement()!;
        var node = spark.Node;
        node.WorldPosition = PlaceOf(node, world);
        spark.Play();
        node.MoveTo(Interface.PlaceFor(node, Interface.PlaceOnScreen(to)), seconds).With(Ease.InCirc).OnDone(() =>
        {
            spark.Stop();
            arrived?.Invoke();
        });
    }

    static Vector2 PlaceOf(Node node, Vector2 world) => Interface.PlaceFor(node, Camera.Main!.ToScreen(world));
}
