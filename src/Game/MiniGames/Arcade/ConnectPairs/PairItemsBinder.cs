namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>
/// Lets the child pull a band from a toy to its twin, the game's only gesture. If the two are close enough to each other, the band snaps
/// them together.
/// </summary>
sealed class PairItemsBinder : Component
{
    /// <summary>The greatest distance between two toys that can be joined.</summary>
    public const float DistanceForBinding = 3;

    /// <summary>The distance at which a touch beside a toy still takes it, for small fingers.</summary>
    const float Kindness = 0.25f;

    PairItem? selected, second;

    /// <summary>Two toys were joined: the one under the finger, and the one from which the band came.</summary>
    public event Action<PairItem, PairItem>? OnPaired;

    /// <summary>The band has torn, because it was too long, or a toy was only tapped.</summary>
    public event Action? OnMissed;

    /// <summary>The number of things that keep the child from pulling a band now.</summary>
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

    /// <summary>
    /// Whether a band from a toy to the finger tears. Over the twin, the distance between the two toys counts, wherever on it the finger is.
    /// </summary>
    static bool IsTooLong(PairItem from, PairItem? to) => to?.ID == from.ID
        ? !IsNear(from, to) : Vector2.Distance(Finger, from.Node.WorldPosition) > DistanceForBinding;

    protected override void OnUpdate()
    {
        if (!Screen.IsHeld) return;
        if (selected == null) Select();
        if (selected == null) return;
        Line.SetPosition(1, Finger);
        var item = ItemAt(Finger, except: selected);
        Line.Tear(IsTooLong(selected, item));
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
        var isTorn = from != null && IsTooLong(from, to);
        if (isTorn) selected = null;
        LetGo();
        if (isTorn)
        {
            Line.SpringBack();
        }
        if (isTorn || (from != null && to == null)) OnMissed?.Invoke();
        else if (from != null && from.ID == to!.ID) OnPaired?.Invoke(to, from);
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
