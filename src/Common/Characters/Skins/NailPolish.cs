using System.Runtime.CompilerServices;

namespace Common.Characters.Skins;

/// <summary>The colours of the dolls' nails, as the manicure left them. Every doll shows hers on her small hands, too.</summary>
public static class NailPolish
{
    const float Density = 3, Width = 7, Length = 9;

    /// <summary>
    /// The nails' places, from the thumb to the little finger, in pixels of the art from the wrist, with the thumb at the right. Hidden
    /// nails are null.
    /// </summary>
    static readonly Dictionary<string, Vector2?[]> tips = new()
    {
        [""] = [new(18, 33), new(12.5f, 43), new(6, 50), new(-2, 51), new(-10, 46)],
        ["open"] = [new(32, 20), new(21, 49), new(7, 60), new(-8, 61), new(-22, 51)],
        ["grip"] = [new(11, 28), new(13, 37), new(4.5f, 41), new(-4.5f, 41), new(-13, 37)],
        ["point"] = [new(4, 24), new(18, 64), null, null, null],
    };

    /// <summary>Painted hands, kept as long as the picture of the bare hand: dolls in mirrors or in other clothes share them.</summary>
    [Kept("A painted hand is forgotten together with the picture of the bare one.")]
    static readonly ConditionalWeakTable<Picture, Dictionary<(string, Vector2), Picture>> painted = [];

    /// <summary>The key under which a doll's colours are stored. Players' files have it, with the underscore.</summary>
    static string KeyOf(int doll) => $"NailPolish_{doll}";

    /// <param name="nails">The colours from the thumb to the little finger; null for a bare nail.</param>
    public static void Save(int doll, IReadOnlyList<Color?> nails) =>
        Preferences.SetString(KeyOf(doll), string.Join(',', nails.Select(nail => nail is { } color ? Text(color) : "")));

    /// <summary>Deletes the polish of a doll that is gone, because a new doll may get its number.</summary>
    public static void Forget(int doll) => Preferences.DeleteKey(KeyOf(doll));

    public static Color?[] Of(int doll) =>
        [.. Preferences.GetString(KeyOf(doll)).Split(',')
            .Select(text => text.Length == 6
            && int.TryParse(text, System.Globalization.NumberStyles.HexNumber, null, out _) ? Color.Hex(text) : (Color?)null)];

    static string Text(Color color) => $"{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}";

    /// <summary>Paints the nails of all the hands that the doll may show.</summary>
    internal static void Show(Skeleton skeleton, int doll)
    {
        var nails = Of(doll);
        if (Array.TrueForAll(nails, nail => nail == null))
        {
            skeleton.Repaint("body", null);
            return;
        }
        var colours = string.Join(',', nails);
        skeleton.Repaint("body", (view, piece, hand, wrist) =>
        {
            if (!piece.StartsWith(".hand_")) return hand;
            var known = painted.GetOrCreateValue(hand);
            if (known.TryGetValue((colours, wrist), out var before)) return before;
            var isMirrored = view == "front" && piece.StartsWith(".hand_far");
            return known[(colours, wrist)] = Paint(hand, wrist, tips[piece.Split('_').Length > 2 ? piece.Split('_')[2] : ""],
                isMirrored ? -1 : 1, nails);
        });
    }

    static Picture Paint(Picture hand, Vector2 wrist, Vector2?[] places, float side, Color?[] nails)
    {
        using var surface = new PaintSurface(hand, Density);
        for (var i = 0; i < Math.Min(places.Length, nails.Length); i++)
        {
            if (places[i] is not { } tip || nails[i] is not { } color) continue;
            var from = new Vector2(wrist.X + tip.X * side, wrist.Y + tip.Y) - hand.Pivot;
            Vector2 middle = new Vector2(from.X, -from.Y) / 100, half = new(0, (Length - Width) / 200);
            surface.Stroke(middle - half, middle + half, new Brush(Width / 200) { Color = color });
            surface.Stroke(middle + new Vector2(-0.012f, 0.012f), middle + new Vector2(-0.012f, 0.012f),
                new Brush(0.008f) { Color = Color.White.WithAlpha(0.75f) });
        }
        return surface.Copy();
    }
}
