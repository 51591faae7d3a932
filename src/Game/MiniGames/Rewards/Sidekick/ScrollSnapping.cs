namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The row of machines. It follows the finger and comes to rest for one machine, which can then be used. The machines at both ends rest
/// beside the middle, so that their neighbour is seen whole, too; a wide screen shows all three. A tap on another machine leads to that one.
/// </summary>
sealed class ScrollSnapping : Component, IDragStart, IDrag, IDragEnd, IPointerClick
{
    const float SnapDuration = 0.5f;

    /// <summary>The length of a drag that leads to another machine, in pixels.</summary>
    const float DistanceForSwapForNext = 100;

    /// <summary>The layout's height on a screen of 16:9, and the largest size with which two machines fit on one of 4:3.</summary>
    const float UsualHeight = 1080, MostSize = 1.12f;

    /// <summary>How far from its place the row may be for the cards in use to show their faces.</summary>
    const float Tolerance = 100;

    /// <summary>The machine that is in use, or on its way there.</summary>
    Banner? current;
    Tween? tween;
    (int Width, int Height) screen;

    public event Action<Banner>? OnSnapped;

    public Node Content { get; private init; } = null!;
    public IReadOnlyList<Banner> Banners { get; set; } = [];

    Vector2 IDragStart.DragAxes => Vector2.UnitX;

    float Scale => Node.GetInParents<Canvas>()!.ScreenScale;

    /// <summary>The size of the row. A tall screen has room for larger machines.</summary>
    float Size => Math.Clamp(Screen.Height / Scale / UsualHeight, 1, MostSize);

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
        var room = Screen.Width / 2f / Scale / Size - Banner.HalfWidth;
        var aside = room >= Banner.Step ? Banner.Step : Math.Clamp(room, 0, Banner.Step / 2);
        var side = banner == Banners[0] ? -1 : banner == Banners[^1] ? 1 : 0;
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
        SnapTo(MathF.Abs(way) < DistanceForSwapForNext ? from : next);
    }

    public void OnPointerClick(PointerEvent e)
    {
        var place = ((e.Position.X - Screen.Width / 2f) / Scale - Content.X) / Size;
        var touched = Banners.MinBy(banner => MathF.Abs(banner.Node.Position.X - place))!;
        if (touched != current) SnapTo(touched);
    }

    public void SnapTo(Banner banner)
    {
        tween?.Kill();
        current = banner;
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
