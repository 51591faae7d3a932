using Game.Reception.Activities;

namespace Game.Reception.Hub;

/// <summary>
/// The key of an elevator, which lies on the floor and sparkles. Floors with cabinets to open have their elevator open from the beginning.
/// </summary>
public sealed class ElevatorKeyController : StationaryActivity
{
    const float hintCheckInteval = 7, hintFirstInteval = 2, HandAbove = 1.5f;

    public ElevatorKeyController() => IsForAvatarUsed = false;

    /// <summary>Raised when an elevator was opened with its key.</summary>
    public static event Action? OnUnlockElevator;

    public event Action? OnTapActivation;

    /// <summary>Raised when the floor begins and needs no key.</summary>
    public event Action<Activity>? onLoadActivation;

    static bool IsTutorialFinished => MainGameController.Instance?.IsTutorialFinidhed() == true;

    protected override void OnStart()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)) StartHint();
    }

    /// <summary>Removes the key when the floor begins, if the floor has cabinets to open.</summary>
    public void CheckActivation()
    {
        if (ScriptsController.Instance?.cabinetsActivationController == null) return;
        if (FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_Guidance)) Preferences.SetInt(TutorialForElevator.ElevatorUnlockedKey, 1);
        ActivateOnLoad();
    }

    /// <summary>Opens the elevator. Until the first lesson is over a tap does nothing, and the next one counts as the first.</summary>
    public override void Action(ActivityTaker? taker)
    {
        if (IsTutorialFinished) ActivateOnTap();
        else isActive = false;
    }

    public void ActivateOnTap()
    {
        Node.Active = false;
        Preferences.SetInt(TutorialForElevator.ElevatorUnlockedKey, 1);
        OnTapActivation?.Invoke();
        OnUnlockElevator?.Invoke();
    }

    public void ActivateOnLoad()
    {
        Node.Active = false;
        onLoadActivation?.Invoke(this);
    }

    /// <summary>Lets a hand point at the key now and then, as long as the key is in view.</summary>
    public void StartHint()
    {
        if (FBRemoteConfig.IsOn(ConfigKey.AB_Elevator_fix) && IsTutorialFinished) Run(Hint());
    }

    IEnumerator Hint()
    {
        yield return Wait.Seconds(hintFirstInteval);
        while (true)
        {
            if (IsInCamera())
                new FingerTutorial(HandGesture.Point(new FingerPlace(Node, new(0, HandAbove)), Directions.Down) with { Loops = 2 }).Play();
            yield return Wait.Seconds(hintCheckInteval);
        }
    }

    public bool IsInCamera() =>
        Camera.Main is { } camera && Node.WorldPosition.X > camera.View.Min.X && Node.WorldPosition.X < camera.View.Max.X;
}
