namespace Game.Reception.Activities.Fixtures;

/// <summary>Hops in place, to be noticed.</summary>
public sealed class Hops : Component
{
    protected override void OnEnable()
    {
        Node.KillTweens();
        var rest = Node.Y;
        Node.MoveYTo(rest + 0.18f, 0.45f).With(Ease.OutSine).Loop(-1, LoopMode.BackAndForth);
    }
}
