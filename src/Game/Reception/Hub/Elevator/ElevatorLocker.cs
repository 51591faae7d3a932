using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>Keeps an elevator closed until its key is found.</summary>
public sealed class ElevatorLocker : Component
{
    const float BeforeOpening = 0.3f;

    public required ElevatorController elevatorController { get; init; }
    public required ElevatorKeyController key { get; set; }

    /// <summary>The key that lies nearer to the doors, for the variant in which the elevator is easier to find.</summary>
    public required ElevatorKeyController ABkey { get; init; }

    public required ElevatorLock lockController { get; init; }

    /// <summary>The collider of the cabin as a place for dolls.</summary>
    public required Collider elevatorActivityCollider { get; init; }

    /// <summary>The collider whose taps show the floors.</summary>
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

    /// <summary>Closes the elevator, which the floor has already set up as an open one.</summary>
    protected override void OnStart()
    {
        key.CheckActivation();
        if (lockController.IsOpen) return;
        elevatorController.Doors.Set(open: false);
        elevatorController.Disable_ShadowHint();
        EnableCabin(false);
    }

    /// <summary>Removes the lock. The cabin stays as it is, because it may just be bringing somebody.</summary>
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
