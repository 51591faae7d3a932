namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The row of machines. It follows the finger and comes to rest for one machine, which can then be used. That one and a neighbour are seen
/// whole; a wide screen shows all three. A tap on another machine leads to that one.
/// </summary>
sealed class ScrollSnapping : Component, IDragStart, IDrag, IDragEnd, IPointerClick
{
    const float SnapDuration = 0.5f;

    /// <summary>
    /// The seconds after the row has set off in which a tap leads to no other machine: who taps twice would hit the one that comes below the
    /// finger.
    /// </summary>
    const float Calm = 1;

    /// <summary>The length of a drag that leads to another machine, in pixels.</summary>
    const float DistanceForSwapForNext = 100;

    /// <summary>The size with which two machines are seen whole, and enough of the third for the player to pull it in.</summary>
    const float SizeForTwo = 0.92f;

    /// <summary>The smallest size for which a screen shows all three machines.</summary>
    const float LeastSize = 0.84f;

    /// <summary>How far from its place the row may be for the cards in use to show their faces.</summary>
    const float Tolerance = 100;

    /// <summary>The machine that is in use, or on its way there.</summary>
    Banner? current;
    Tween? tween;
    double movedAt = double.NegativeInfinity;

    /// <summary>The side on which the middle machine rests: -1 is left. Its neighbour on the other side is the next on the player's way.</summary>
    int middleSide = 1;

    (int Width, int Height) screen;

    public event Action<Banner>? OnSnapped;

    public Node Content { get; private init; } = null!;
    public IReadOnlyList<Banner> Banners { get; set; } = [];

    Vector2 IDragStart.DragAxes => Vector2.UnitX;

    bool IDragStart.IgnoresSlips => true;

    float Scale => Node.GetInParents<Canvas>()!.ScreenScale;

    /// <summary>The size with which all machines fit.</summary>
    float SizeForAll => Screen.Width / 2f / Scale / (Banner.Step + Banner.HalfWidth);

    bool ShowsAll => SizeForAll >= LeastSize;

    float Size => ShowsAll ? MathF.Min(SizeForAll, 1) : SizeForTwo;

    public static ScrollSnapping AddTo(Node canvas)
    {
        var view = canvas.AddFilling("Row").Node;
        view.Add(new Image { Tint = Color.Clear });
        return view.Add(new ScrollSnapping { Content = view.AddFrame("Content").Node });
    }

    protected override void OnCreate()
    {
        foreach (var banner in Banners) banner.IsInteractable = false;
    }

    protected override void OnUpdate()
    {
        if (screen == (Screen.Width, Screen.Height)) return;
        screen = (Screen.Width, Screen.Height);
        Content.Scale = new(Size);
        if (current is { IsInteractable: true }) Content.X = RestOf(current);
    }

    /// <summary>Where the row lies when this machine can be used.</summary>
    public float RestOf(Banner banner)
    {
        var aside = ShowsAll ? Banner.Step : Banner.Step / 2;
        var side = banner == Banners[0] ? -1 : banner == Banners[^1] ? 1 : ShowsAll ? 0 : middleSide;
        return (side * aside - banner.Node.Position.X) * Size;
    }

    /// <summary>Whether this machine is the one in use, and the row lies where it belongs.</summary>
    public bool IsInPlace(Banner banner) => banner == current && MathF.Abs(Content.X - RestOf(banner)) < Tolerance;

    public void OnDragStart(PointerEvent e) => tween?.Kill();

    public void OnDrag(PointerEvent e) => Content.X += e.Moved.X / Scale;

    public void OnDragEnd(PointerEvent e)
    {
        var (from, way) = (current ?? Banners[0], (e.Position.X - e.Start.X) / Scale);
        var place = from.Node.Position.X - way / Size;
        var next = Banners.Where(banner => banner != from).MinBy(banner => MathF.Abs(banner.Node.Position.X - place))!;
        SnapTo(MathF.Abs(way) >= DistanceForSwapForNext ? next : Pointer.WasStroke ? from : Touched(e) ?? from);
    }

    public void OnPointerClick(PointerEvent e)
    {
        if (Touched(e) is { } touched && touched != current) SnapTo(touched);
    }

    /// <summary>The machine that a tap means, if any.</summary>
    Banner? Touched(PointerEvent e)
    {
        if (Time.Now - movedAt < Calm) return null;
        var place = ((e.Position.X - Screen.Width / 2f) / Scale - Content.X) / Size;
        return Banners.MinBy(banner => MathF.Abs(banner.Node.Position.X - place));
    }

    public void SnapTo(Banner banner)
    {
        tween?.Kill();
        if (current != null && banner != current) middleSide = banner.Node.X > current.Node.X ? -1 : 1;
        (current, movedAt) = (banner, Time.Now);
        // Locked while the row moves, so that nothing is bought by accident.
        foreach (var machine in Banners) machine.IsInteractable = false;
        AudioController.PlaySound("sfx_whoosh");
        tween = Content.MoveLocalTo(new(RestOf(banner), Content.Position.Y), SnapDuration).OnDone(() => Use(banner));
    }

    /// <summary>Makes this machine the only one that can be used.</summary>
    public void Use(Banner active)
    {
        current = active;
        foreach (var banner in Banners) banner.IsInteractable = banner == active;
        OnSnapped?.Invoke(active);
    }
}
