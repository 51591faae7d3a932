namespace Game.Reception.Roof;

/// <summary>A crown that sways from side to side for ever. It begins at a moment of its own.</summary>
public sealed class TreeWindDelayedActivator(bool windGoRight) : Component
{
    /// <summary>To each side, in degrees.</summary>
    public required float Sway { get; init; }

    protected override void OnStart()
    {
        Node.Rotation = windGoRight ? Sway : -Sway;
        Node.TurnTo(-Node.Rotation, FloorRoofGameplayIndents.WindAnimationDuration)
            .With(Ease.InOutSine).After(FloorRoofGameplayIndents.GetWindStartDelay).Loop(mode: LoopMode.BackAndForth);
    }
}
