namespace Game.Reception.Roof;

/// <summary>Lets a tree's crown sway from side to side for ever. Each crown begins at a moment of its own.</summary>
public sealed class TreeWindDelayedActivator(bool windGoRight) : Component
{
    /// <summary>The degrees by which the crown sways to each side.</summary>
    public required float Sway { get; init; }

    protected override void OnStart()
    {
        Node.Rotation = windGoRight ? Sway : -Sway;
        Node.TurnTo(-Node.Rotation, FloorRoofGameplayIndents.WindAnimationDuration)
            .With(Ease.InOutSine).After(FloorRoofGameplayIndents.GetWindStartDelay).Loop(mode: LoopMode.BackAndForth);
    }
}
