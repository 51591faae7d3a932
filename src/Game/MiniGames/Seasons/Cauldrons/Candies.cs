namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The look of the candies, and the places of each kind in the cauldron.</summary>
static class Candies
{
    public const int Variants = 4;

    /// <summary>The colour that each variant gives the brew.</summary>
    static readonly Color[] juices = [.. new[] { "#FF8FBC", "#B49BFA", "#9BE05C", "#FFB04A" }.Select(Color.Hex)];

    /// <summary>The places from the middle of the brew. Candies on sticks stand behind the others.</summary>
    static readonly Dictionary<Candy, Vector2> places = new()
    {
        [Candy.Ghost_On_stick] = new(-2, 0.75f), [Candy.Mummy_On_stick] = new(-1, 0.95f), [Candy.Candy_On_stick] = new(0, 1),
        [Candy.Candy_pumpkin_On_stick] = new(1, 0.95f), [Candy.Candy_coffin_On_stick] = new(2, 0.75f),
        [Candy.Ghost] = new(-1.5f, 0.42f), [Candy.Candy_long] = new(-0.5f, 0.5f), [Candy.Clown] = new(0.55f, 0.48f),
        [Candy.Devill] = new(1.6f, 0.42f),
        [Candy.Candy_round] = new(-2.1f, 0.02f), [Candy.Candy_cat] = new(-0.75f, -0.05f), [Candy.Beans] = new(0.72f, 0.1f),
        [Candy.Caramel] = new(2.1f, 0.02f),
    };

    public static IReadOnlyCollection<Candy> All => places.Keys;

    public static string PictureOf(Candy type, int variant) => CauldronScene.Art[$"candy-{(int)type}-{variant}"];

    public static Color JuiceOf(int variant) => juices[variant];

    public static Vector2 PlaceOf(Candy type) => places[type];

    /// <summary>Returns the row of a kind. Candies further to the front are drawn over the others.</summary>
    public static int OrderOf(Candy type) => type >= Candy.Ghost_On_stick ? 0 : places[type].Y > 0.3f ? 1 : 2;
}
