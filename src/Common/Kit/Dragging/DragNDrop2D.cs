namespace Common.Kit.Dragging;

/// <summary>
/// Something that the child can pick up. It follows the finger softly, and only while it is interactable: frozen in the hand, it stays
/// where it is, and letting go then counts for nothing.
/// </summary>
public sealed class DragNDrop2D : Component
{
    const float FollowSeconds = 0.05f;
    const float Stillness = 1e-10f;
    const float TapSeconds = 0.8f;

    /// <summary>Seconds for which a thrown thing would fly on.</summary>
    const float ThrowSeconds = 0.2f;

    /// <summary>
    /// A drag shorter than this is a flick, in which the item hardly follows the finger. So it is thrown as quickly as the finger moved.
    /// </summary>
    const float FlickSeconds = 0.3f, ShortestFlick = 0.05f;

    /// <summary>The longest time of a flight in seconds, and the speed of shorter ones in units a second.</summary>
    const float FlightSeconds = 0.5f, FlightSpeed = 12;

    /// <summary>The longest way of a finger that has only tapped, in pixels of a screen that is 1080 pixels high.</summary>
    const float Slack = 30;

    /// <summary>Where the item is. One that has flown to its place is at rest there when it is enabled again, or disabled.</summary>
    enum State { AtRest, InHand, GoingBack, Flying }

    Camera? raycastCamera;
    double shownAt;
    Tween? flight;
    Vector2 velocity, lastPosition, backPosition, pressed;
    double pressedAt;

    /// <summary>The node to which the item's place belongs. It may move, as a tray does when the window changes.</summary>
    Node? backParent;

    public event Action? OnStartDrag, OnEndDrag;

    /// <summary>Called when the item is back at its place and can be taken again.</summary>
    public event Action? OnReturnedBack;
    public event Action<bool>? OnEnabled;

    State state
    {
        get;
        set
        {
            if (field == State.InHand && value != State.InHand) Pointer.SetFree();
            field = value;
        }
    }

    /// <summary>Whether the child can take and move the item. Locked, it may still be in the hand, frozen there.</summary>
    public bool IsInteractable
    {
        get;
        set
        {
            if (value && !field) shownAt = Time.RealNow;
            field = value;
        }
    } = true;

    /// <summary>
    /// Tells whether the item is needed at a place in the world. A touch there counts as a tap on the item, so that small children needn't
    /// aim at it.
    /// </summary>
    public Func<Vector2, bool>? IsNeededAt { get; set; }

    /// <summary>The item's distance from the finger, so that the hand doesn't cover it.</summary>
    public Vector2 DragOffset { get; set; }

    /// <summary>The area in the world in which the item stays while the finger holds it; null: it follows everywhere.</summary>
    public Box? HeldIn { get; set; }

    /// <summary>The area that the item would cover if it followed the finger everywhere.</summary>
    public Box GraspArea => AreaAt(Grasp);

    /// <summary>Whether the item is held where the finger took it: for large things, and for tools with a long handle.</summary>
    public bool KeepsGrip { get; set; }

    public bool IsDragged => state == State.InHand;

    /// <summary>Whether the item comes when it is called: from rest, or on its way back. Held, locked or flying it doesn't.</summary>
    public bool CanCome => IsLive && (state == State.GoingBack || (state == State.AtRest && IsInteractable));

    /// <summary>
    /// Whether the item can only be taken when its turn has come. A finger that goes on after the last step then takes it on its way. Among
    /// several things the child chooses, by a new press.
    /// </summary>
    public bool IsNext { get; set; }

    /// <summary>Whether a finger that has done other work, and moves on, may take the item now.</summary>
    public bool AwaitsFinger => !IsDragged && Pointer.GoesOnTo(shownAt);

    /// <summary>The point to which the pointer leads the item, which follows with a short delay.</summary>
    public Vector2 Goal { get; private set; }

    /// <summary>The area that the item covers at its <see cref="Goal"/>.</summary>
    public Box GoalArea => AreaAt(Goal);

    /// <summary>The area that the item would cover at its <see cref="Landing"/>.</summary>
    public Box LandingArea => AreaAt(Landing);

    /// <summary>The place where the item would land if the child let go now: a quick hand throws it.</summary>
    public Vector2 Landing
    {
        get
        {
            var seconds = (float)(Time.RealNow - pressedAt);
            var way = Camera.ToWorld(Pointer.Position) - Touched;
            return Goal + ThrowSeconds * (seconds < FlickSeconds ? way / MathF.Max(seconds, ShortestFlick) : velocity);
        }
    }

    /// <summary>The place in the world where the finger came down.</summary>
    public Vector2 Touched => Camera.ToWorld(pressed);

    /// <summary>Whether the item was only touched for a moment, not carried anywhere.</summary>
    public bool WasTapped => Time.RealNow - pressedAt < TapSeconds
        && (Pointer.WasTap || Vector2.Distance(Pointer.Position, pressed) < Slack * Screen.Height / 1080);

    /// <summary>Whether the item is dragged and has moved in this frame.</summary>
    public bool IsTransformDragged { get; private set; }

    public string PickUpSound { get; init; } = "pick-up";
    public float ReturnSeconds { get; init; } = CommonIndents.ItemsReturnTime;

    /// <summary>The point to which the pointer leads the item now.</summary>
    Vector2 Finger => HeldIn?.Clamp(Grasp) ?? Grasp;

