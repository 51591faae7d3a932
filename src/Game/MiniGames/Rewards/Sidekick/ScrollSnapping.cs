namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The row of machines. It follows the finger and comes to rest with one machine in the middle, which can then be used; the machines at
/// both ends rest nearer to the edge, so that their neighbour is seen, too. A tap on another machine brings that one in.
/// </summary>
sealed class ScrollSnapping : Component, IDragStart, IDrag, IDragEnd, IPointerClick
{
    const float SnapDuration = 0.5f;

    /// <summary>The length of a drag that leads to another machine, in pixels.</summary>
    const float DistanceForSwapForNext = 100;

    /// <summary>The space that a machine needs on each side of its middle, in pixels of the layout.</summary>
    const float HalfMachine = 455;

    /// <summary>The machine that is in use, or on its way there.</summary>
    Banner? current;
    Tween? tween;

    public event Action<Banner>? OnSnapped;

    public Node Content { get; private init; } = null!;
    public IReadOnlyList<Banner> Banners { get; set; } = [];

    Vector2 IDragStart.DragAxes => Vector2.UnitX;

    float Scale => Node.GetInParents<Canvas>()!.ScreenScale;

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

    /// <summary>Where the row lies when this machine can be used.</summary>
    public float RestOf(Banner banner)
    {
        var aside = Math.Clamp(Screen.Width / 2f / Scale - HalfMachine, 0, Banner.Step / 2);
        var side = banner == Banners[0] ? -1 : banner == Banners[^1] ? 1 : 0;
        return side * aside - banner.Node.Position.X;
    }

    IEnumerable<Banner> Nearest(float x = 0) => Banners.OrderBy(banner => MathF.Abs(Content.X + banner.Node.Position.X - x));

    public void OnDragStart(PointerEvent e) => tween?.Kill();

    public void OnDrag(PointerEvent e) => Content.X += e.Moved.X / Scale;

    public void OnDragEnd(PointerEvent e)
    {
        var isShort = MathF.Abs(e.Position.X - e.Start.X) / Scale < DistanceForSwapForNext;
        SnapTo(isShort && current != null ? current : Nearest().First(banner => banner != current));
    }

    public void OnPointerClick(PointerEvent e)
    {
        var touched = Nearest((e.Position.X - Screen.Width / 2f) / Scale).First();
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
