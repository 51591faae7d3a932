namespace Game.MiniGames.Fashion.Clothes;

/// <summary>A pattern that is sprayed on, again and again over the whole part, on a ground of one colour.</summary>
sealed record Print(int Id)
{
    public static readonly IReadOnlyList<Print> All = [.. Enumerable.Range(0, 10).Select(id => new Print(id))];

    /// <summary>A scrap of cloth with it.</summary>
    public string Swatch => Atelier.Art[$"swatch-{Id}"];

    string Tile => $"print-{Id}";

    /// <summary>The ground that it comes with.</summary>
    public Color MainColor => Atelier.ColorOf(Tile, "ground");

    /// <summary>A whole part with this print. The caller disposes it.</summary>
    public PaintSurface On(Picture shape, Color ground, float density)
    {
        var cloth = new PaintSurface(shape.Size, density) { Shape = shape };
        var all = new Brush(shape.Size.Length() / 100) { Color = ground };
        cloth.Stroke(default, default, all);
        cloth.Stroke(default, default, all with { Color = Color.White, Pattern = Picture.Load(Atelier.Art[Tile]) });
        return cloth;
    }
}
