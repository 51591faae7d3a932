namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A bubble over the water. It grows, floats up while its ring runs out, and tells whether it was tapped or missed.</summary>
sealed class Gesture : Component, IPointerDown
{
    const float TweenDuration = 0.5f, Duration = 5, Radius = 1, RingRadius = 1.06f;
    const int RingPoints = 28;

    static readonly Vector2 additionalPosition = new(0, 0.8f);

    static readonly Dictionary<InteractionType, (Color Color, string[] Images)> kinds = new()
    {
        [InteractionType.Default] = (Color.Hex("#FF8FC4"), ["floor3/note-2", "icons/sparkling-heart", "icons/maracas"]),
        [InteractionType.Timer] = (Color.Hex("#7FE08A"), ["icons/alarm-clock"]),
        [InteractionType.Wrong] = (Color.Hex("#8A7BC8"), ["icons/crab"]),
        [InteractionType.Fun] = (Color.Hex("#FFD34D"), ["icons/party-popper"]),
    };

    Sprite bubble = null!, image = null!;
    Line ring = null!;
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
        return node.Add(gesture);
    }

    public void Activate(Vector2 place, InteractionType type, float timeMultiplier)
    {
        var (color, images) = kinds[type];
        (InteractionType, isInputActive) = (type, false);
        (Node.WorldPosition, Node.Scale) = (place, default);
        (bubble.Tint, ring.Colors) = (color, [color]);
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
