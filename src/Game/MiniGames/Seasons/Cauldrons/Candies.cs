namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The look of the candies, and the places of each kind in the cauldron.</summary>
static class Candies
{
    public const int Variants = 4;

    /// <summary>The colour that each variant gives the brew.</summary>
    static readonly Color[] juices = [.. new[] { "#FF8FBC", "#B49BFA", "#9BE05C", "#FFB04A" }.Select(Color.Hex)];

    /// <summary>
    /// The places from the middle of the brew. Candies on sticks stand behind the others. None hides the face of another, whichever come
    /// together.
    /// </summary>
    static readonly Dictionary<Candy, Vector2> places = new()
    {
        [Candy.Candy_pumpkin_On_stick] = new(-2.15f, 0.95f), [Candy.Candy_coffin_On_stick] = new(-1.25f, 1.1f),
        [Candy.Candy_On_stick] = new(-0.4f, 1), [Candy.Ghost_On_stick] = new(0.85f, 1.15f), [Candy.Mummy_On_stick] = new(1.9f, 1.1f),
        [Candy.Candy_round] = new(-1.05f, 0.65f), [Candy.Candy_long] = new(0.05f, 0.6f), [Candy.Caramel] = new(1, 0.65f),
        [Candy.Ghost] = new(-2.15f, 0.05f), [Candy.Candy_cat] = new(-1.1f, -0.05f), [Candy.Beans] = new(-0.05f, 0.15f),
        [Candy.Devill] = new(1, -0.05f), [Candy.Clown] = new(2.15f, 0.25f),
    };

    public static IReadOnlyCollection<Candy> All => places.Keys;

    public static string PictureOf(Candy type, int variant) => CauldronScene.Art[$"candy-{(int)type}-{variant}"];

    public static Color JuiceOf(int variant) => juices[variant];

    public static Vector2 PlaceOf(Candy type) => places[type];

    /// <summary>Returns the row of a kind. Candies further to the front are drawn over the others.</summary>
    public static int OrderOf(Candy type) => type >= Candy.Ghost_On_stick ? 0 : places[type].Y > 0.3f ? 1 : 2;
}
