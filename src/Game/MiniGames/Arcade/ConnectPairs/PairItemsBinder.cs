namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// The child's one gesture: to pull a band from a toy to its twin. If they are close enough to each other, it snaps them together.
/// </summary>
sealed class PairItemsBinder : Component
{
    /// <summary>Between the toys, not to the finger.</summary>
    public const float DistanceForBinding = 3;

    /// <summary>So far beside a toy a small finger still gets it.</summary>
    const float Kindness = 0.25f;

    PairItem? selected, second;

    /// <summary>The toy under the finger, and the one that the band came from.</summary>
    public event Action<PairItem, PairItem>? OnPaired;

    /// <summary>The band was too long.</summary>
    public event Action? OnTorn;

    /// <summary>How many want that the child pulls no band for now.</summary>
    public int Locks
    {
        get;
        set
        {
            field = value;
            Enabled = value == 0;
        }
    }

    public required PressAnywhere Screen { get; init; }
    public required Band Line { get; init; }

    static Vector2 Finger => Camera.Main!.ToWorld(Pointer.Position);

    protected override void OnEnable()
    {
        Screen.Pressed += Select;
        Screen.Released += Release;
    }

    protected override void OnDisable()
    {
        Screen.Pressed -= Select;
        Screen.Released -= Release;
        LetGo();
    }

    public void EnableLineForPairItems(PairItem a, PairItem b)
    {
        Line.SetTarget(0, a.Node);
        Line.SetTarget(1, b.Node);
        Line.Activate();
    }

    public void DisableLine() => Line.Disable();

    public static bool IsNear(PairItem a, PairItem b) => Vector2.Distance(a.Node.WorldPosition, b.Node.WorldPosition) <= DistanceForBinding;

    protected override void OnUpdate()
    {
        if (!Screen.IsHeld) return;
        if (selected == null) Select();
        if (selected == null) return;
        Line.SetPosition(1, Finger);
        Line.Tear(Vector2.Distance(Finger, selected.Node.WorldPosition) > DistanceForBinding);
        var item = ItemAt(Finger, except: selected);
        if (item == second) return;
        Unmark();
        second = item;
        if (second != null) second.IsMarkedAsUnsuitable = second.ID != selected.ID;
    }

    void Select()
    {
        if ((selected = ItemAt(Finger, except: null)) == null) return;
        Line.SetTarget(0, selected.Node);
        Line.SetPosition(1, Finger);
        Line.Activate();
    }

    void Release()
    {
        var (from, to) = (selected, ItemAt(Finger, except: selected));
        var isTorn = from != null && (Line.IsTorn || (to?.ID == from.ID && !IsNear(from, to)));
        if (isTorn) selected = null;
        LetGo();
        if (isTorn)
        {
            Line.SpringBack();
            OnTorn?.Invoke();
        }
        else if (from != null && to != null && from.ID == to.ID) OnPaired?.Invoke(to, from);
    }

    void LetGo()
    {
        Unmark();
        if (selected != null) Line.Disable();
        selected = null;
    }

    void Unmark()
    {
        if (second != null) second.IsMarkedAsUnsuitable = false;
        second = null;
    }

    static PairItem? ItemAt(Vector2 place, PairItem? except) => Physics.InCircle(place, Kindness)
        .Select(hit => hit.Node.Get<PairItem>()).OfType<PairItem>().Where(item => item != except)
        .MinBy(item => Vector2.DistanceSquared(item.Node.WorldPosition, place));
}
