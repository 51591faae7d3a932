namespace Game.MiniGames.Seasons.Candy;

/// <summary>A part that a candy can have, and its place on it.</summary>
/// <param name="SetPosition">The place from the middle of the candy.</param>
/// <param name="Depth">Parts with a higher number lie in front of the others.</param>
/// <param name="IsOnStick">Whether the part is on a stick, which stands deep in the cream.</param>
readonly record struct ContentItem(Type Type, Vector2 SetPosition, float Turn, float Size, int Depth, bool IsOnStick = false)
{
    /// <summary>The number of kinds of each part.</summary>
    public const int Kinds = 3;

    /// <summary>The point in the heap of cream where all sticks seem to come together.</summary>
    static readonly Vector2 root = new(0, -1.5f);

    /// <summary>The places of all 25 shapes: sticks in a fan on top, the others in four rows on the cream.</summary>
    public static readonly IReadOnlyList<ContentItem> All =
    [
        OnStick(Type.Turquoise_On_Stick, 33, 3.45f), OnStick(Type.Lollipop, 21.5f, 3.9f), OnStick(Type.Candy_Cane, 10.5f, 3.7f),
        OnStick(Type.Deer_On_Stick, 0, 4.05f), OnStick(Type.Stick, -10.5f, 3.6f), OnStick(Type.Snowflake_On_Stick, -21.5f, 3.95f),
        OnStick(Type.Lollipop_Curved, -33, 3.05f),
        Lying(Type.Cane, -0.85f, 1.32f, 12, 0.78f, 1), Lying(Type.Round, 0.05f, 1.42f, 0, 0.78f, 1),
        Lying(Type.Candy_Triangle, 0.95f, 1.3f, -8, 0.78f, 1),
        Lying(Type.Snowflake, -1.5f, 0.72f, 10, 0.78f, 2), Lying(Type.Roll, -0.5f, 0.72f, 0, 0.78f, 2),
        Lying(Type.Star, 0.52f, 0.7f, 8, 0.84f, 2),
        Lying(Type.Candy, 1.52f, 0.66f, -18, 0.84f, 2),
        Lying(Type.Chocolate, -2.02f, 0.12f, 14, 0.74f, 3), Lying(Type.Heart, -1, 0.1f, -8, 0.8f, 3),
        Lying(Type.Meringue, 0.02f, 0.12f, 0, 0.78f, 3),
        Lying(Type.Marmalade, 1.02f, 0.08f, 10, 0.84f, 3), Lying(Type.Warpped_Caramel, 2.04f, 0.06f, -14, 0.84f, 3),
        Lying(Type.Candy_Long, -2.2f, -0.52f, 24, 0.8f, 4), Lying(Type.Warpped_Chocolate, -1.34f, -0.56f, 6, 0.76f, 4),
        Lying(Type.Caramel, -0.45f, -0.6f, -8, 0.76f, 4), Lying(Type.Triangle, 0.5f, -0.54f, 4, 0.8f, 4),
        Lying(Type.Ellipse, 1.36f, -0.56f, 12, 0.78f, 4), Lying(Type.Warpped_Nougat, 2.2f, -0.5f, -20, 0.78f, 4),
    ];

    public string PictureOf(int kind) => PictureOf(Type, kind);

    public static string PictureOf(Type type, int kind) => $"part-{(int)type}-{kind}";

    static ContentItem OnStick(Type type, float turn, float height) =>
        new(type, root + new Vector2(0, height).Turned(turn), turn, 0.9f, 0, IsOnStick: true);

    static ContentItem Lying(Type type, float x, float y, float turn, float size, int depth) => new(type, new(x, y), turn, size, depth);
}
