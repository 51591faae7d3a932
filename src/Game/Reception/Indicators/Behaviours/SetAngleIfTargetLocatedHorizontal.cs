namespace Game.Reception.Indicators.Behaviours;

/// <summary>Turns an arrow one way if the target lies to the left, another way if it lies to the right, and a third way above it.</summary>
public sealed class SetAngleIfTargetLocatedHorizontal : IndicatorBehaviour
{
    public float _angleIfLeft { get; init; }
    public float _angleIfRight { get; init; } = 180;
    public float _angleIfEqual { get; init; } = -90;
    public float _accuracy { get; init; } = 0.1f;

    protected override void Follow()
    {
        var way = Target.X - Place.X;
        Node.Rotation = MathF.Abs(way) < _accuracy ? _angleIfEqual : way < 0 ? _angleIfRight : _angleIfLeft;
    }
}
