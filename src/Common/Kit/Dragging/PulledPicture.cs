namespace Common.Kit.Dragging;

/// <summary>
/// Draws a copy of the thing in front of the panel out of which it is pulled, because the world lies behind every panel. The copy goes when
/// the thing itself has come out from behind.
/// </summary>
sealed class PulledPicture(Node thing, Node panel, float size) : Component
{
    const int InFrontOfPanels = 850;

    /// <param name="icon">The thing's picture on the panel.</param>
    public static void Show(Image icon, DragNDrop2D thing, Node panel)
    {
        var canvas = thing.Node.Scene!.Root.AddCanvas("Pulled", InFrontOfPanels).Node;
        icon.Node.Copy(canvas).Add(new PulledPicture(thing.Node, panel, MathF.Max(icon.Frame.FullSize.X, icon.Frame.FullSize.Y)));
    }

    protected override void OnEnable() => Follow();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (!thing.IsLive || thing.GetBelow<Renderer>() is not { } look || !panel.IsLive)
        {
            Node.Parent!.Destroy();
            return;
        }
        var view = Camera.Main!;
        var (from, to) = (view.ToScreen(look.WorldBounds.Min), view.ToScreen(look.WorldBounds.Max));
        Vector2 min = Interface.PlaceFor(Node, from), max = Interface.PlaceFor(Node, to);
        (Node.WorldPosition, Node.WorldScale) = ((min + max) / 2, new(MathF.Max(max.X - min.X, max.Y - min.Y) / size));
        var covered = new Box(panel.FromWorld(min), panel.FromWorld(max));
        if (!covered.Overlaps(panel.Frame.Area)) Node.Parent!.Destroy();
    }
}
