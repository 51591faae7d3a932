namespace Engine.Interface;

/// <summary>
/// Children in an endless ring, one of them chosen in the middle. What leaves at one side comes back at the other. For a long list, a few
/// boxes are enough: set <see cref="Count"/>, and <see cref="Fill"/> puts the next thing into each box that comes back.
/// </summary>
public sealed class CircularList : Component, IDragStart, IDrag, IDragEnd
{
    const float SwingSeconds = 0.12f, Tolerance = 0.001f;

    Frame frame = null!;
    Vector2 last;
    DragSpeed drag;
    Tween? tween;
    bool isSwinging;
    int announced;
    int[] filled = [];

    /// <summary>Raised with the number of the box or thing that has come to the middle.</summary>
    public event Action<int>? Changed;

    /// <summary>
    /// Raised when the list begins to glide to a box, and when it has come to rest there. A drag ends the glide before that.
    /// </summary>
    public event Action<int>? SnapStarted, SnapEnded;

    /// <summary>The frames that the list shows: the active children with a frame, unless others are set.</summary>
    public IReadOnlyList<Frame> Boxes
    {
        get;
        set
        {
            field = value;
            filled = [.. Enumerable.Repeat(-1, value.Count)];
            Show();
        }
    } = [];

    /// <summary>How many things the boxes show in turn; 0: each box is one thing.</summary>
    public int Count { get; private set; }

    /// <summary>Puts a thing, by its number, into a box.</summary>
    public Action<Frame, int>? Fill { get; init; }

    /// <summary>The distance from the middle of one box to the next.</summary>
    public float Step { get; set { field = value; Show(); } } = 200;

    public bool IsVertical { get; set; }

    /// <summary>The scale of boxes that are not in the middle.</summary>
    public float SideScale { get; set; } = 1;

    /// <summary>How long the list takes to glide to the nearest box, and how long it waits before that when the finger has left.</summary>
    public float SnapSeconds { get; set; } = 0.25f;
    public float SnapDelay { get; set; }

    public bool IsDragged { get; private set; }

    /// <summary>True while the list glides by itself.</summary>
    public bool IsSnapping => tween is { IsOver: false };

    public int Chosen => Boxes.Count == 0 ? -1 : Wrap((int)MathF.Round(Place));

    /// <summary>The number of the box in the middle, with a fraction while the list moves. It may run on beyond the last one.</summary>
    public float Place
    {
        get;
        set
        {
            field = value;
            Show();
            if (Chosen == announced) return;
            announced = Chosen;
            Changed?.Invoke(announced);
        }
    }

    protected internal override void OnPlaced() => frame = Node.Require<Frame>();

    protected internal override void OnEnable()
    {
        if (Boxes.Count == 0) Refresh();
    }

    protected internal override void OnDisable()
    {
        tween?.Kill();
        IsDragged = false;
    }

    /// <summary>Reads the children anew, after some have come or gone.</summary>
    public void Refresh()
    {
        Boxes = [.. Node.Children.Where(child => child.Active).Select(child => child.Get<Frame>()).OfType<Frame>()];
        announced = Chosen;
    }

    /// <summary>Shows another number of things; all boxes are filled anew. The list stays at its place, if there still is one.</summary>
    public void SetCount(int count)
    {
        if (Boxes.Count == 0) Refresh();
        Count = count;
        filled = [.. Enumerable.Repeat(-1, Boxes.Count)];
        tween?.Kill();
        Place = Math.Clamp(MathF.Round(Place) % Math.Max(1, count), 0, Math.Max(0, count - 1));
        Show();
    }

    /// <summary>Glides to a box by the shorter way round.</summary>
    public Tween ScrollTo(int box, float? seconds = null)
    {
        tween?.Kill();
        isSwinging = false;
        var way = Around(box - Place);
        tween = Tween.To(() => Place, value => Place = value, Place + way, seconds ?? SnapSeconds).BoundTo(Node).InRealTime();
        if (MathF.Abs(way) < Tolerance) return tween;
        return tween.OnStart(() => SnapStarted?.Invoke(Wrap(box))).OnDone(() => SnapEnded?.Invoke(Wrap(box)));
    }

    int Length => Count > 0 ? Count : Boxes.Count;

    int Wrap(int number) => (number % Length + Length) % Length;

    /// <summary>The shorter of the two ways round the ring that lead to the same place.</summary>
    float Around(float way) => way - MathF.Round(way / Length) * Length;

    void Show()
    {
        if (!HasNode) return;
        for (var i = 0; i < Boxes.Count; i++)
        {
            var turns = MathF.Round((Place - i) / Boxes.Count);
            var way = i + turns * Boxes.Count - Place;
            if (Count > 0) Put(i, Wrap(i + (int)turns * Boxes.Count));
            Boxes[i].Node.Position = frame.Area.Center + (IsVertical ? new Vector2(0, -way) : new Vector2(way, 0)) * Step;
            if (SideScale != 1) Boxes[i].Node.Scale = new(float.Lerp(1, SideScale, Math.Min(1, MathF.Abs(way))));
        }
    }

    Vector2 IDragStart.DragAxes => IsVertical ? Vector2.UnitY : Vector2.UnitX;

    bool IDragStart.WasSlip => Pointer.WasTap;

    void Put(int box, int thing)
    {
        if (filled[box] == thing) return;
        filled[box] = thing;
        Fill?.Invoke(Boxes[box], thing);
    }

    /// <summary>Whether the ring still swings from a drag. It glides on to the next box, because it can't rest between two.</summary>
    bool IDragStart.Catch() => isSwinging && IsSnapping;

    public void OnDragStart(PointerEvent e)
    {
        tween?.Kill();
        IsDragged = true;
        (last, drag) = (Node.FromWorld(Interface.PlaceFor(Node, e.Position - e.Moved)), new());
    }

    public void OnDrag(PointerEvent e)
    {
        if (Boxes.Count == 0) return;
        var now = Node.FromWorld(e.PlaceFor(Node));
        var way = (IsVertical ? now.Y - last.Y : last.X - now.X) / Step;
        last = now;
        Place += way;
        drag.Move(new(way, 0));
    }

    public void OnDragEnd(PointerEvent e)
    {
        IsDragged = false;
        if (Boxes.Count == 0 || IsSnapping) return; // a tap that has slipped has led to a box already
        ScrollTo((int)MathF.Round(Place + (Pointer.HasSlipped ? 0 : drag.Now.X * SwingSeconds))).After(SnapDelay);
        isSwinging = true;
    }
}
