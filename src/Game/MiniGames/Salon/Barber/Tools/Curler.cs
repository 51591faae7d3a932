using static Game.MiniGames.Salon.Barber.BarberScene;

namespace Game.MiniGames.Salon.Barber.Tools;

/// <summary>Builds curlers with hair rolled round them. There are six places, which differ for long and short hair.</summary>
static class Curler
{
    static readonly string[] colours = ["F4558E", "2EC4B6", "FFC23C", "8C6BE0", "FF7A59", "4AA8FF", "8FD14F", "FF9CC6"];

    /// <summary>The places in pixels of the doll's art from her chin, and the angles.</summary>
    static readonly (Vector2 At, float Turn)[]
        inLongHair =
        [
            (new(-62, -218), 16), (new(62, -218), -16), (new(-124, -148), 58), (new(124, -148), -58), (new(-136, -46), 84),
            (new(136, -46), -84),
        ],
        inShortHair =
        [
            (new(0, -236), 0), (new(-84, -200), 32), (new(84, -200), -32), (new(-122, -126), 66), (new(122, -126), -66), (new(0, -176), 0),
        ];

    public static IReadOnlyList<Color> Colours { get; } = [.. colours.Select(hex => Color.Hex(hex))];

    /// <summary>Returns a curler's place. Seen from the side, the far ones are nearer to the middle.</summary>
    public static (Vector2 At, float Turn) Place(int id, bool isLong, bool front = true)
    {
        var (at, turn) = (isLong ? inLongHair : inShortHair)[id];
        return front ? (at, turn) : (new(at.X * 0.86f - 12, at.Y), turn);
    }

    public static int Count => inLongHair.Length;

    public static void Put(Guest guest, CurlerData data, bool isLong, bool front = true)
    {
        var (at, turn) = Place(data.ID, isLong, front);
        var curler = guest.On(at, "Curler");
        curler.Rotation += turn;
        curler.WorldScale = new(0.34f * guest.Doll.Node.Scale.Y);
        Art.Put(curler, "curler", order: 20).Tint = data.color;
        var strand = Art.Put(curler, "strand", order: 21);
        var hair = Color.Lerp(HairDye.ColourOf(HairDye.Nearest(guest.Doll)), Color.White, 0.22f); // stands out from the hair around it
        (strand.Tint, strand.Node.Scale) = (hair, new(0.62f, 0.96f));
        curler.PunchScale(0.3f * curler.Scale.X, 0.5f, 4);
    }
}
