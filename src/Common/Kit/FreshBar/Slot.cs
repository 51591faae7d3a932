namespace Common.Kit.FreshBar;

/// <summary>
/// A place for ingredients: one in a dish, which then shows what was put there, or the blender, which counts what falls in.
/// </summary>
sealed class Slot : Component
{
    const float SettleSeconds = 2, DropHeight = 0.3f;

    Tween? pulse;
    Node? outline;
    Vector2 startScale, rest;

    /// <summary>Called with the type of each piece that a counting place has taken.</summary>
    public event Action<ItemType>? SetItem;

    public ItemType Type { get; set; }

    /// <summary>The sprite of the piece that lies here; null for the blender.</summary>
    public Sprite? Picture { get; init; }

    /// <summary>For oil and sauces: pours them at a place in the world, and calls back when they flow.</summary>
    public Func<Vector2, Action, Task>? Pour { get; init; }

    /// <summary>
    /// Whether the piece runs over the dish in thin lines, as sauce does. A ring then shows its place, because dotted lines around it would
    /// look like sauce themselves.
    /// </summary>
    public bool IsRunny { get; init; }

    /// <summary>Whether the place stays open and counts its pieces, as the blender does.</summary>
    public bool DontRemove { get; init; }

    /// <summary>The number of pieces that a counting place takes.</summary>
    public int CountOfComplete { get; init; }

    /// <summary>The number of pieces that a counting place still takes.</summary>
    public int CountForNotRemoveSettings { get; private set; }

    /// <summary>The greatest distance at which a piece may be let go, in units.</summary>
    public float Offset { get; init; } = 1.4f;

    /// <summary>The dish to which the place belongs. A piece may be let go wherever it touches this.</summary>
    public Renderer? Dish { get; init; }

    /// <summary>True while the piece may not be shown: before its turn, and when it shows already.</summary>
    public bool IsShow { get; set; }

    protected override void OnCreate()
    {
        startScale = Node.Scale;
        ResetCount();
        ShowShadow(false);
    }

    /// <summary>Whether a point in the world lies near the place, or anywhere on its dish.</summary>
    public bool Has(Vector2 point) =>
        Vector2.Distance(point, Node.WorldPosition) <= Offset || Dish?.WorldBounds.Contains(point) == true;

    public void ResetCount() => CountForNotRemoveSettings = CountOfComplete;

    /// <summary>Shows faintly, with a dotted line around it, the piece that belongs here.</summary>
    public void ShowShadow(bool on)
    {
        if (Picture == null) return;
        Picture.Tint = Color.White.WithAlpha(!on ? 0 : IsRunny ? 0.25f : 0.45f);
        outline?.Destroy();
        outline = !on ? null
            : IsRunny ? StrokedOutline.AddRing(Picture, width: 0.1f, order: Picture.SortingOrder + 1)
            : StrokedOutline.AddAround(Picture, width: 0.06f, order: Picture.SortingOrder + 1);
    }

    public void ScaleShadow()
    {
        if (Type == ItemType.Honey || Picture == null || pulse is { IsOver: false }) return;
        pulse = Node.ScaleTo(startScale / 2, 0.5f).With(Ease.Linear).Loop(mode: LoopMode.BackAndForth);
    }

    public void ReturnScale()
    {
        if (pulse is not { IsOver: false }) return;
        pulse.Kill();
        Node.ScaleTo(startScale, 0.1f);
    }

    /// <summary>Shows the piece, which falls the last bit and settles.</summary>
    public void Show()
    {
        if (Picture == null) return;
        if (IsShow)
        {
            Log.Error("This item has been showed");
            return;
        }
        IsShow = true;
        ReturnScale();
        ShowShadow(false);
        Picture.Tint = Color.White.WithAlpha(Pour == null ? 1 : 0);
        Run(Pour == null ? Settle : () => Pour(Node.WorldPosition, () => Picture.FadeTo(1, 0.8f)));
    }

    /// <summary>
    /// Lets the piece bounce on an invisible bed. Body and bed are removed afterwards, so that later pieces can lie over it.
    /// </summary>
    async Task Settle()
    {
        const float thickness = 0.2f;
        rest = Node.Position;
        var bed = Node.Parent!.Add("Bed", rest - new Vector2(0, thickness));
        bed.Add(new BoxCollider(thickness, thickness));
        Node.Position = rest + new Vector2(0, DropHeight);
        var shape = Node.Add(new BoxCollider(thickness, thickness) { Bounce = 0.35f });
        var body = Node.Add(new Body { FixedRotation = true });
        await Delay.Seconds(SettleSeconds);
        body.Destroy();
        shape.Destroy();
        bed.Destroy();
        Node.Position = rest;
    }

    /// <summary>Handles the arrival of a piece.</summary>
    public void NextState()
    {
        if (!DontRemove || CountForNotRemoveSettings > 0) SetItem?.Invoke(Type);
        if (DontRemove) CountForNotRemoveSettings--;
    }
}
