namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A bubble over the water. It grows, floats up while its ring runs out, and tells whether it was tapped or missed.</summary>
sealed class Gesture : Component, IPointerDown
{
    const float TweenDuration = 0.5f, Duration = 5, Radius = 1, RingRadius = 1.06f, Handle = 0.5523f;
    const int RingPoints = 28;

    static readonly Vector2 additionalPosition = new(0, 0.8f);

    static readonly Color lastMoment = Color.Hex("#FF4B3E");

    static readonly ParticleEffect sparks =
        Effects.Sparkles with { Rate = 14, Life = (0.25f, 0.5f), Area = new(0.2f), Size = (0.3f, 0.6f) };

    /// <summary>Once around the bubble from the top, clockwise like the ring.</summary>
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

    Sprite bubble = null!, image = null!;
    Line ring = null!;
    ImageColorProgress ringColor = null!;
    IProgress[] displays = [];
    Tween? size, drift;
    Routine? routine;
    bool isInputActive;

    public event Action<GestureInteractInfo>? OnInteraction;

    public InteractionType InteractionType { get; private set; }

    /// <summary>It can be tapped.</summary>
    public bool IsReady => isInputActive;

    public static Gesture AddTo(Node parent, int order)
    {
        var node = parent.Add("Gesture");
        node.Add(new CircleCollider(Radius) { IsTrigger = true });
        var gesture = new Gesture { bubble = node.Add(new Sprite("pool/bubble", order)) };
        gesture.image = node.Add("Image").Add(new Sprite("floor3/note-2", order + 1));
        gesture.ring = node.Add("Ring").Add(new Line { Width = 0.13f, SortingOrder = order + 2 });
        gesture.ringColor = new(gesture.ring);
        gesture.displays = [gesture.ringColor,
            new ParticleProgress(node.Add("Sparks").Add(new Particles(sparks, order + 3)), node.Add(new CubicBezierSpline(around)))];
        return node.Add(gesture);
    }

    public void Activate(Vector2 place, InteractionType type, float timeMultiplier)
    {
        var (color, images) = kinds[type];
        (InteractionType, isInputActive) = (type, false);
        (Node.WorldPosition, Node.Scale) = (place, default);
        (bubble.Tint, ringColor.Gradient) = (color, [lastMoment, color, color]);
        image.Picture = Picture.Load(Chance.Pick(images));
        image.Node.Scale = new(125 / MathF.Max(image.Picture.Size.X, image.Picture.Size.Y));
        Progress(1);
        size?.Kill();
        size = Node.ScaleTo(1, TweenDuration).With(Ease.OutBack).OnDone(() =>
        {
            isInputActive = true;
            drift = Node.MoveTo(place + additionalPosition, Duration / timeMultiplier).With(Ease.Linear);
            routine = Run(CountDown(Duration / timeMultiplier));
        });
    }

    IEnumerator CountDown(float seconds)
    {
        for (var time = 0f; time < seconds; time += Time.Delta)
        {
            Progress(1 - time / seconds);
            yield return null;
        }
        Finish(InteractionAction.Miss);
    }

    /// <param name="share">Of its time that is left.</param>
    void Progress(float share)
    {
        foreach (var display in displays) display.Progress = share;
        var count = Math.Max(1, (int)MathF.Ceiling(RingPoints * share));
        ring.SetPoints(Enumerable.Range(0, count + 1).Select(i => MathF.Tau * MathF.Min(share, i / (float)RingPoints))
            .Select(angle => new Vector2(MathF.Sin(angle), MathF.Cos(angle)) * RingRadius));
    }

    void IPointerDown.OnPointerDown(PointerEvent e)
    {
        if (isInputActive) Finish(InteractionAction.Click);
    }

    void Finish(InteractionAction action)
    {
        Deactivate();
        OnInteraction?.Invoke(new(InteractionType, action, Node.WorldPosition));
    }

    public void Deactivate()
    {
        isInputActive = false;
        drift?.Kill();
        routine?.Stop();
        size?.Kill();
        size = Node.ScaleTo(0, TweenDuration).With(Ease.InBack).OnDone(() => Node.Active = false);
    }
}
