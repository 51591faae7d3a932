namespace Common.Characters.Skins;

/// <summary>
/// The dyes in a doll's hair, as the barber left them: any mixture, on any style and from every side. It is a part of the hair's saved
/// name, so it goes wherever the look goes, and away with the hair.
/// </summary>
public sealed class HairDye : IDisposable
{
    /// <summary>The character between the hair's name and its dye in the saved name.</summary>
    const char Mark = '~';

    /// <summary>The tone of bleached hair, which has no colour yet.</summary>
    public const int Bleached = 0;

    /// <summary>Each dye's colour, light and shade.</summary>
    static readonly (string Colour, string Light, string Shade)[] tones =
    [
        ("F0E6F6", "FFFFFF", "BFAED8"),
        ("FF86B5", "FFC0DA", "DB4F8C"), ("8E63E0", "C5A6FF", "5C37A8"), ("3E8FE8", "96CFFF", "2358B0"), ("45CDB4", "A6F3DF", "1F8F8A"),
        ("9AD63F", "DAF596", "5B9A2A"), ("F8C24C", "FFE596", "DB8F2C"), ("EE7B35", "FFB070", "BC4A20"), ("D8433B", "FF8A70", "97242F"),
        ("C39BEE", "E8D2FF", "8F64C4"), ("A3532F", "DB8A58", "6C2F22"), ("5E3A2E", "9A6A55", "3A2019"), ("43324F", "75608A", "291D35"),
    ];

    /// <summary>The greys in which dyeable hair is drawn: its shade, its own colour and its light.</summary>
    const int DarkGrey = 76, MiddleGrey = 128, LightGrey = 180;

    /// <summary>The grid of dyed cells around the head's joint, in pixels of the art. One letter is saved for each cell.</summary>
    const int Left = -210, Top = -330, Cell = 15, Columns = 28, Rows = 40;

    /// <summary>How many cells away a dye still counts where two meet.</summary>
    const int Reach = 3;

    static readonly uint[][] shades = [.. tones.Select(ShadesOf)];

    readonly byte[] cells = new byte[Columns * Rows];
    readonly Dictionary<(string, Vector2), Picture> painted = [];

    /// <param name="dye">The dye that the whole hair starts with.</param>
    public HairDye(int dye = Bleached) => Array.Fill(cells, (byte)dye);

    HairDye(string text) : this(NumberOf(text[0]))
    {
        if (text.Length != cells.Length) return;
        for (var i = 0; i < cells.Length; i++) cells[i] = (byte)NumberOf(text[i]);
    }

    /// <summary>The number of dyes, including <see cref="Bleached"/>.</summary>
    public static int Count => tones.Length;

    /// <summary>Painted pixels for each pixel of the art; hair that is seen from near needs more.</summary>
    public float Density { get; init; } = 1.5f;

    public static Color ColourOf(int dye) => Color.Hex(tones[dye].Colour);

    /// <summary>Returns the dye that is nearest to the colour of most of the doll's hair.</summary>
    public static int Nearest(Skeleton doll)
    {
        if (doll.Shown("hair_front") is not var (picture, _)) return Bleached;
        var front = picture.Name.Replace("/3_4/", "/front/"); // from the side, a crest or curls would count for more
        using var surface = new PaintSurface(Picture.Exists(front) ? Picture.Load(front) : picture, density: 0.1f);
        var votes = new int[Count];
        foreach (var pixel in surface.Pixels)
            if (pixel >> 24 > 128) votes[Nearest(new Vector3(pixel & 255, pixel >> 8 & 255, pixel >> 16 & 255) / (pixel >> 24))]++;
        return Array.IndexOf(votes, votes.Max());
    }

    /// <summary>Returns the dye of the most similar colour. How bright it is counts for less.</summary>
    static int Nearest(Vector3 color) => Enumerable.Range(0, Count).MinBy(dye =>
    {
        var way = color - ToVector(ColourOf(dye));
        return (way - new Vector3((way.X + way.Y + way.Z) / 6)).Length();
    });

    static Vector3 ToVector(Color color) => new(color.R, color.G, color.B);

    /// <summary>The middle of each cell, in pixels of the art from the head's joint.</summary>
    public static IReadOnlyList<Vector2> Places { get; } = [.. Enumerable.Range(0, Columns * Rows).Select(PlaceOf)];

    /// <summary>The dye of one cell. Don't change it once the hair was shown: its pictures are painted only once.</summary>
    public int this[int cell] { get => cells[cell]; set => cells[cell] = (byte)value; }

    static Vector2 PlaceOf(int cell) => new(Left + (cell % Columns + 0.5f) * Cell, Top + (cell / Columns + 0.5f) * Cell);

    /// <summary>The name under which a look with this hair is saved.</summary>
    public string NameFor(string hair) => Split(hair).Hair + Mark + this;

    /// <summary>Splits a saved name into the hair and its dye, which is null for hair that was never dyed.</summary>
    public static (string Hair, HairDye? Dye) Split(string skin)
    {
        var mark = skin.IndexOf(Mark);
        return mark < 0 ? (skin, null) : (skin[..mark], mark + 1 < skin.Length ? new(skin[(mark + 1)..]) : null);
    }

    /// <summary>Writes one letter for hair of a single colour, otherwise one letter for each cell.</summary>
    public override string ToString() => IsPlain ? LetterOf(cells[0]).ToString() : string.Concat(cells.Select(LetterOf));

    bool IsPlain => Array.TrueForAll(cells, cell => cell == cells[0]);

    static char LetterOf(byte dye) => (char)('A' + dye);

