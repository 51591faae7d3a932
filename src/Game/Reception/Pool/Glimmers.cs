namespace Game.Reception.Pool;

/// <summary>Light that is never quite still.</summary>
sealed class Glimmers : Component
{
    protected override void OnEnable() =>
        Node.Require<Sprite>().FadeTo(0.7f, Chance.Range(0.9f, 1.5f)).From(1).With(Ease.InOutSine).Loop(-1, LoopMode.BackAndForth);
}
