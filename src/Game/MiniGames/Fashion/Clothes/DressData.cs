namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The paintable parts of a dress, from back to front.</summary>
public enum DressCreationPaintingParts { PART0, PART1, PART2, PART3, PART4, PART5, PART6, PART7, PART8 }

/// <summary>A pattern of the book. Its pieces are cut in the order in which they lie over each other.</summary>
/// <param name="Pieces">The number of pieces to cut; some are used twice.</param>
sealed record DressData(int ID, int Pieces)
{
    public static readonly IReadOnlyList<DressData> AllVariants = [new(0, 4), new(1, 4), new(2, 4), new(3, 4), new(4, 4), new(5, 4)];

    /// <summary>The name of the pattern's picture in the book.</summary>
    public string Page => $"page-{ID}";

    /// <summary>The name of the picture of belt, bow and buttons, which are sewn on at the end.</summary>
    public string Trim => $"dress-{ID}-trim";

    /// <summary>The colour of the cloth before it is painted.</summary>
    public Color Cloth => Atelier.ColorOf(Page, "cloth");

    public string PictureOf(int piece) => $"dress-{ID}-{piece}";

    /// <summary>Returns the picture of a piece's light, folds and seams, which lie above the colours.</summary>
    public string FoldsOf(int piece) => PictureOf(piece) + "-folds";

    /// <summary>Returns the picture of the open cut around a piece.</summary>
    public string CutOf(int piece) => PictureOf(piece) + "-cut";

    /// <summary>Returns the coloured picture of a piece, for the list of what has to be cut.</summary>
    public string SignOf(int piece) => PictureOf(piece) + "-sign";

    /// <summary>Whether the same piece is also used on the other side, such as a sleeve.</summary>
    public bool HasTwin(int piece) => Atelier.Art.Number(PictureOf(piece), "twin") > 0;

    /// <summary>Returns the factor by which a piece is larger on the table than on the dummy.</summary>
    public float SizeOf(int piece) => Atelier.Art.Number(PictureOf(piece), "size");

    /// <summary>Returns points around a piece, close together, from its right side on over its top.</summary>
    public Vector2[] LineOf(int piece) => Atelier.Art.Points(PictureOf(piece), "line");

    /// <summary>Returns the area of a piece, in pixels of the art.</summary>
    public float AreaOf(int piece)
    {
        var line = LineOf(piece);
        var twice = line.Select((point, i) => (point, next: line[(i + 1) % line.Length]))
            .Sum(side => side.point.X * side.next.Y - side.next.X * side.point.Y);
        return MathF.Abs(twice) / 2 * 100 * 100;
    }

    /// <summary>Throws an error before the first cut if a part of the pattern is missing.</summary>
    public void Check()
    {
        if (Pieces > Enum.GetValues<DressCreationPaintingParts>().Length)
            throw new InvalidOperationException($"sprites.Count > partsPanel.GetListCount(): {this}");
        for (var piece = 0; piece < Pieces; piece++)
            if (!Picture.Exists(Atelier.Art[PictureOf(piece)]))
                throw new InvalidOperationException($"allPaths[index] == null: {this} has no picture of piece {piece}");
    }

    /// <summary>Creates a dotted line around a piece.</summary>
    public Line DrawLine(int piece, float width, Color color, int order) => new(LineOf(piece))
    {
        IsClosed = true, Width = width, Dashes = (width * 2.4f, width * 2.6f), Colors = [color], SortingOrder = order,
    };

    /// <summary>Returns the place of a piece's middle, from the middle of the dummy's waist.</summary>
    public Vector2 PlaceOf(int piece) => -Atelier.Art.Point(PictureOf(piece), "waist");
}
