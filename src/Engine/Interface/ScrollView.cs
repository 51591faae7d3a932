namespace Engine.Interface;

public enum ScrollEnds { Elastic, Hard, None }

/// <summary>
/// Scrolls its content within its frame, by the wheel or by dragging, after which it glides to a stop. Put a <see cref="FrameMask"/> on the
/// same node to cut off what hangs out.
/// </summary>
public sealed class ScrollView : Component, IDragStart, IDrag, IDragEnd, IPointerWheel
{
    const float WheelSpeed = 500;
    const float SpringSeconds = 0.08f, BackSeconds = 0.15f;
    const float Standing = 8;

    /// <summary>The speed in pixels a second up to which a child still hits the card that it aims at.</summary>
    const float Readable = 150;

    /// <summary>How many seconds after a quick list has struck its end a finger may still come that meant to stop it.</summary>
    const float Surprise = 0.25f;

    /// <summary>The seconds for which a list stays where the child has scrolled it, so that it can think about what it sees there.</summary>
    const float Thinking = 10;

    const float CallSeconds = 0.5f;

    Frame frame = null!;
    Vector2 speed, found, lastPlace, seen;
    DragSpeed drag;
    double struck = double.NegativeInfinity, scrolled = double.NegativeInfinity;
    bool isDragged;
    Tween? tween, call;

    /// <summary>Raised when the content has moved.</summary>
    public event Action? Scrolled;

    /// <summary>
    /// A child of the view that holds everything to scroll. Where it is smaller than the view, it stays at the left and at the top.
    /// </summary>
    public required Frame Content { get; init; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public ScrollEnds Ends { get; set; }

    /// <summary>The share of the gliding speed that is left after a second; 0 stops at once.</summary>
    public float Inertia { get; set; } = 0.135f;

    /// <summary>Whether the view always comes to rest with a child of the content in its middle.</summary>
    public bool Snaps { get; set; }

    public bool IsDragged => isDragged;

    /// <summary>Whether the content lies elsewhere than when the last finger came down on it.</summary>
    public bool HasMoved => Content.Node.Position != found;

    /// <summary>The speed of the content in pixels a second.</summary>
    public Vector2 Speed => isDragged ? drag.Now : speed;

    /// <summary>The visible part of the content: (0, 0) is its lower left end, (1, 1) its upper right one.</summary>
    public Vector2 Place
    {
        get
        {
            var (view, content) = (frame.Area, ContentBox);
            return new(Share(view.Min.X - content.Min.X, content.Width - view.Width),
                Share(view.Min.Y - content.Min.Y, content.Height - view.Height));
        }
        set
        {
            var (view, content) = (frame.Area, ContentBox);
            Move((view.Min - content.Min - value * (content.Size - view.Size)) * Axes);
        }
    }

    static float Share(float way, float length) => length > 0 ? way / length : 0;

    Vector2 IDragStart.DragAxes => Axes;

    bool IDragStart.WasSlip => Pointer.WasTap;

    Vector2 Axes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    Box ContentBox => new(Content.Node.Position + Content.Area.Min, Content.Node.Position + Content.Area.Max);

    protected internal override void OnPlaced() => frame = Node.Require<Frame>();

    protected internal override void OnDisable() => Stop();

    /// <summary>Scrolls until a child of the content is in the middle, as far as the ends allow.</summary>
    public Tween ScrollTo(Node child, float seconds = 0.3f)
    {
        Stop();
        return tween = Content.Node.MoveLocalTo(Content.Node.Position + WayTo(child), seconds).InRealTime();
    }

    /// <summary>
    /// Brings a child of the content into view for a hint, unless the list belongs to the child that looks through it. A finger that comes
    /// meanwhile means nothing that glides by. Returns null if the list stays.
    /// </summary>
    public Tween? CallBack(Node child) => isDragged || Time.RealNow < scrolled + Thinking ? null
        : call = ScrollTo(child, CallSeconds).OnUpdate(() => struck = Time.RealNow);

    public void Stop()
    {
        tween?.Kill();
        tween = null;
        speed = default;
        isDragged = false;
    }

    /// <summary>Brings the content back to where the finger has found it, because it has pulled something out instead of scrolling.</summary>
    public void TakeBack()
    {
        Stop();
        tween = Content.Node.MoveLocalTo(found, BackSeconds).InRealTime();
    }

    void Move(Vector2 by)
    {
        if (by != default) Content.Node.Position += by;
    }

    /// <summary>The way that brings a child's middle to the view's, as far as the ends allow.</summary>
    Vector2 WayTo(Node child)
    {
        var middle = Node.FromWorld(child.PointToWorld(child.Get<Frame>()?.Area.Center ?? default));
        var way = (frame.Area.Center - middle) * Axes;
        return Ends == ScrollEnds.None ? way : way + Outside(way);
    }

    /// <summary>How far the content, once moved by this, has to go back until it covers the view again.</summary>
    Vector2 Outside(Vector2 moved = default)
    {
        if (Ends == ScrollEnds.None) return default;
        var (view, content) = (frame.Area, ContentBox);
        return new Vector2(
            Outside(content.Min.X + moved.X, content.Max.X + moved.X, view.Min.X, view.Max.X, restsAtStart: true),
            Outside(content.Min.Y + moved.Y, content.Max.Y + moved.Y, view.Min.Y, view.Max.Y, restsAtStart: false)) * Axes;
    }

    static float Outside(float from, float to, float viewFrom, float viewTo, bool restsAtStart)
    {
        if (to - from <= viewTo - viewFrom) return restsAtStart ? viewFrom - from : viewTo - to;
        return from > viewFrom ? viewFrom - from : to < viewTo ? viewTo - to : 0;
    }

    bool IDragStart.Catch()
    {
        var wasQuick = speed.Length() > Readable || Time.RealNow < struck + Surprise;
        var isCalled = call is { IsOver: false };
        if (isCalled) scrolled = Time.RealNow; // who stops it wants to see what is there
        if (isCalled || speed != default) Stop();
        found = Content.Node.Position;
        return wasQuick;
    }

    public void OnDragStart(PointerEvent e)
    {
        Stop();
        (isDragged, drag) = (true, new());
        lastPlace = PlaceOf(e.Position - e.Moved);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isDragged) return;
        var place = PlaceOf(e.Position);
        var way = (place - lastPlace) * Axes;
        lastPlace = place;
        var outside = Outside(way);
        if (Ends == ScrollEnds.Hard) way += outside;
        else if (outside != default) way *= Resistance(outside.X, frame.FullSize.X, outside.Y, frame.FullSize.Y);
        Move(way);
        drag.Move(way);
    }

