using Game.Reception.Halls;

namespace Game.MainMenu;

/// <summary>During a feast the building and its street are dressed up, too.</summary>
static class MenuSeason
{
    /// <summary>The edges of the storeys, in the picture's pixels.</summary>
    static readonly float[] edges = [306, 474, 638, 804];

    const float HouseLeft = 1000, GarlandSize = 0.395f, Grass = 996;
    const int Garlands = 6, PieceWidth = 320, StripWidth = 480;

    /// <summary>Decorations on the pavement beside the visitors, and below them those in the tree.</summary>
    static readonly (string Piece, float X, float Y, float Size)[] things = [("stand-1", 585, 1030, 0.62f), ("stand-2", 1432, 1052, 0.56f),
        ("stand-3", 1062, 1046, 0.55f)];
    static readonly (string Piece, float X, float Y)[] inTree = [("hang-0", 20, 730), ("hang-1", 105, 770), ("hang-2", 185, 690)];

    public static void PutUp(TowerStreet street, Event feast)
    {
        if (!feast.HasContent) return;
        var (house, pavement) = (street.House.Add("Season"), street.Street.Add("Season"));
        if (!Utils.Try(() => PutUp(house, pavement, feast.Pack), "Decoration of the menu"))
            (house.Active, pavement.Active) = (false, false);
        else if (feast is Event.WinterHolidays) LetSnow(house, pavement);
    }

    static void PutUp(Node house, Node pavement, string art)
    {
        foreach (var edge in edges)
            for (var i = 0; i < Garlands; i++)
                Add(house, art, "garland", HouseLeft + i * PieceWidth * GarlandSize, edge, GarlandSize, 0);
        for (var x = -2 * StripWidth; x < MenuArt.Width * 100 + 2 * StripWidth; x += StripWidth)
            Add(pavement, art, "ground", x, Grass - 110, 1, -1);
        foreach (var (piece, x, y, size) in things) LivingRoom.AnswerTouches(Add(pavement, art, piece, x, y, size, 2));
        foreach (var (piece, x, y) in inTree) Add(pavement, art, piece, x, y, 0.62f, 1).Add(new Swings { Degrees = 3 });
    }

    /// <summary>Lays snow onto the tree, the bushes and the leaves on the building.</summary>
    static void LetSnow(Node house, Node pavement)
    {
        house.AddPiece("house/snow", 1380, 470, 6);
        pavement.AddPiece("street/snow", 960, 810, 0);
    }

    static Node Add(Node parent, string art, string piece, float x, float y, float size, int order)
    {
        var node = parent.Add(piece, MenuArt.Place(x, y));
        node.Scale = new(size);
        node.Add(new Sprite($"{art}/{piece}", order) { Pivot = ArtPoints.Anchor($"{art}/{piece}") });
        return node;
    }
}
