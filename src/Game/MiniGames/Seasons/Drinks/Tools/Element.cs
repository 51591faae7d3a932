namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>
/// The base of tools and ingredients. One slides in, the child brings it to its target, and near the target it acts by itself. It flies
/// there if it is tapped, if its target is, or if it is let go over the vessel; let go on the way, it returns. Its node needs a collider.
/// </summary>
abstract class Element : Component
{
    const float ReturnSeconds = 1, RingRadius = 0.8f;

    /// <summary>
    /// Half the width of the widest mug with its handle, into which elements go, and the height of its touch area above the ring's middle.
    /// </summary>
    const float MugHalf = 3.2f, VesselTop = 1;

    DragNDrop2D drag = null!;
    DragNDrop2DInputSystem input = null!;
    Tween? way;
    int depth;
    DragZoneObject? ring;
    bool isComplete;

    /// <summary>An element has come, and has to be brought from the node to this place.</summary>
    public static event Action<Node, Vector2>? SetTutorialPosition;

    /// <summary>The child has brought the element, so that no help is needed.</summary>
    public static event Action? StopTutorial;

    /// <summary>The element has begun to change the drink.</summary>
    public event Action? Process;

    /// <summary>Slides the element in and out; null for one that lies on a plate.</summary>
    public MoveSettings? Settings { get; init; }

    public Sprite? Shadow { get; init; }

    /// <summary>The distance from its target at which the element acts.</summary>
    protected virtual float Reach => 2;

    /// <summary>Half the width of the area in which the element may be let go into its vessel.</summary>
    protected virtual float VesselHalf => MugHalf;

    /// <summary>The place where the element acts, in the world.</summary>
    protected Vector2 AnimationPosition { get; private set; }

    /// <summary>Whether the element is acting, and so can't be dragged.</summary>
    protected bool InAnimate { get; private set; }

    /// <summary>The place where the element waits for the child, in its parent's space.</summary>
    protected Vector2 Home { get; private set; }

    /// <summary>The place to which the helping hand leads the element now.</summary>
    protected virtual Vector2 Goal => AnimationPosition;

    /// <summary>The place that shines while the element waits.</summary>
    protected virtual Vector2 Mark => Goal;

    protected override void OnCreate()
    {
        Home = Node.Position;
        depth = Node.Get<SortingGroup>()?.SortingOrder ?? 0;
        drag = Node.Add(new DragNDrop2D
        {
            KeepsGrip = true, IsInteractable = false, IsNext = true, IsNeededAt = place => ring != null && IsAtVessel(place),
        });
        drag.OnStartDrag += Lift;
        drag.OnEndDrag += Return;
    }

    protected override void OnStart() => input = DragNDrop2DInputSystem.Of(Node);

    /// <summary>Runs through the element's use, from its coming to its leaving.</summary>
    /// <param name="process">Called when the element begins to change the drink.</param>
    public async Task Use(Vector2 target, Action? process = null)
    {
        Process += process;
        SetAnimatePosition(target);
        await Show();
        FinishShow();
        await Delay.Until(() => isComplete);
        Process -= process;
        Hide();
    }

    public void SetAnimatePosition(Vector2 target) => (AnimationPosition, isComplete) = (target, false);

    async Task Show()
    {
        if (Settings == null) return;
        AudioController.PlaySound("sfx_help_mode");
        await Settings.ShowElement();
    }

    void Hide()
    {
        Settings?.HideElement();
        if (Settings != null) AudioController.PlaySound("sfx_help_mode");
    }

    protected virtual void FinishShow()
    {
        drag.EnableDrag(true);
        SetTutorialPosition?.Invoke(Node, Goal);
        (ring = DragZoneObject.AddTo(Node.Scene!.Root, Mark, RingRadius, DrinkDepth.Ring)).Show();
    }

    /// <summary>Does the element's work. It ends with <see cref="CompleteElement"/>, or with <see cref="WaitAgain"/>.</summary>
    protected abstract Task DoAction();

    protected void ProcessAction() => Process?.Invoke();

    protected void CompleteElement() => (InAnimate, isComplete) = (false, true);

    /// <summary>Called when a part of the work is done, and the child has to bring the element to the next place.</summary>
    protected void WaitAgain()
    {
        InAnimate = false;
        FinishShow();
    }

    protected virtual bool IsTarget(Vector2 place) => Vector2.Distance(place, AnimationPosition) <= Reach;

    protected override void OnUpdate()
    {
        if (drag.IsDragged && !InAnimate && drag.IsInteractable && IsTarget(Node.WorldPosition)) Act();
    }

    /// <summary>Whether a place in the world is at the shining ring, or on the vessel that stands below it.</summary>
    bool IsAtVessel(Vector2 place) => IsAtVessel(Mark, place, VesselHalf);

    /// <summary>Whether a place in the world is at the mouth of a vessel, or below that.</summary>
    public static bool IsAtVessel(Vector2 mouth, Vector2 place, float half = MugHalf) =>
        MathF.Abs(place.X - mouth.X) < half && place.Y < mouth.Y + VesselTop;

    /// <summary>Changes places with an element that looks alike if the child touches that one, and is in the child's hand then.</summary>
    public void StandInFor(IEnumerable<Element> alike)
    {
        Element? other = null;
        if (ring == null || !drag.CanCome || !input.IsTouched(place => (other = alike.Where(one => one.Covers(place))
            .MinBy(one => Vector2.Distance(one.Node.WorldPosition, place))) != null)) return;
        way?.Kill();
        (Home, other!.Home) = (other.Home, Home);
        (Node.Position, other.Node.Position) = (Home, other.Home);
        (Node.Rotation, other.Node.Rotation) = (other.Node.Rotation, Node.Rotation);
        input.ForciblyDrag(drag);
    }

    bool Covers(Vector2 place) => Node.GetBelow<Sprite>()!.WorldBounds.Contains(place);

    void Act()
    {
        InAnimate = true;
        drag.EnableDrag(false);
        Pointer.SetFree();
        StopTutorial?.Invoke();
        HideRing();
        Run(DoAction);
    }

    void HideRing()
    {
        var last = ring;
        ring = null;
        last?.Hide().OnDone(last.Node.Destroy);
    }

    void Lift()
    {
        way?.Kill();
        StopTutorial?.Invoke();
        SetDepth(DrinkDepth.Held);
        Shadow?.FadeTo(0, 0.2f);
    }

    void Return()
    {
        if (InAnimate || isComplete) return;
        if (IsTarget(drag.Goal)) // the goal counts, because the element follows a quick finger with a short delay
        {
            Act();
            return;
        }
        if (drag.WasTapped || IsAtVessel(drag.Goal)) Fly();
        else GoBack();
    }

    void Fly() => drag.FlyTo(Goal).OnDone(Arrive);

    void Arrive()
    {
        drag.EnableDrag(true);
        if (IsTarget(Node.WorldPosition)) Act();
        else GoBack();
    }

    void GoBack()
    {
        way = GoHome(ReturnSeconds);
        SetTutorialPosition?.Invoke(Node, Goal);
    }

    protected Tween GoHome(float seconds) => Node.MoveLocalTo(Home, seconds).With(Ease.InOutSine).OnDone(() =>
    {
        SetDepth(depth);
        Shadow?.FadeTo(1, 0.3f);
    });

    void SetDepth(int order) => Node.Get<SortingGroup>()?.SortingOrder = order;
}
