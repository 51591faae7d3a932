namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The dressmaker's dummy. It hangs above the table until its dress is whole, and comes down to be painted.</summary>
sealed class ManekenController : Component
{
    /// <summary>The place of the waist while the dummy hangs, and the way from the waist to the feet.</summary>
    const float X = -2.1f, Above = 11, Feet = -4.8f;

    const float MaxDownPosition = -4.95f, Nearly = 1, MaxDownCounter = 16, DownerSpeed = 0.02f;

    static readonly Color dust = Color.Hex("#FFF6E4");

    readonly List<DressPartController> paintedParts = [];
    DressData dress = null!;
    Sprite trim = null!;
    Node cord = null!;
    float downCounter, downSpeedAdditional;
    bool fall;

    public Node Dress { get; private set; } = null!;
    public Node Dummy { get; private set; } = null!;

    /// <summary>All parts of the dress, including the twins, in the order in which they were cut.</summary>
    public IReadOnlyList<DressPartController> PaintedParts => paintedParts;

    public static ManekenController AddTo(Node root, DressData dress)
    {
        var node = root.Add("Maneken", new(X, Above));
        node.Add(new SortingGroup { SortingOrder = Atelier.Dummy });
        return node.Add(new ManekenController { dress = dress });
    }

    protected override void OnCreate()
    {
        Dummy = Atelier.Art.Put(Node, "dummy").Node;
        cord = Node.Add("Cord");
        cord.Add(new Line(new Vector2(0, 3.05f), new Vector2(0, 9)) { Width = 0.07f, Colors = [Color.Hex("#F0A93C")], SortingOrder = -1 });
        Dress = Node.Add("Dress");
        Dress.Layer = Atelier.DressLayer;
        for (var piece = 0; piece < dress.Pieces; piece++)
        {
            paintedParts.Add(DressPartController.AddTo(Dress, dress, piece, 1, (DressCreationPaintingParts)paintedParts.Count));
            if (dress.HasTwin(piece))
                paintedParts.Add(DressPartController.AddTo(Dress, dress, piece, -1, (DressCreationPaintingParts)paintedParts.Count));
        }
        trim = Atelier.Art.Put(Dress, dress.Trim, order: 90);
        trim.Node.Active = false;
        foreach (var part in paintedParts) part.tapOn += HideOtherLines;
    }

    /// <summary>Returns the place of a piece, in the world.</summary>
    /// <param name="side">-1 for a twin.</param>
    public Vector2 PlaceOf(int piece, int side) => Node.PointToWorld(dress.PlaceOf(piece) * new Vector2(side, 1));

    /// <summary>Returns a place, in the world, at which a part can be pressed: about the middle of what no later part covers.</summary>
    public Vector2 SeenMiddleOf(DressPartController part)
    {
        const int samples = 12;
        var shape = part.Node.Require<Collider>();
        var later = paintedParts.Where(other => other.Piece > part.Piece).Select(other => other.Node.Require<Collider>()).ToArray();
        var seen = Enumerable.Range(0, samples * samples)
            .Select(i => shape.Bounds.Min + shape.Bounds.Size * new Vector2(i % samples + 0.5f, i / samples + 0.5f) / samples)
            .Where(place => shape.Contains(place) && !later.Any(other => other.Contains(place))).ToArray();
        var middle = seen.Aggregate(Vector2.Zero, (sum, place) => sum + place) / Math.Max(1, seen.Length);
        return seen.Length == 0 ? part.Node.WorldPosition : seen.MinBy(place => Vector2.Distance(place, middle));
    }

    public void ShowPart(int piece)
    {
        foreach (var part in paintedParts.Where(part => part.Piece == piece))
        {
            part.Node.Active = true;
            Puff(part.Node.WorldPosition);
            part.Node.PunchScale(part.Node.Scale * 0.12f, 0.4f, 4);
        }
    }

    public void ShowAllDress()
    {
        trim.Node.Active = true;
        trim.Node.ScaleTo(1, 0.4f).From(new Vector2(1.5f)).With(Ease.OutBack);
        Particles.Show(Effects.Stars with { Burst = 40, Area = new(4, 6) }, Node.WorldPosition);
    }

    static void Puff(Vector2 at) =>
        Particles.Show(Effects.Puff with { Colors = [dust], Burst = 18, Area = new(2, 1.4f), Size = (0.6f, 1.3f) }, at);

    /// <summary>Lets the dummy fall to its place on the floor, quicker and quicker.</summary>
    public async Task Fall()
    {
        fall = true;
        await Delay.Until(() => !fall);
        var place = MaxDownPosition - Feet;
        await Node.MoveYTo(place, 0.3f).With(Ease.OutQuad);
        AudioController.PlaySound("sfx_doll_on_podium");
        Puff(Node.WorldPosition + new Vector2(0, Feet));
        cord.MoveLocalTo(new(0, 12), 0.8f).With(Ease.InQuad);
        await Node.PunchScale(new Vector2(0.03f, -0.04f), 0.35f, 3);
    }

    protected override void OnPhysicsStep()
    {
        if (!fall) return;
        if (MathF.Abs(Node.WorldPosition.Y + Feet - MaxDownPosition) <= Nearly)
        {
            fall = false;
            return;
        }
        Node.Y -= downCounter * Time.PhysicsStep;
        if (downCounter >= MaxDownCounter) return;
        downCounter += downSpeedAdditional;
        downSpeedAdditional += DownerSpeed;
    }

    void HideOtherLines(DressPartController pressed)
    {
        foreach (var part in paintedParts) part.ShowLine(part == pressed);
    }

    public void HideAllDottedLines()
    {
        foreach (var part in paintedParts) part.ShowLine(false);
    }

    /// <summary>Sets whether the parts can be pressed.</summary>
    public void ActivatePaintedParts(bool active)
    {
        foreach (var part in paintedParts) part.CanBePressed = active;
    }

    public Task MoveToLeft() => Node.MoveXTo(-3.7f, 0.2f).AsTask();
}
