namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>
/// A tool or an ingredient. It slides in, the child brings it to its target, and near it the thing acts by itself. Let go on the way, it
/// goes back. Its node needs a collider.
/// </summary>
abstract class Element : Component
{
    const float ReturnSeconds = 1, RingRadius = 0.8f;

    DragNDrop2D drag = null!;
    Tween? way;
    int depth;
    DragZoneObject? ring;
    bool isComplete;

    /// <summary>Something has to be brought from here to there.</summary>
    public static event Action<Node, Vector2>? SetTutorialPosition;

    /// <summary>The child knows the way.</summary>
    public static event Action? StopTutorial;

    /// <summary>The drink begins to change.</summary>
    public event Action? Process;

    /// <summary>What slides it in and out; null for something that lies on a plate.</summary>
    public MoveSettings? Settings { get; init; }

    public Sprite? Shadow { get; init; }

    /// <summary>How near to its target it acts.</summary>
    protected virtual float Reach => 2;

    /// <summary>Where it acts, in the world.</summary>
    protected Vector2 AnimationPosition { get; private set; }

    /// <summary>It can't be dragged while it acts.</summary>
    protected bool InAnimate { get; private set; }

    /// <summary>Where it waits for the child, from its parent.</summary>
    protected Vector2 Home { get; private set; }

    /// <summary>Where the helping hand leads it at this moment.</summary>
    protected virtual Vector2 Goal => AnimationPosition;

    /// <summary>The place that shines while it waits.</summary>
    protected virtual Vector2 Mark => Goal;

    protected override void OnCreate()
    {
        Home = Node.Position;
        depth = Node.Get<SortingGroup>()?.SortingOrder ?? 0;
        drag = Node.Add(new DragNDrop2D { KeepsGrip = true, IsInteractable = false });
        drag.OnStartDrag += Lift;
        drag.OnEndDrag += Return;
    }

    /// <summary>Everything from its coming to its leaving.</summary>
    /// <param name="process">What happens to the drink meanwhile.</param>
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

    /// <summary>Ends with <see cref="CompleteElement"/>, or with <see cref="WaitAgain"/>.</summary>
    protected abstract Task DoAction();

    protected void ProcessAction() => Process?.Invoke();

    protected void CompleteElement() => (InAnimate, isComplete) = (false, true);

    /// <summary>It has done a part of its work, and the child takes it further.</summary>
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

    void Act()
    {
        InAnimate = true;
        drag.EnableDrag(false);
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
        if (IsTarget(drag.Goal)) // it follows a quick finger with a short delay
        {
            Act();
            return;
        }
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
