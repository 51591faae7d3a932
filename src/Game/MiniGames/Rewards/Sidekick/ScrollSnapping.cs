namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The row of machines. It follows the finger and comes to rest with one machine in the middle, which can then be used. A tap on another
/// one brings that to the middle.
/// </summary>
sealed class ScrollSnapping : Component, IDragStart, IDrag, IDragEnd, IPointerClick
{
    const float SnapDuration = 0.5f;

    /// <summary>The length of a drag that leads to another machine, in pixels.</summary>
    const float DistanceForSwapForNext = 100;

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

    IEnumerable<Banner> Nearest(float x = 0) => Banners.OrderBy(banner => MathF.Abs(Content.X + banner.Node.Position.X - x));

    public void OnDragStart(PointerEvent e)
    {
        tween?.Kill();
        current = Nearest().First();
    }

    public void OnDrag(PointerEvent e) => Content.X += e.Moved.X / Scale;

    public void OnDragEnd(PointerEvent e)
    {
        var isShort = MathF.Abs(e.Position.X - e.Start.X) / Scale < DistanceForSwapForNext;
        SnapTo(Nearest().First(banner => isShort || banner != current));
    }

    public void OnPointerClick(PointerEvent e)
    {
        var touched = Nearest((e.Position.X - Screen.Width / 2f) / Scale).First();
        if (touched != Nearest().First()) SnapTo(touched);
    }

    public void SnapTo(Banner banner)
    {
        tween?.Kill();
        // Locked while the row moves, so that nothing is bought by accident.
        foreach (var machine in Banners) machine.IsInteractable = false;
        AudioController.PlaySound("sfx_whoosh");
        tween = Content.MoveLocalTo(new(-banner.Node.Position.X, Content.Position.Y), SnapDuration).OnDone(() => Use(banner));
    }

    /// <summary>Makes this machine the only one that can be used.</summary>
    public void Use(Banner active)
    {
        foreach (var banner in Banners) banner.IsInteractable = banner == active;
        OnSnapped?.Invoke(active);
    }
}
