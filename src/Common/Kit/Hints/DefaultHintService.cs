namespace Common.Kit.Hints;

/// <summary>
/// Shows what to do when the child hesitates, or only taps where nothing answers. Any other touch hides the hint, and it comes back after
/// the next pause. There is one hint at a time: a new request replaces the one before.
/// </summary>
public class DefaultHintService : Component
{
    /// <summary>Seconds for which a thing hops before a hand shows what to do with it.</summary>
    const float HopSeconds = 4;

    /// <summary>How far a ring of cards is pulled to each side of its middle, in pixels of the layout.</summary>
    const float Pull = 320;

    Func<Action>? show;
    Func<bool>? isReady;
    Action? hide;
    float idle;

    /// <summary>The real seconds after which a hint shows if the child does nothing, or only taps where nothing answers.</summary>
    public float Patience { get; set; } = CommonIndents.HintAppearDelay;

    /// <summary>Whether the child has done this before, so that the hint waits three times as long.</summary>
    public bool IsReminder { get; set; }

    /// <summary>Whether hints are held back. The requested hint is kept and shows again later.</summary>
    public bool IsPaused { get; set; }

    /// <summary>The hint service of the node's scene. It is created at the first call.</summary>
    public static DefaultHintService Of(Node node)
    {
        var root = node.Scene!.Root;
        return root.Get<DefaultHintService>() ?? root.Add<DefaultHintService>();
    }

    /// <summary>Shows a hand that taps at a place.</summary>
    public void StartTapHint(Vector2 position) => Ask(() => Repeat(HandGesture.Tap(position)).Stop);

    /// <summary>Shows a hand that taps on a thing in the world or in the interface, and follows it.</summary>
    /// <param name="reveal">Brings the thing into view before the hand comes, in case that the child has scrolled it away.</param>
    public void StartTapHint(Node thing, Action? reveal = null) => Ask(() =>
    {
        reveal?.Invoke();
        return TapOn(thing);
    }, isReady: () => thing.IsLive);

    static Action TapOn(Node thing) => Repeat(HandGesture.Tap(thing)).Stop;

    /// <summary>Shows a hand that presses and holds.</summary>
    public void StartTapNHoldHint(Vector2 position) =>
        Ask(() => Repeat(HandGesture.TapNHold(position, CommonIndents.HintDuration)).Stop);

    /// <summary>Shows a hand that drags from the item to a place, while the item pulses.</summary>
    /// <param name="startOffset">The way from the item's place to the point where the hand takes it.</param>
    public void StartDragNDropHintFor(DragNDrop2D item, Func<Vector2> end, Vector2 startOffset = default) => Ask(() =>
    {
        var hand = Repeat(HandGesture.DragNDrop(CommonIndents.HintDuration, new FingerPlace(item.Node, startOffset), end()));
        var pulse = Pulse(item.Node).Loop().InRealTime();
        return () =>
        {
            hand.Stop();
            pulse.Kill();
        };
    }, isReady: () => item is { IsInteractable: true, IsDragged: false });

    /// <summary>Lets a thing grow and shrink again. Its foot stays where it stands, because a thing that sinks into its table looks cut off.</summary>
    static Tween Pulse(Node thing)
    {
        var foot = thing.Parent!.FromWorld(thing.WorldPosition with { Y = thing.Require<Collider>().Bounds.Min.Y });
        var full = new Sway(Vector2.Max(default, thing.Position - foot), 0, thing.Scale) * CommonHintIndents.PulseScale;
        return thing.SwayAlong(CommonHintIndents.PulseDuration, share => full * ((1 - MathF.Cos(share * MathF.Tau)) / 2));
    }

    public void StartDragNDropHintToDragZone(DragToZone item, DragZoneObject zone, Vector2 startOffset = default) =>
        StartDragNDropHintFor(item.DragNDrop, () => zone.Node.WorldPosition, startOffset);

    /// <summary>Shows a hand that strokes along a way, as to wipe or to cut.</summary>
    public void StartPathHint(IReadOnlyList<Vector2> points, float seconds) => StartPathHint(() => points, seconds);

    /// <param name="points">Returns the points of the way. Called each time when the hand comes, for things that the child moves.</param>
    public void StartPathHint(Func<IReadOnlyList<Vector2>> points, float seconds) =>
        Ask(() =>
        {
            FingerPlace[] way = [.. points()];
            if (way.Length == 0) return () => { };
            return Repeat(HandGesture.Drag(seconds, way) with { Path = PathType.CatmullRom }).Stop;
        });

    /// <summary>Shows a swirl where the child should stir.</summary>
    public void StartMixHint(Vector2 position, Node? parent = null) =>
        Ask(() => MixHintAnimator.AddTo(parent ?? Node, position).Node.Destroy);

