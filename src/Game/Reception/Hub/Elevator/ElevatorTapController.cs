namespace Game.Reception.Hub;

/// <summary>Shows the floors after a tap on the cabin, or on the numbers above it, if there is anybody who could ride.</summary>
public sealed class ElevatorTapController : Component, ITapIndexPrioryty.IPointerClickHandler
{
    /// <summary>True for the numbers above the doors. The cabin wins where the finger touches both.</summary>
    public bool IsNumbers { get; init; }

    public int HitIndexTap => IsNumbers ? -3 : -2;

    public event Action? OnElevatorTap, OnOtherTap;

    protected override void OnEnable() => HitChecker.endTap += Tap;

    protected override void OnDisable() => HitChecker.endTap -= Tap;

    void Tap()
    {
        if (Node.Get<Collider>() is not { Enabled: true } || !(TutorialForElevator.MayRide || TutorialForElevator.IsTeaching)) return;
        // a finger that drags the floor along, or carries a doll, has not tapped
        if (ScriptsController.Instance?.hitChecker is not { IsTap: true, dragObject: false } touch) return;
        if (touch.targetElevator != this)
        {
            OnOtherTap?.Invoke();
            Tell("Other");
        }
        else if (ZeroPersonInScene.Instance?.IsZeroPersonInScene() != true)
        {
            OnElevatorTap?.Invoke();
            Tell("Elevator");
        }
    }

    void Tell(string what) =>
        OvraDebug.Game.Log($"ElevatorTapController: On {what} Tap{(IsNumbers ? " = (AB_Elevator_Guidance)" : "")}");
}
