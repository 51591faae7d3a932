namespace Common.Kit.Motion;

/// <summary>The node floats around its place on a random way.</summary>
public sealed class Levitation : Component
{
    /// <summary>The box around the node's place within which it floats.</summary>
    public Box Range { get; init; } = new(new(-0.1f, -0.15f), new(0.1f, 0.15f));

    /// <summary>The smallest and largest turn, in degrees.</summary>
    public (float From, float To) Turn { get; init; } = (-4, 4);

    public float StepTime { get; init; } = 1.5f;

    protected override void OnEnable() => Run(Float());

    IEnumerator Float()
    {
        var rest = Node.Position;
        while (true)
        {
            Node.TurnTo(Chance.Range(Turn.From, Turn.To), StepTime).With(Ease.InOutSine);
            var goal = rest + new Vector2(Chance.Range(Range.Min.X, Range.Max.X), Chance.Range(Range.Min.Y, Range.Max.Y));
            yield return Node.MoveLocalTo(goal, StepTime).With(Ease.InOutSine).Loop(2, LoopMode.BackAndForth);
        }
    }
}
