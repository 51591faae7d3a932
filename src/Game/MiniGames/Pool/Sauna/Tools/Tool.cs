namespace Game.MiniGames.Pool.Sauna.Tools;

/// <summary>
/// A thing that the child carries about. Places react as soon as the held tool touches them; let go elsewhere, it glides back. A tool that
/// is only tapped, let go below its place, or brought to the doll, flies by itself to where it is needed next. What is meant for the doll
/// comes back to her from there.
/// </summary>
sealed class Tool : Component
{
    DragNDrop2D item = null!;
    AnimatedBackToPosition back = null!;
    SortingGroup group = null!;
    Vector2 grip;
    int home;

    /// <summary>The place where the tool has worked last since the child took it.</summary>
    InteractiveZone? done;

    /// <summary>The doll, if the child has let the tool go on her before it could do anything there.</summary>
    InteractiveZone? waiting;

    /// <summary>Returns the place that is marked when the child takes the tool; null if there is none.</summary>
    public required Func<InteractiveZone?> Place { get; init; }
    public required IReadOnlyList<InteractiveZone> Zones { get; init; }

    InteractiveZone? Highlighted { get; set; }

    public bool IsDragged => item.IsDragged;

    public event Action? OnStartDrag, OnEndDrag;

    public event Action<InteractiveType>? OnInteractiveZoneEnter;

    /// <param name="order">The sorting order while the tool lies at its place.</param>
    public static Tool AddTo(Node node, Collider shape, int order, IReadOnlyList<InteractiveZone> zones, Func<InteractiveZone?> place)
    {
        node.Add(shape);
        node.Add(new SortingGroup { SortingOrder = order });
        node.Add(new DragNDrop2D { KeepsGrip = true });
        node.Add<AnimatedBackToPosition>();
        node.Add(new DraggedScale { Growth = 1.08f });
        return node.Add(new Tool { Zones = zones, Place = place, home = order });
    }

    protected override void OnCreate()
    {
        (item, back, group) = (Node.Require<DragNDrop2D>(), Node.Require<AnimatedBackToPosition>(), Node.Require<SortingGroup>());
        Node.Add(new InteractiveZoneChecker(item, Zones)).OnInteractiveZoneEnter += zone => OnInteractiveZoneEnter?.Invoke(zone);
        item.OnStartDrag += Take;
        item.OnEndDrag += LetGo;
        back.OnTweenComplete += () => SortingOrder = home;
    }

    /// <summary>The tool's sorting order, for example to put it between the front and the back of a bucket.</summary>
    public int SortingOrder { set => group.SortingOrder = value; }

    void Take()
    {
        SortingOrder = SaunaScene.Layers.Held;
        Highlight(Place());
        OnStartDrag?.Invoke();
    }

    void LetGo()
    {
        Highlight(null);
        var place = Place();
        waiting = place == null || place == done ? null
            : Zones.FirstOrDefault(zone => zone.InteractiveType == InteractiveType.Avatar && zone.IsTouched(item.Goal));
        if (item.WasTapped || waiting != null || (place != done && place?.IsOnVessel(item.Goal) == true)) Run(FlyTo(place ?? Zones[^1]));
        else OnEndDrag?.Invoke();
        done = null;
    }

    IEnumerator FlyTo(InteractiveZone place)
    {
        item.IsInteractable = false;
        yield return null; // by the next frame everybody has heard that the drag is over
        back.Enabled = false;
        yield return item.FlyTo(place.Node.WorldPosition);
        item.EnableDrag(true);
        back.Enabled = true;
        OnInteractiveZoneEnter?.Invoke(place.InteractiveType);
        if (!item.IsInteractable) yield break; // the place has put the tool to work
        OnEndDrag?.Invoke();
        back.BackToDefaultPosition();
    }

    void Highlight(InteractiveZone? zone)
    {
        Highlighted?.Highlight(false);
        Highlighted = zone;
        zone?.Highlight(true);
    }

    /// <summary>Starts the tool's work, in which it neither follows the finger nor returns.</summary>
    public void BeginWork()
    {
        (grip, done) = (item.DragOffset, Place());
        Highlight(null);
        back.Enabled = false;
        item.IsInteractable = false;
    }

    /// <summary>Ends the tool's work. It is in the child's hand again, or leaves if the child has let go meanwhile.</summary>
    public void EndWork()
    {
        SortingOrder = SaunaScene.Layers.Held;
        back.Enabled = true;
        item.ActivateInteractableAndTryStartDrag();
        if (!item.IsDragged) done = null;
        if (item.IsDragged) item.DragOffset = grip; // restores the child's grip, wherever the finger is now
        else if (waiting != null && Place() == null)
        {
            OnStartDrag?.Invoke();
            Run(FlyTo(waiting));
        }
        else back.BackToDefaultPosition();
    }

    /// <summary>Takes the tool out of the hand for good.</summary>
    public void Drop()
    {
        (back.Enabled, done) = (false, Place());
        item.DisableDragAndInteractable();
    }

    /// <summary>Puts the tool back to its place at once.</summary>
    public void Renew()
    {
        back.Enabled = true;
        back.ForceSetDefaultPosition();
        SortingOrder = home;
        item.IsInteractable = true;
    }
}
