namespace Game.Kit.Motion;

/// <summary>Floats about a place, never twice the same way.</summary>
public sealed class Levitation : Component
{
    /// <summary>How far it may wander from where it is, from and to.</summary>
    public Box Range { get; init; } = new(new(-0.1f, -0.15f), new(0.1f, 0.15f));

    /// <summary>In degrees, from and to.</summary>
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
