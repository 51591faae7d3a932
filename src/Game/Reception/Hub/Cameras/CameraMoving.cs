namespace Game.Reception.Hub;

/// <summary>Lets a finger on empty floor drag the world along like paper. When it lets go, the view runs out a little.</summary>
public sealed class CameraMoving : Component
{
    const float Settled = 0.1f, LongestRun = 5, Smoothing = 0.06f;

    /// <summary>Raised when the view has come to rest after the finger was lifted.</summary>
    public static event Action? fixEnd;

    Vector2 target, grip;
    float pace;
    bool isGliding, canFollow = true, isFingerDown;

    public required ReceptionController Floor { get; init; }

    /// <summary>How fast the view runs out.</summary>
    public float speed { get; init; } = 5;

    /// <summary>True if dragging the floor leaves the row of dolls open.</summary>
    public bool ActivateHidePanel { get; set; }

    public float xMAX => Floor.GetMaxXPosition();
    public float xMIN => Floor.GetMinXPosition();
    public float yMAX => Floor.GetMaxYPosition();
    public float yMIN => Floor.GetMinYPosition();

    /// <summary>True if the view can also go up and down.</summary>
    bool HasHeight => yMAX - yMIN > Settled;

    TestShowButton? Panel => ScriptsController.Instance!.dollListController?.Panel;

    Camera View => field ??= Node.Require<Camera>();

    /// <summary>False while the elevator is taught, because only the lesson moves the view then.</summary>
    internal static bool IsElevatorLearned => !TutorialForElevator.IsTeaching;

    internal static bool MayMove => MainGameController.Instance?.IsTutorialFinidhed() != false && IsElevatorLearned;

    protected override void OnEnable()
    {
        HitChecker.startTap += StartPan;
        HitChecker.drag += Pan;
        HitChecker.endTap += EndPan;
    }

    protected override void OnDisable()
    {
        HitChecker.startTap -= StartPan;
        HitChecker.drag -= Pan;
        HitChecker.endTap -= EndPan;
    }

    public void Stop() => Allow(false);

    public void Play() => Allow(true);

    void Allow(bool allow)
    {
        if (!MayMove) return;
        (isGliding, isFingerDown, canFollow) = (false, false, allow);
    }

    public void InTutorial(bool bottomPanel) => ActivateHidePanel = bottomPanel;

    public void TryShowPanelAvatars()
    {
        if (!ActivateHidePanel) Panel?.Show();
    }

    public bool IsShowPanelAvatars() => Panel is { IsShowPanel: true };

    void StartPan()
    {
        if (!MayMove || !canFollow) return;
        ScriptsController.Instance!.cameraFollow.Stop();
        (isGliding, isFingerDown, pace, grip) = (false, true, 0, HitChecker.Finger);
    }

    void Pan()
    {
        if (!MayMove || !canFollow || !isFingerDown) return;
        if (!isGliding && Pointer.Moved == Vector2.Zero) return;
        if (!ActivateHidePanel && IsShowPanelAvatars()) Panel!.Hide();
        var before = Node.WorldPosition;
        target = Clamp(before + grip - HitChecker.Finger);
        Node.WorldPosition = new(target.X, HasHeight ? target.Y : before.Y);
        pace += ((target.X - before.X) / MathF.Max(Time.Delta, 0.001f) - pace) * MathF.Min(1, Time.Delta / Smoothing);
        isGliding = true;
    }

    void EndPan()
    {
        if (!isFingerDown) return;
        isFingerDown = false;
        if (isGliding) target = Clamp(target + new Vector2(Math.Clamp(pace / speed, -LongestRun, LongestRun), 0));
    }

    protected override void OnLateUpdate()
    {
        if (!canFollow || !isGliding || isFingerDown) return;
        var place = Node.WorldPosition;
        place += (target - place) * (1 - MathF.Exp(-speed * Time.Delta));
        Node.WorldPosition = place with { Y = HasHeight ? place.Y : Node.WorldPosition.Y };
        if (MathF.Abs(place.X - target.X) >= Settled) return;
        isGliding = false;
        fixEnd?.Invoke();
    }

    Vector2 Clamp(Vector2 place) => Floor.ClampView(place);
}
