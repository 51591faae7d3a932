namespace Game.Reception.Arcade;

/// <summary>Lights that go up and down in the beat.</summary>
sealed class Pulses : Component
{
    public float Least { get; init; } = 0.5f;
    public float Seconds { get; init; } = 0.49f;

    protected override void OnEnable() =>
        Node.Require<Sprite>().FadeTo(Least, Seconds).From(1).With(Ease.InOutSine).Loop(-1, LoopMode.BackAndForth);
}
