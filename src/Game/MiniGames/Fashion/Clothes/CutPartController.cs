namespace Game.MiniGames.Fashion.Clothes;

/// <summary>
/// A piece of the dress on the cloth. At first it is a chalk line, then a cut that opens behind the scissors, and at last a loose piece.
/// </summary>
sealed class CutPartController : Component
{
    /// <summary>How far around the scissors the cloth opens, in units.</summary>
    const float Opens = 0.4f;

    /// <summary>The number of points between two control points of the scissors' way.</summary>
    const int PointsApart = 4;

    static readonly Color chalk = Color.Hex("#8E5BA6");

    DressData dress = null!;
    int piece;
    Node line = null!;
    PaintingTexture cut = null!;

    public PartController Path { get; private set; } = null!;

    /// <param name="cloth">The node on which the piece is drawn.</param>
    public static CutPartController AddTo(Node cloth, DressData dress, int piece)
    {
        var node = cloth.Add("Piece");
        node.Scale = new(dress.SizeOf(piece));
        return node.Add(new CutPartController { dress = dress, piece = piece });
    }

    protected override void OnCreate()
    {
        var size = dress.SizeOf(piece);
        var art = Atelier.Art;
        line = Node.Add("Line");
        line.Add(dress.DrawLine(piece, 0.085f / size, chalk, Atelier.Cloth + 3));
        Vector2[] points = [.. dress.LineOf(piece).Where((_, i) => i % PointsApart == 0)];
        Path = Node.Add(new PartController([.. points, points[0]]));
        cut = art.Put(Node, dress.CutOf(piece), order: Atelier.Cloth + 4)
            .Node.Add(new PaintingTexture { FinishShare = 2, Radius = Opens * 100 / size });
        cut.SetColorMas(Picture.Load(art[dress.CutOf(piece)]));
        Path.endChanged += cut.EndStroke;
        Path.finished += cut.ColoredAllTexture;
    }

    /// <summary>Opens the cloth at the scissors' place.</summary>
    public void CutAt(Vector2 scissors) => cut.ChangeTextureForPainting(scissors);

    /// <summary>Takes the piece off the cloth, and leaves a hole of its shape.</summary>
    /// <returns>The loose piece, which still lies in its place.</returns>
    public Node ComeOff(Sprite below)
    {
        line.Destroy();
        var hole = Atelier.Art.Cut(Node, dress.PictureOf(piece));
        var ground = Node.Add("Hole");
        (ground.WorldPosition, ground.WorldScale) = (below.Node.WorldPosition, below.Node.WorldScale);
        ground.Add(new Sprite(below.Picture!, Atelier.Cloth + 3) { Pivot = below.Pivot, Mask = hole, Tint = Color.Hex("#D8DCE8") });
        return MakeLoose();
    }

    /// <summary>Makes another copy of the loose piece, for the other side of the dress.</summary>
    public Node MakeLoose()
    {
        var loose = Node.Scene!.Root.Add("Loose", Node.WorldPosition);
        loose.Scale = Node.WorldScale;
        loose.Add(new SortingGroup { SortingOrder = Atelier.Piece });
        Atelier.Art.Put(loose, dress.PictureOf(piece), new(0.06f, -0.1f), -1).Tint = Color.Hex("#5B1F6E").WithAlpha(0.25f);
        Atelier.Art.Put(loose, dress.PictureOf(piece)).Tint = dress.Cloth;
        Atelier.Art.Put(loose, dress.FoldsOf(piece), order: 1);
        return loose;
    }
}
