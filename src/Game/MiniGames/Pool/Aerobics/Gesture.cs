/*
 * Takes one reusable bubble through growing, floating and shrinking. AddTo builds its nodes once,
 * and Activate starts each use. When the grow tween is done, it starts the drift and the CountDown
 * routine, which shows the remaining share through Progress. A tap or the end of the countdown
 * leads to Finish, which closes the bubble through Deactivate and then raises OnInteraction. What
 * a tap does depends on isInputActive, isTappedEarly and the collider, so these must change
 * together.
 */
namespace Game.MiniGames.Pool.Aerobics;

/// <summary>
/// A bubble over the water. It grows, floats up while its ring runs out, and reports whether it was tapped or missed. A finger that strokes
/// over it has tapped it. A tap while it still grows counts, too: the bubble then pops as soon as it has grown.
/// </summary>
sealed class Gesture : Component, IPointerDown, IPointerEnter, IQuickTaps
{
    const float TweenDuration = 0.5f, Duration = 5, Radius = 1, RingRadius = 1.06f, Handle = 0.5523f;
    const int RingPoints = 28;

    static readonly Vector2 additionalPosition = new(0, 0.8f);

    /// <summary>
    /// The ring has this colour when no time is left, and the bubble's own from half the time
    /// upwards. With a quarter left, it is midway between the two.
    /// </summary>
    static readonly Color lastMoment = Color.Hex("#FF4B3E");

    static readonly ParticleEffect sparks =
        Effects.Sparkles with { Rate = 14, Life = (0.25f, 0.5f), Area = new(0.2f), Size = (0.3f, 0.6f) };

    /// <summary>The control points of a circle around the bubble, clockwise from the top like the ring.</summary>
    static readonly Vector2[] around = [.. new Vector2[]
    {
        new(0, 1), new(Handle, 1), new(1, Handle), new(1, 0), new(1, -Handle), new(Handle, -1), new(0, -1),
        new(-Handle, -1), new(-1, -Handle), new(-1, 0), new(-1, Handle), new(-Handle, 1), new(0, 1),
    }.Select(point => point * RingRadius)];

    static readonly Dictionary<InteractionType, (Color Color, string[] Images)> kinds = new()
    {
        [InteractionType.Default] = (Color.Hex("#FF8FC4"), ["floor3/note-2", "icons/sparkling-heart", "icons/maracas"]),
        [InteractionType.Timer] = (Color.Hex("#7FE08A"), ["icons/alarm-clock"]),
        [InteractionType.Wrong] = (Color.Hex("#8A7BC8"), ["icons/crab"]),
        [InteractionType.Fun] = (Color.Hex("#FFD34D"), ["icons/party-popper"]),
    };

    Node body = null!;
    Collider touch = null!;
    Sprite bubble = null!, image = null!;
    Line ring = null!;
    ImageColorProgress ringColor = null!;
    IProgress[] displays = [];
    Tween? size, drift;
    Routine? routine;
    bool isInputActive, isTappedEarly;

    public event Action<GestureInteractInfo>? OnInteraction;

    public InteractionType InteractionType { get; private set; }

    /// <summary>Whether the bubble has grown, and its time runs.</summary>
    public bool IsReady => isInputActive;

    /// <summary>Whether the bubble can be tapped.</summary>
    public bool IsOpen => touch.Enabled && !isTappedEarly;

    /// <summary>
    /// Takes four sorting orders from the given one upwards: bubble, picture, ring and sparks. The
    /// gesture joins its node last, with its displays already filled.
    /// </summary>
    public static Gesture AddTo(Node parent, int order)
    {
        var node = parent.Add("Gesture");
        var touch = node.Add(new CircleCollider(Radius) { IsTrigger = true });
        var body = node.Add("Bubble");
        var gesture = new Gesture { touch = touch, body = body, bubble = body.Add(new Sprite("pool/bubble", order)) };
        gesture.image = body.Add("Image").Add(new Sprite("floor3/note-2", order + 1));
        gesture.ring = body.Add("Ring").Add(new Line { Width = 0.13f, SortingOrder = order + 2 });
        gesture.ringColor = new(gesture.ring);
        gesture.displays = [gesture.ringColor,
            new ParticleProgress(body.Add("Sparks").Add(new Particles(sparks, order + 3)), body.Add(new CubicBezierSpline(around)))];
        return node.Add(gesture);
    }

