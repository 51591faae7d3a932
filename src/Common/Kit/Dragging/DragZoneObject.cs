namespace Common.Kit.Dragging;

/// <summary>A place to which items are brought. It is hidden until something is to be brought there.</summary>
public sealed class DragZoneObject : Component
{
    const float AppearSeconds = 0.3f, DisappearSeconds = 0.3f;

    Vector2 originScale;
    Tween? sizing;
    bool isShown;

    public required DragNDrop2DTargetCollider DragZone { get; init; }

    /// <summary>Adds a round place with a glowing ring. An item has reached it as soon as it touches the ring.</summary>
    /// <param name="radius">The radius of the ring, in units.</param>
    /// <param name="reach">The radius at which an item has reached the place, if that is not the ring's.</param>
    public static DragZoneObject AddTo(Node parent, Vector2 position, float radius = 0.8f, int order = 50, float? reach = null)
    {
        const float pictureRadius = 0.68f;
        var zone = AddTo(parent, position, new CircleCollider(reach ?? radius));
        var ring = zone.Node.Add("Ring");
        ring.Scale = new(radius / pictureRadius);
        ring.Add(new Sprite("ui/buttons/selected-glow-round", order));
        ring.Add<Breathing>();
        return zone;
    }

    /// <summary>Adds a place that shows a picture and is as large as that picture.</summary>
    public static DragZoneObject AddTo(Node parent, string picture, Vector2 position, int order = 50)
    {
        var zone = AddTo(parent, position, new BoxCollider());
        zone.Node.Add(new Sprite(picture, order));
        return zone;
    }

    /// <summary>Adds an invisible place with the shape of a collider.</summary>
    public static DragZoneObject AddTo(Node parent, Vector2 position, Collider shape)
    {
        var zone = new Node("Zone") { Active = false, Position = position };
        shape.IsTrigger = true;
        zone.Add(shape);
        var shown = zone.Add(new DragZoneObject { DragZone = zone.Add<DragNDrop2DTargetCollider>() });
        parent.Add(zone);
        return shown;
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
