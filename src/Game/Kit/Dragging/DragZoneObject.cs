namespace Game.Kit.Dragging;

/// <summary>A place that shows itself when something is to be brought there.</summary>
public sealed class DragZoneObject : Component
{
    const float AppearSeconds = 0.3f, DisappearSeconds = 0.3f;

    Vector2 originScale;
    Tween? sizing;
    bool isShown;

    public required DragNDrop2DTargetCollider DragZone { get; init; }

    /// <summary>A round place with a glowing ring. A generous one: it is reached as soon as the item touches it.</summary>
    /// <param name="radius">In units.</param>
    public static DragZoneObject AddTo(Node parent, Vector2 position, float radius = 0.8f, bool isVisible = true, int order = 50)
    {
        var zone = new Node("Zone") { Active = false, Position = position };
        zone.Add(new CircleCollider(radius) { IsTrigger = true });
        if (isVisible) AddRing(zone, radius, order);
        var shown = zone.Add(new DragZoneObject { DragZone = zone.Add<DragNDrop2DTargetCollider>() });
        parent.Add(zone);
        return shown;
    }

    static void AddRing(Node zone, float radius, int order)
    {
        const float pictureRadius = 0.68f;
        var ring = zone.Add("Ring");
        ring.Scale = new(radius / pictureRadius);
        ring.Add(new Sprite("ui/buttons/selected-glow-round", order));
        ring.Add<Breathing>();
    }

    protected override void OnCreate() => originScale = Node.Scale;

    protected override void OnStart()
    {
        if (!isShown) Node.Active = false;
    }

    public Tween Show()
    {
        isShown = true;
        sizing?.Kill();
        Node.Active = true;
        Node.Scale = Vector2.Zero;
        return sizing = Node.ScaleTo(originScale, AppearSeconds).With(Ease.OutBack);
    }

    public Tween Hide()
    {
        isShown = false;
        sizing?.Kill();
        return sizing = Node.ScaleTo(0, DisappearSeconds).With(Ease.InBack).OnDone(() => Node.Active = false);
    }
}
