using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The things that can be chosen for a nail, and the tools that belong to them.</summary>
static class NailKit
{
    public enum Shelf { Polish, Spray, Glitter, Stencils, Stickers, Stones, Tools }

    /// <summary>The first numbers of the colours among the stencils, and of the large stars among the glitter.</summary>
    const int Colours = 100, LargeStars = 100;

    public const int Palette = 99;

    /// <summary>The way from the finger to the tip of a brush.</summary>
    static readonly Vector2 brushOffset = new(-0.1f, 0.1f);

    /// <summary>The colours of the polishes, which spray and stencils have, too.</summary>
    static readonly Color[] colours = [.. Enumerable.Range(0, 12).Select(i => ArtPoints.Colour(Art[$"polish-{i}"], "colour"))];

    static readonly string[] stickers = ["butterfly", "unicorn", "rainbow", "strawberry", "cherry-blossom", "cat-face", "crown", "ribbon",
        "lady-beetle", "ice-cream", "crescent-moon", "mushroom"];

    static readonly string[] glitter = [.. Enumerable.Range(0, 8).Select(i => Art[$"glitter-{i}"])];

    public static IReadOnlyList<Category> Shelves { get; } =
    [
        new(Art["polish-0"], WithPalette(Items("polish", 12))),
        new(Art["spray-2"], WithPalette(Items("spray", 12))),
        new(Art["jar-0"], [.. Items("jar", 8), .. Enumerable.Range(0, 8).Select(i => new ChoiceItem(LargeStars + i, glitter[i]))]),
        new(Art["sign-stencil"], [.. Enumerable.Range(0, 10)
            .Select(i => new ChoiceItem(i, Art[$"stencil-{i}"]) { Tint = Color.Hex("#C48BE0") }),
            .. colours.Select((colour, i) => ChoiceItem.Colour(Colours + i, colour))]) { Preselects = false },
        new("icons/butterfly", [.. stickers.Select((sticker, i) => new ChoiceItem(i, "icons/" + sticker))]) { Preselects = false,
            StaysChosen = false },
        new(Art["stone-3"], Items("stone", 10)) { Preselects = false, StaysChosen = false },
        new(Art["sponge"], [new(0, Art["sponge"]), new(1, Art["sign-mix"])]),
    ];

    /// <summary>Adds the palette with all colours as the second item.</summary>
    static ChoiceItem[] WithPalette(ChoiceItem[] colours) => [colours[0], new(Palette, Art["palette"]), .. colours[1..]];

    static ChoiceItem[] Items(string what, int count) => [.. Enumerable.Range(0, count).Select(i => new ChoiceItem(i, Art[$"{what}-{i}"]))];

    public static PaintingState StateOf(Shelf shelf, int item) => shelf switch
    {
        Shelf.Polish => PaintingState.NAIL_POLISH,
        Shelf.Spray => PaintingState.SPRAY,
        Shelf.Glitter => item < LargeStars ? PaintingState.NAIL_POLISH_STARS : PaintingState.SPRAY_STARS,
        Shelf.Stencils => PaintingState.TRAFARETS,
        Shelf.Stickers => PaintingState.STICKERS,
        Shelf.Stones => PaintingState.STONES,
        _ => item == 0 ? PaintingState.CLEANER : PaintingState.SMUDGE,
    };

    /// <summary>Returns the tool for a kind of painting; null for things that are laid on, not painted.</summary>
    /// <param name="holdsSponge">Tells whether the child holds the sponge, which works only in the hand.</param>
    public static APaintProcess? ToolFor(PaintingState state, Func<bool> holdsSponge) => state switch
    {
        PaintingState.NAIL_POLISH => new MattedNailPolishing { Width = 1.45f, Offset = brushOffset },
        PaintingState.SPRAY => new SprayPolishing(Art["mist"])
        {
            Step = 0.3f, Scale = 1.35f, MaxCount = 200, IsTinted = true,
            Offset = brushOffset
        },
        PaintingState.NAIL_POLISH_STARS =>
            new StarsNailPolishing(glitter) { Step = 0.34f, Scale = 0.42f, MaxCount = 200, Offset = brushOffset },
        PaintingState.SPRAY_STARS => new StarsSpray(glitter) { Step = 1, MaxCount = 50, Offset = brushOffset },
        PaintingState.SMUDGE => new Smudge(),
        PaintingState.CLEANER => new Cleaning("sfx_grout") { IsMouseOnSponge = holdsSponge },
        _ => null,
    };

    /// <summary>Returns the colour of a polish, a can or a drop; null for an item without a colour.</summary>
    public static Color? ColourOf(Shelf shelf, int item) => shelf switch
    {
        Shelf.Polish or Shelf.Spray when item != Palette => colours[item],
        Shelf.Stencils when item >= Colours => colours[item - Colours],
        _ => null,
    };

    public static int PatternOf(int item) => item % LargeStars;

    public static Picture PictureOf(Shelf shelf, int item) => Picture.Load(Shelves[(int)shelf].Items[item].Picture);
}