    static Vector2 Resistance(float x, float width, float y, float height) =>
        new(1 / (1 + 6 * MathF.Abs(x) / width), 1 / (1 + 6 * MathF.Abs(y) / height));

    Vector2 PlaceOf(Vector2 screen) => Node.FromWorld(Interface.PlaceFor(Node, screen));

    public void OnDragEnd(PointerEvent e)
    {
        if (isDragged && !Pointer.HasSlipped) (speed, scrolled) = (drag.Now, Time.RealNow);
        isDragged = false;
        if (Snaps) Snap();
    }

    void Snap()
    {
        var ahead = Inertia > 0 ? speed / -MathF.Log(Inertia) : default;
        var best = Content.Node.Children.Where(child => child.Active).MinBy(child => (WayTo(child) - ahead).LengthSquared());
        if (best != null) ScrollTo(best);
    }

    public void OnPointerWheel(PointerEvent e, float turns)
    {
        tween?.Kill();
        speed -= turns * WheelSpeed * (Vertical ? Vector2.UnitY : -Vector2.UnitX);
    }

    protected internal override void OnUpdate()
    {
        if (!isDragged && tween is not { IsOver: false }) Glide(Time.RealDelta);
        if (seen == Content.Node.Position) return;
        seen = Content.Node.Position;
        Scrolled?.Invoke();
    }

    void Glide(float seconds)
    {
        var outside = Outside();
        if (speed == default && outside == default) return;
        if (speed != default) scrolled = Time.RealNow;
        if (outside != default && speed.Length() > Readable) struck = Time.RealNow;
        speed *= outside == default ? MathF.Pow(Inertia, seconds) : MathF.Exp(-seconds / SpringSeconds);
        var rests = speed.LengthSquared() < Standing * Standing && outside.LengthSquared() < 0.25f;
        if (rests || Ends == ScrollEnds.Hard) Move(outside);
        else Move(speed * seconds + outside * (1 - MathF.Exp(-seconds / SpringSeconds)));
        if (rests || (Ends == ScrollEnds.Hard && outside != default)) speed = default;
        else if (Ends == ScrollEnds.Hard) Move(speed * seconds);
    }
}
