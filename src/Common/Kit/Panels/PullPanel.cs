namespace Common.Kit.Panels;

/// <summary>What was pulled out of a panel, and where it arrived.</summary>
public readonly record struct PulledThing(int Id, Node Node, DragZoneObject Place);

/// <summary>
/// The panel at the right edge out of which a child pulls things onto the stage. Each thing can be pulled out any number of times, unless
/// <see cref="Offer"/> takes it away. Nothing can be pulled out before its turn. A thing that misses its place glides back.
/// </summary>
public sealed partial class PullPanel : Component
{
    const float BackSeconds = 0.35f, SettleSeconds = 0.2f;

    SidePanel view = null!;
    DragNDropPanelHandler handler = null!;
    Func<DragNDrop2D, bool>? dropped;
    Action<DragNDropButton>? tapped;
    readonly Queue<DragNDropButton> hasty = [];

    /// <summary>A tapped thing is on its way to its place.</summary>
    internal bool IsFlying { get; private set; }

    /// <summary>Called with the number and the node of a thing that the child has pulled out.</summary>
    public event Action<int, Node>? OnPulled;

    public PanelMover Mover => view.Mover;

    /// <summary>Whether a tapped thing flies to the first place by itself. Otherwise it only shows in which direction to pull it.</summary>
    public bool TapBrings { get; set; } = true;

    /// <summary>
    /// Whether a thing that is tapped while another one is still flying comes next, for places that are filled one after the other.
    /// </summary>
    public bool RemembersTaps { get; set; }

    /// <summary>The panel's buttons by the numbers of their items.</summary>
    public IReadOnlyDictionary<int, DragNDropButton> Buttons { get; private init; } = null!;

    /// <summary>Builds the whole panel on a canvas, hidden. The scene needs a <see cref="DragNDrop2DInputSystem"/>.</summary>
    /// <param name="size">The length of a thing's longer side on stage, in units.</param>
    /// <param name="make">Creates the thing for an item. If null, the thing is the picture of its button.</param>
    public static PullPanel AddTo(Node canvas, IReadOnlyList<ChoiceItem> items, float size = 2, Func<int, Node>? make = null,
        string name = "Things")
    {
        var view = new SidePanel(canvas, items.Count, name);
        var buttons = items.Select((item, i) => (item.Id, Button: view.AddSlot(item, i, items.Count).Add(new DragNDropButton
        {
            ObjectPrefab = () => MakeDraggable(make?.Invoke(item.Id) ?? MakeThing(item, size)),
            Icon = view.Panel.Find($"{name}{item.Id}")!.GetBelow<Locks.LockView>()!.Icon,
        }))).ToDictionary(one => one.Id, one => one.Button);
        return view.Panel.Add(new PullPanel { view = view, Buttons = buttons });
    }

    static Node MakeThing(ChoiceItem item, float size)
    {
        var picture = Picture.Load(item.Picture);
        var thing = new Node(Path.GetFileName(item.Picture))
        {
            Scale = new(100 * size / MathF.Max(picture.Size.X, picture.Size.Y)),
        };
        thing.Add(new Sprite(picture) { Tint = item.Tint, SortingOrder = 60 });
        return thing;
    }

    static Node MakeDraggable(Node thing)
    {
        if (thing.Get<Collider>() == null) thing.Add<BoxCollider>();
        thing.Add<DragNDrop2D>();
        thing.Add<DragNDrop2DByTargets>();
        thing.Add<DraggableSortingGroup>();
        return thing;
    }

    protected override void OnCreate()
    {
        handler = Node.Add(new DragNDropPanelHandler(DragNDrop2DInputSystem.Of(Node), Node.Scene!.Root));
        handler.OnDraggedStarted += thing => OnPulled?.Invoke(IdOf(handler.LastButton!), thing.Node);
        handler.OnDraggedDropped += thing =>
        {
            if (dropped?.Invoke(thing) != true) Return(thing);
        };
        Listen(false);
        foreach (var button in Buttons.Values)
        {
            button.OnTapped += Tap;
            button.OnTappedEarly += Remember;
        }
    }

