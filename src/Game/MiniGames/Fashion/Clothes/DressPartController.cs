namespace Game.MiniGames.Fashion.Clothes;

/// <summary>A part of the dress on the dummy. A press chooses it for the spray, which a dotted line shows.</summary>
sealed class DressPartController : Component, IPointerDown, IPointerUp
{
    /// <summary>
    /// The number of pixels to paint, which is the same for every part: small parts have finer ones. The part is done when enough of them
    /// are painted.
    /// </summary>
    const float Pixels = 120000, Enough = 0.7f * Pixels;

    /// <summary>The share of what is seen that is enough for a part of which others cover much.</summary>
    const float EnoughSeen = 0.8f;

    const float LineWidth = 0.08f, March = 0.5f;

    static readonly Color lineColor = Color.Hex("#D9246F");

    DressData dress = null!;
    Sprite cloth = null!;
    Line? dottedLine;
    bool isPainted, wasCovered, wasDone;

    /// <summary>The part was pressed, and the finger was lifted.</summary>
    public event Action<DressPartController>? tapOn, initialize;

    public int Piece { get; private init; }
    public DressCreationPaintingParts PartType { get; private init; }
    public PaintingTexture TextureController { get; private set; } = null!;

    public bool CanBePressed { get; set; }

    /// <summary>Whether this part looks done: much of it is covered, be it with an earlier print.</summary>
    public bool IsCovered => wasCovered || TextureController.Progress > 0.5f;

    /// <summary>Whether nothing of this part is left to spray, be it with an earlier print.</summary>
    public bool IsDone => wasDone || TextureController.IsFinished;

    /// <param name="side">-1 for the twin on the other side.</param>
    public static DressPartController AddTo(Node parent, DressData dress, int piece, int side, DressCreationPaintingParts type)
    {
        var node = parent.Add(type.ToString(), dress.PlaceOf(piece) * new Vector2(side, 1));
        node.Scale = new(side, 1);
        APaintProcessController.MakeWorkSpace(node);
        var part = node.Add(new DressPartController { dress = dress, Piece = piece, PartType = type });
        part.Build();
        node.Active = false;
        return part;
    }

    void Build()
    {
        var order = Piece * 10;
        cloth = Node.Add(new Sprite(Atelier.Art[dress.PictureOf(Piece)], order) { Tint = dress.Cloth });
        Node.Add(new PolygonCollider { IsTrigger = true });
        var paint = Node.Add("Paint");
        paint.Add(new Sprite { SortingOrder = order + 1 });
        TextureController = paint.Add(
            new PaintingTexture
            {
                Density = MathF.Sqrt(Pixels / dress.AreaOf(Piece)),
                Softness = 0.35f, Radius = 60
            });
        Node.Add("Folds").Add(new Sprite(Atelier.Art[dress.FoldsOf(Piece)], order + 2));
    }

    /// <summary>Prepares the part for a new print, which comes out under the spray over what is painted already.</summary>
    public void RestartTexture(Print print, Color ground)
    {
        var shape = cloth.Picture!;
        using var whole = print.On(shape, ground, TextureController.Density);
        (wasCovered, wasDone) = (IsCovered, IsDone);
        TextureController.SetColorMas(whole, isPainted ? TextureController.Surface.Picture : null);
        var above = Node.Parent!.AllBelow<DressPartController>().Where(other => other.Piece > Piece);
        var seen = TextureController.Surface.CountOnlySeen(Node.ToWorld, above.Select(other => (other.cloth.Picture!, other.Node.ToWorld)));
        TextureController.FinishShare = MathF.Min(EnoughSeen, Enough / Pixels / seen);
        isPainted = true;
    }

    public void ShowLine(bool show)
    {
        if (show && dottedLine == null)
        {
            var outline = Node.Add("Line");
            outline.Layer = 0;      // keeps the outline out of the photo
            dottedLine = outline.Add(dress.DrawLine(Piece, LineWidth, lineColor, 95));
        }
        if (dottedLine != null) dottedLine.Enabled = show;
    }

    protected override void OnUpdate()
    {
        if (dottedLine is { Enabled: true }) dottedLine.DashOffset += March * Time.Delta;
    }

    public void OnPointerDown(PointerEvent e) => Press();

    public void Press()
    {
        if (!CanBePressed) return;
        AudioController.PlaySound("pop-1");
        Node.PunchScale(Node.Scale * 0.04f, 0.25f, 3);
        tapOn?.Invoke(this);
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (CanBePressed) initialize?.Invoke(this);
    }
}
