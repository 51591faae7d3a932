namespace Common.Characters.Skins;

/// <summary>
/// The hairstyles' numbers at the barber's, and which styles are long, high or short. The art's script notes that when it draws them.
/// </summary>
public static class Hairstyles
{
    public static IEnumerable<int> Long => Group("long_hair");

    /// <summary>Styles with a high bun, a crest or spikes.</summary>
    public static IEnumerable<int> High => Group("high_hair");

    /// <summary>Styles that stay short when they are wet. All others hang down, also what was tied up.</summary>
    public static IEnumerable<int> Short => Group("short_hair");

    /// <summary>Whether a style, such as "hair_9", hides earrings.</summary>
    public static bool CoversEars(string name) => SkeletonData.Load("doll").Groups["hair_over_ears"].Contains(name);

    /// <summary>The number of a style that is not a basic one: the digits in its name, and for a feast's style that feast's first number.</summary>
    public static int NumberOf(string name) => DigitsOf(name) + SkinNames.FeastOf(name) switch
    {
        Event.Easter => 100,
        Event.Halloween => 200,
        Event.WinterHolidays => 300,
        _ => 0,
    };

    static int DigitsOf(string name) => int.TryParse(string.Concat(name.Where(char.IsAsciiDigit)), out var number) ? number : 0;

    static IEnumerable<int> Group(string name) => SkeletonData.Load("doll").Groups[name].Select(NumberOf);
}