    void Tap(DragNDropButton button)
    {
        if (TapBrings && tapped != null) tapped(button);
        else button.Icon!.Node.PunchPosition(new(-26, 0), 0.5f, 4, 0.5f);
    }

    void Remember(DragNDropButton button)
    {
        if (RemembersTaps && IsFlying && !button.IsLocked && !hasty.Contains(button)) hasty.Enqueue(button);
    }

    int IdOf(DragNDropButton button) => Buttons.First(one => one.Value == button).Key;

    /// <summary>Returns a random button that is open and visible, or null.</summary>
    public Node? PickForHint()
    {
        var all = Buttons.Values.Where(button => button is { IsLive: true, IsLocked: false } && view.Window.Shows(button.Node)).ToArray();
        return all.Length > 0 ? Chance.Pick(all).Node : null;
    }

    public void Show()
    {
        if (Mover.IsShown) return;
        Mover.ShowPanel();
        AudioController.PlaySound("sfx_side_panel_appearance");
    }

    public void Hide() => Mover.HidePanel();

    /// <summary>Shows one thing as the chosen one, where each replaces the one before.</summary>
    public void Mark(int chosen)
    {
        foreach (var (id, button) in Buttons) button.Node.Require<SelectedIconChanger>().SetSelected(id == chosen);
    }

    /// <summary>Shows only these items from now on.</summary>
    public void Offer(IReadOnlyCollection<int> ids)
    {
        var place = 0;
        foreach (var (id, button) in Buttons)
        {
            button.Node.Active = ids.Contains(id);
            if (button.Node.Active) button.Node.Frame.Position = view.PlaceOf(place++, ids.Count);
        }
    }

    /// <summary>
    /// Waits until the child has brought something to one of the places. The thing glides into the middle of the place and stays there, out
    /// of the hand.
    /// </summary>
    /// <param name="whenLetGo">
    /// Whether the thing arrives when it is let go over a place, and stays exactly there. Otherwise it arrives as soon as it touches a
    /// place.
    /// </param>
    /// <param name="reach">
    /// If this is more than 0, the thing arrives at the nearest place when it is let go this near to the place's middle, whatever the size
    /// of either, or anywhere over the vessel of which the place is part.
    /// </param>
    public async Task<PulledThing> Bring(IReadOnlyList<DragZoneObject> places, bool whenLetGo = false, float reach = 0)
    {
        var turn = new Turn(this, places, whenLetGo, reach);
        Show();
        foreach (var place in places) place.Show();
        OnPulled += turn.Begin;
        (dropped, tapped) = (turn.Drop, turn.Fly);
        Listen(true);
        IsFlying = false;
        if (NextHasty() is { } button) turn.Fly(button);
        try
        {
            await Delay.Until(() => turn.Arrived != null);
        }
        finally
        {
            OnPulled -= turn.Begin;
            (dropped, tapped) = (null, null);
            Listen(false);
        }
        foreach (var place in places) place.Hide();
        var thing = turn.Arrived!.Value;
        await thing.Node.MoveTo(turn.Rest, SettleSeconds);
        return thing;
    }

    /// <summary>Returns the next thing that was tapped while another one was flying, if it can still be taken.</summary>
    DragNDropButton? NextHasty()
    {
        while (hasty.TryDequeue(out var button))
            if (button is { IsLive: true, Enabled: true }) return button;
        return null;
    }

    void Listen(bool toTouches)
    {
        foreach (var button in Buttons.Values) button.IsActive = toTouches;
    }

    void Return(DragNDrop2D thing)
    {
        thing.EnableDrag(false);
        var node = thing.Node;
        node.MoveTo(Interface.PlaceFor(node, Interface.PlaceOnScreen(handler.LastButton!.Node)), BackSeconds).With(Ease.InSine)
            .OnDone(() => node.Active = false);
    }
}