    /// <summary>
    /// Lets one of the open items of a panel hop, each time a random one. After a choice, it points at the button that confirms.
    /// </summary>
    /// <param name="confirm">The button that confirms, if it isn't the panel's own.</param>
    public void StartSelectionPanelHint(SelectableItemsPanel panel, Node? confirm = null) =>
        Ask(() => Offer(panel, () => panel.Selected == null ? null : confirm ?? panel.Apply?.Node), isReady: () => panel.Mover.IsShown);

    /// <summary>
    /// Lets one of the items in the open category hop. After a choice there, it points at a category that wasn't open yet, and at last at
    /// the button that confirms everything.
    /// </summary>
    public void StartSelectionPanelHint(CategoryBar bar) => Ask(() =>
    {
        var panel = bar.Panels[bar.Current];
        return Offer(panel, () => panel is { Selected: null, WasUsed: false } ? null : bar.Next);
    }, isReady: () => bar.Current >= 0);

    /// <summary>Shows a hand that pulls a ring of cards along.</summary>
    public void StartCardsHint(CardList cards) => Ask(() => Repeat(
        HandGesture.Drag(1.2f, new FingerPlace(cards.Node, new(Pull, 0)), new FingerPlace(cards.Node, new(-Pull, 0)))).Stop);

    /// <param name="next">Returns what to point at after a choice; null if there is nothing yet.</param>
    Action Offer(SelectableItemsPanel panel, Func<Node?> next)
    {
        var item = panel.PickForHint()?.Node;
        if ((panel.WasUsed || item == null) && next() is { } goOn) return TapOn(goOn);
        if (item == null) return () => { };
        var end = Bounce(item);
        var wait = Tween.Value(0, 1, HopSeconds, _ => { }).InRealTime().BoundTo(Node).OnDone(() =>
        {
            end();
            end = TapOn(next() ?? item);
        });
        return () =>
        {
            wait.Kill();
            end();
        };
    }

    /// <summary>Shows a hand that pulls something out of the panel and takes it to a place.</summary>
    public void StartPullHint(PullPanel panel, DragZoneObject place) => Ask(
        () => panel.PickForHint() is { } thing
            ? Repeat(HandGesture.DragNDrop(CommonIndents.HintDuration, thing, place.Node)).Stop : () => { },
        isReady: () => panel.Mover.IsShown);

    /// <summary>Lets a button change colour and grow, while a hand taps on it.</summary>
    public void StartButtonHint(Node button) => Ask(() =>
    {
        var (hand, highlight) = (TapOn(button), Highlight(button));
        return () =>
        {
            hand();
            highlight();
        };
    });

    /// <summary>Ends the present hint, if there is one.</summary>
    public void CancelHint()
    {
        Hide();
        (show, isReady) = (null, null);
    }

    protected void Ask(Func<Action> show, Func<bool>? isReady = null)
    {
        CancelHint();
        (this.show, this.isReady, idle) = (show, isReady, 0);
    }

    /// <summary>
    /// Tells the scene's hints that the child gets on with its work: for soap, paint and whatever else reads the pointer itself.
    /// </summary>
    public static void SeeWork()
    {
        Pointer.HasMet = true;
        World.Scene?.Root.Get<DefaultHintService>()?.Hide();
    }

    /// <summary>Whether the child does something. Who taps where nothing answers still looks for what to do.</summary>
    protected virtual bool IsTouched => Pointer.IsBusy && !Pointer.IsInVain;

    protected static FingerTutorial Repeat(HandGesture gesture) => FingerTutorial.Repeat(gesture, staysForVainTaps: true);

    protected override void OnDisable() => CancelHint();

    protected override void OnUpdate()
    {
        if (show == null) return;
        if (IsPaused || PauseManager.IsPaused() || IsTouched || Pointer.Wheel != 0 || isReady?.Invoke() == false) Hide();
        else if (hide == null && (idle += Time.RealDelta) >= (IsReminder ? 3 * Patience : Patience) && !Pointer.IsBusy) hide = show();
    }

    void Hide()
    {
        idle = 0;
        hide?.Invoke();
        hide = null;
    }

    /// <summary>Lets a thing hop twice and rest, again and again. Returns the action that ends it.</summary>
    protected static Action Bounce(Node thing)
    {
        const float seconds = 1.7f, hop = 0.45f, height = 22;
        return thing.SwayAlong(seconds, share =>
        {
            var time = share * seconds;
            var way = MathF.Sin(time % hop / hop * MathF.PI);
            return time < 2 * hop ? new(new(0, way * height), 0, new Vector2(-0.06f, 0.1f) * (way - 0.4f)) : default;
        }).Loop().InRealTime().Kill;
    }

    protected static Action Highlight(Node button)
    {
        var highlighter = button.Get<ButtonHintHighlighter>() ?? button.Add<ButtonHintHighlighter>();
        highlighter.StartHighlight();
        return highlighter.CancelHighlight;
    }
}