    /// <summary>Reads a dye's letter; a letter that this version doesn't know counts as bleached.</summary>
    static int NumberOf(char letter) => letter - 'A' is >= 0 and var dye && dye < tones.Length ? dye : Bleached;

    /// <summary>
    /// Loads the grey pictures that dyes are painted on. Showing a dye before the task has ended makes the game wait for them.
    /// </summary>
    public static Task Fetch(string hair)
    {
        var grey = from view in (string[])["front", "3_4"]
                   from piece in (string[])[".back", ".front", ".top"]
                   from things in (string[])["", ".things"]
                   let name = $"doll/dyed/{view}/{hair}{piece}{things}"
                   where Picture.Exists(name)
                   select Picture.Load(name);
        var all = grey.ToList();
        return Delay.Until(() => all.TrueForAll(picture => picture.IsReady));
    }

    /// <summary>Paints the dye on the doll's hair, whatever style she wears.</summary>
    public void Show(Skeleton doll) => doll.Repaint("hair", (view, piece, usual, joint) =>
    {
        var name = "doll/dyed/" + view + usual.Name[usual.Name.LastIndexOf('/')..];
        if (painted.TryGetValue((name, joint), out var known)) return known;
        var hangs = piece != ".back" ? default : new Vector2(view == SkinNames.Front.TrimEnd('_') ? 0 : -70, -185);
        return painted[(name, joint)] = Paint(name, hangs - joint);
    });

    /// <param name="corner">The picture's corner, in pixels of the art from the head's joint.</param>
    Picture Paint(string name, Vector2 corner)
    {
        var plain = IsPlain ? shades[cells[0]] : null;
        byte[] dyes = [.. cells.Distinct().Order()];
        return Recoloring.Of(Picture.Load(name), Density, (y, row) =>
        {
            Span<float> columns = stackalloc float[Columns * Count];
            if (plain == null) Weigh(corner.Y + y / Density, columns);
            for (var x = 0; x < row.Length; x++)
            {
                var alpha = row[x] >> 24;
                if (alpha == 0) continue;
                var grey = (int)Math.Min(255, (row[x] & 255) * 255 / alpha);
                row[x] = Faded(plain?[grey] ?? At(corner.X + x / Density, grey, columns, dyes), alpha);
            }
        }, over: Picture.Exists(name + ".things") ? Picture.Load(name + ".things") : null);
    }

    /// <summary>Weighs the cells above and below a height: the shares of all dyes in each column.</summary>
    void Weigh(float height, Span<float> columns)
    {
        var place = (height - Top) / Cell - 0.5f;
        var first = (int)MathF.Floor(place) - Reach + 1;
        for (var y = first; y < first + 2 * Reach; y++)
            for (var x = 0; x < Columns; x++) columns[x * Count + cells[Math.Clamp(y, 0, Rows - 1) * Columns + x]] += Weight(place - y);
    }

    /// <summary>The colour of one point. Neighbouring dyes run into each other, so widely that the cells' corners make no stairs.</summary>
    static uint At(float across, int grey, ReadOnlySpan<float> columns, byte[] dyes)
    {
        var place = (across - Left) / Cell - 0.5f;
        var first = (int)MathF.Floor(place) - Reach + 1;
        var (color, sum) = (0u, 0f);
        foreach (var dye in dyes)
        {
            var share = 0f;
            for (var x = first; x < first + 2 * Reach; x++)
                share += columns[Math.Clamp(x, 0, Columns - 1) * Count + dye] * Weight(place - x);
            share *= share;
            if (share > 0) color = Mix(color, shades[dye][grey], share / (sum += share));
        }
        return color;
    }

    /// <summary>How much a cell counts at a distance, in cells.</summary>
    static float Weight(float distance)
    {
        var rest = 1 - distance * distance / (Reach * Reach);
        return rest * rest;
    }

    static uint Mix(uint from, uint to, float share)
    {
        uint result = 0;
        for (var shift = 0; shift < 24; shift += 8) result |= (uint)float.Lerp(from >> shift & 255, to >> shift & 255, share) << shift;
        return result;
    }

    static uint Faded(uint color, uint alpha) => alpha == 255
        ? color | 0xFF000000
        : (color & 255) * alpha / 255 | (color >> 8 & 255) * alpha / 255 << 8 | (color >> 16 & 255) * alpha / 255 << 16 | alpha << 24;

    /// <summary>Returns the colour that each of the 256 greys becomes in a tone.</summary>
    static uint[] ShadesOf((string Colour, string Light, string Shade) tone)
    {
        var (colour, light, shade) = (Pack(tone.Colour), Pack(tone.Light), Pack(tone.Shade));
        return [.. Enumerable.Range(0, 256).Select(grey => grey switch
        {
            <= DarkGrey => Mix(0, shade, MathF.Sqrt((float)grey / DarkGrey)),
            <= MiddleGrey => Mix(shade, colour, (float)(grey - DarkGrey) / (MiddleGrey - DarkGrey)),
            <= LightGrey => Mix(colour, light, (float)(grey - MiddleGrey) / (LightGrey - MiddleGrey)),
            _ => Mix(light, 0xFFFFFF, (float)(grey - LightGrey) / (255 - LightGrey)),
        })];
    }

    static uint Pack(string hex)
    {
        var color = Color.Hex(hex);
        return (uint)(color.R * 255) | (uint)(color.G * 255) << 8 | (uint)(color.B * 255) << 16;
    }

    /// <summary>Frees the painted pictures. The doll must show other hair before this is called.</summary>
    public void Dispose()
    {
        foreach (var picture in painted.Values) picture.Dispose();
        painted.Clear();
    }
}
