namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The dressmaker's room under a glass roof: its art, its places and its sorting orders.</summary>
static class Atelier
{
    public static readonly StageArt Art = new("minigames/fashion/clothes");

    /// <summary>The room is two screens high: the dummy hangs above the cutting table.</summary>
    public static readonly Box Edges = new(new(-14.6f, -6.2f), new(14.6f, 16.6f));

    /// <summary>The area of the wrapped gift at the end, with the card that shows the dress.</summary>
    public static readonly Box Gift = new(new(-6, -5), new(3.2f, 4));

    /// <summary>Sorting orders, from back to front.</summary>
    public const int Wall = -100, Dummy = -60, Table = -40, Cloth = -30, Piece = 10, Tray = 40, Tool = 50;

    /// <summary>The node layer of the dress. The photo camera sees only this layer and that of the painting.</summary>
    public const int DressLayer = 27;

    /// <summary>The middle of the cloth, to the left of the tray.</summary>
    public static readonly Vector2 WorkPlace = new(-1.1f, 0);

    public static void Slide(TrayController tray, bool show)
    {
        AudioController.PlayUnlessPlaying("sfx_panels_appearance");
        tray.ShowTray(show);
    }

    public static Color ColorOf(string picture, string name) =>
        Color.Hex(ArtPoints.Word(Art[picture], name)
            ?? throw new KeyNotFoundException($"The picture \"{picture}\" has no colour \"{name}\"."));
}
