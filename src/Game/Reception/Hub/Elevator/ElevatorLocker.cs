using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Keeps an elevator closed until its key is found.</summary>
public sealed class ElevatorLocker : Component
{
    const float BeforeOpening = 0.3f;

    public required ElevatorController elevatorController { get; init; }
    public required ElevatorKeyController key { get; set; }

    /// <summary>Lies nearer to the doors, where the elevator has been made easier to find.</summary>
    public required ElevatorKeyController ABkey { get; init; }

    public required ElevatorLock lockController { get; init; }

    /// <summary>Where dolls are put in.</summary>
    public required Collider elevatorActivityCollider { get; init; }

    /// <summary>What shows the floors.</summary>
    public required Collider elevatorTapCollider { get; init; }

    protected override void OnCreate()
    {
        var isEasier = FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_fix);
        (isEasier ? key : ABkey).Node.Active = false;
        if (isEasier) key = ABkey;
    }

    protected override void OnEnable()
    {
        key.OnTapActivation += UnlockOnTap;
        key.onLoadActivation += UnlockOnLoad;
        lockController.onOpen += OnLockOpen;
    }

    protected override void OnDisable()
    {
        key.OnTapActivation -= UnlockOnTap;
        key.onLoadActivation -= UnlockOnLoad;
        lockController.onOpen -= OnLockOpen;
    }

    /// <summary>The floor has set its elevator up already.</summary>
    protected override void OnStart()
    {
        key.CheckActivation();
        if (lockController.IsOpen) return;
        elevatorController.Doors.Set(open: false);
        elevatorController.Disable_ShadowHint();
        EnableCabin(false);
    }

    /// <summary>The cabin is as it would be without a lock, also when it is just bringing somebody.</summary>
    void UnlockOnLoad(Activity key) => lockController.OpenByLoad();

    void UnlockOnTap()
    {
        var (view, place) = (ScriptsController.Instance!.cameraFollow, elevatorController.Node.WorldPosition);
        view.Stop();
        view.StartMove(place.X, place.Y, useTween: true, useClamp: true);
        EnableCabin(true);
        lockController.TakeKey(key.Node, BeforeOpening);
        Run(OpenSoon());
    }

    IEnumerator OpenSoon()
    {
        yield return Wait.Seconds(BeforeOpening);
        lockController.OpenByTap();
    }

    void OnLockOpen() => elevatorController.CloseDoor(false);

    void EnableCabin(bool on) => elevatorActivityCollider.Enabled = elevatorTapCollider.Enabled = on;
}