    public void Activate(Vector2 place, InteractionType type)
    {
        var (color, images) = kinds[type];
        (InteractionType, isInputActive, isTappedEarly, touch.Enabled) = (type, false, false, true);
        (Node.WorldPosition, body.Scale) = (place, default);
        (bubble.Tint, ringColor.Gradient) = (color, [lastMoment, color, color]);
        image.Picture = Picture.Load(Chance.Pick(images));
        // Makes the longer side of each picture equally long, whatever its proportions: one of 250
        // by 100 gets the scale 0.5.
        image.Node.Scale = new(125 / MathF.Max(image.Picture.Size.X, image.Picture.Size.Y));
        // Shows a full ring while the bubble grows. A reused one would otherwise still show the
        // share at which it last ended.
        Progress(1);
        size?.Kill();
        size = body.ScaleTo(1, TweenDuration).With(Ease.OutBack).OnDone(() =>
        {
            isInputActive = true;
            drift = Node.MoveTo(place + additionalPosition, Duration).With(Ease.Linear);
            routine = Run(CountDown());
            // An early tap is settled only here, after drift and routine are set, so that
            // Deactivate stops the ones of this use.
            if (isTappedEarly) Finish(InteractionAction.Click);
        });
    }

    IEnumerator CountDown()
    {
        for (var time = 0f; time < Duration; time += Time.Delta)
        {
            Progress(1 - time / Duration);
            yield return null;
        }
        // A bubble that is tapped in time doesn't get here, because Deactivate stops this routine.
        Finish(InteractionAction.Miss);
    }

    /// <param name="share">The share of the bubble's time that is left.</param>
    void Progress(float share)
    {
        foreach (var display in displays) display.Progress = share;
        // At a share of 0.5, 14 segments are drawn. At 0.51 there are 15, and MathF.Min cuts the
        // last one short at the share, so the ring shrinks smoothly. One segment remains even at
        // 0.
        var count = Math.Max(1, (int)MathF.Ceiling(RingPoints * share));
        ring.SetPoints(Enumerable.Range(0, count + 1).Select(i => MathF.Tau * MathF.Min(share, i / (float)RingPoints))
            .Select(angle => new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * RingRadius));
    }

    void IPointerDown.OnPointerDown(PointerEvent e) => Tap();

    void IPointerEnter.OnPointerEnter(PointerEvent e)
    {
        if (Pointer.IsDown && e.Moved != default) Tap(); // one that only rests does nothing
    }

    /// <summary>
    /// While the bubble grows, a tap is only remembered, and the picture wobbles as an answer. A
    /// second early tap does nothing, because IsOpen is false by then.
    /// </summary>
    void Tap()
    {
        if (isInputActive) Finish(InteractionAction.Click);
        else if (IsOpen)
        {
            isTappedEarly = true;
            image.Node.PunchRotation(20, TweenDuration, 3);
        }
    }

    /// <summary>
    /// Closes before it reports, so that taps are already off when the listeners run.
    /// </summary>
    void Finish(InteractionAction action)
    {
        Deactivate();
        OnInteraction?.Invoke(new(InteractionType, action, Node.WorldPosition));
    }

    /// <summary>
    /// GestureSystem calls this directly to clear the water. The bubble then goes without a report,
    /// neither as tapped nor as missed. Touch ends at once, but the node stays active until it has
    /// shrunk.
    /// </summary>
    public void Deactivate()
    {
        isInputActive = touch.Enabled = false;
        drift?.Kill();
        routine?.Stop();
        size?.Kill();
        size = body.ScaleTo(0, TweenDuration).With(Ease.InBack).OnDone(() => Node.Active = false);
    }
}