    Vector2 Grasp => Camera.ToWorld(Pointer.Position) + DragOffset;

    Box AreaAt(Vector2 place)
    {
        var (own, ahead) = (Collider.Bounds, place - Node.WorldPosition);
        return new(own.Min + ahead, own.Max + ahead);
    }

    Collider Collider => field ??= Node.Require<Collider>();

    Camera Camera => raycastCamera ?? Camera.Main!;

    protected override void OnCreate() => SaveCurrentPositionAsReturn();

    protected override void OnEnable() => (Collider.Enabled, shownAt) = (IsInteractable, Time.RealNow);

    protected override void OnDisable()
    {
        LetGo();
        if (Collider.IsAlive) Collider.Enabled = false;
    }

    public void StartDrag(Camera camera)
    {
        raycastCamera = camera;
        BeginDrag();
    }

    public void BeginDrag()
    {
        if (state == State.GoingBack) EnableDrag(true);
        flight?.Kill();
        (pressed, pressedAt) = (Pointer.Position, Pointer.WasFreed ? double.NegativeInfinity : Time.RealNow); // who goes on doesn't tap
        if (KeepsGrip) DragOffset = Node.WorldPosition - Camera.ToWorld(Pointer.Position);
        lastPosition = Node.WorldPosition + DragOffset;
        velocity = default;
        Goal = Node.WorldPosition;
        (state, Pointer.IsHolding) = (State.InHand, true);
        AudioController.PlaySound(PickUpSound);
        OnStartDrag?.Invoke();
    }

    public void EnableDrag(bool enable)
    {
        flight?.Kill();
        if (!IsDragged) state = State.AtRest;
        else if (enable && !IsInteractable && KeepsGrip) GripAnew();
        IsInteractable = enable;
        Pointer.IsHolding |= enable && IsDragged;
        Collider.Enabled = enable;
        OnEnabled?.Invoke(enable);
    }

    /// <summary>
    /// Takes hold of an item that has worked in the hand and moved there by itself. It stays where it is if the finger is on it, and else
    /// comes the shortest way.
    /// </summary>
    void GripAnew() =>
        (DragOffset, velocity) = (Node.WorldPosition - Collider.Bounds.Clamp(Camera.ToWorld(Pointer.Position)), default);

    public void StopDrag()
    {
        if (Pointer.HasGivenWay) pressedAt = double.NegativeInfinity; // it was no tap
        if (IsDragged && IsInteractable) Goal = Finger; // on a slow computer the finger may have come far since the last frame
        LetGo();
        if (IsInteractable) OnEndDrag?.Invoke();
    }

    /// <summary>Does what a tap on the item does, wherever the finger is: the item doesn't jump there.</summary>
    public void Tap(Camera camera)
    {
        StartDrag(camera);
        LetGo();
        StopDrag();
    }

    void LetGo() => (state, IsTransformDragged) = (IsDragged ? State.AtRest : state, false);

    /// <summary>Ends a drag and locks the item. Its collider stays in the way of others.</summary>
    public void DisableDragAndInteractable()
    {
        StopDrag();
        IsInteractable = false;
    }

    /// <summary>Makes the item interactable. If it is still being held, it follows the pointer again.</summary>
    public void ActivateInteractableAndTryStartDrag()
    {
        IsInteractable = true;
        if (IsDragged) BeginDrag();
    }

    /// <summary>Lets the item fly to its place by itself. It can't be taken on the way.</summary>
    public Tween FlyTo(Vector2 place)
    {
        LetGo();
        EnableDrag(false);
        var seconds = Math.Min(FlightSeconds, Vector2.Distance(Node.WorldPosition, place) / FlightSpeed);
        (state, pressedAt) = (State.Flying, double.NegativeInfinity); // a tap is answered with one flight
        return flight = Node.MoveTo(place, seconds).With(Ease.InOutSine);
    }

    public void SaveCurrentPositionAsReturn() => (backParent, backPosition) = (Node.Parent, Node.Position);

    /// <summary>Lets the item glide back to its place. It can't be taken on the way, but called.</summary>
    public void ReturnToBackPosition()
    {
        EnableDrag(false);
        state = State.GoingBack;
        flight = Node.MoveLocalTo(Node.Parent!.FromWorld(backParent!.PointToWorld(backPosition)), ReturnSeconds).OnDone(() =>
        {
            EnableDrag(true);
            OnReturnedBack?.Invoke();
        });
    }

    protected override void OnUpdate()
    {
        if (!IsDragged) return;
        if (IsInteractable) Follow(Finger);
        if (!Pointer.IsDown && !Pointer.WentUp) StopDrag(); // the release was missed, for example while input was off
    }

    /// <summary>Moves the item like a critically damped spring, which works alike at every frame rate.</summary>
    void Follow(Vector2 target)
    {
        const float stiffness = 2 / FollowSeconds;
        var time = Time.Delta;
        Goal = target;
        var way = Node.WorldPosition - target;
        var pull = velocity + way * stiffness;
        var fade = MathF.Exp(-stiffness * time);
        velocity = (velocity - pull * (stiffness * time)) * fade;
        Node.WorldPosition = target + (way + pull * time) * fade;
        IsTransformDragged = Vector2.DistanceSquared(Node.WorldPosition, lastPosition) >= Stillness;
        lastPosition = Node.WorldPosition;
    }
}
