namespace Common.Characters.Customing;

/// <summary>What the numbers of a simple look stand for. Each number picks from the table before the one that its name speaks of.</summary>
public static class AppearenceData
{
    static readonly string[] skinColors = ["white", "light", "middle", "brown", "dark"];
    static readonly string[] hairStyles = ["hair_0", "hair_13", "hair_2", "hair_20", "hair_7", "hair_9"];
    static readonly string[] eyesHolders = ["lashes", "plain", "lashes", "plain"];
    static readonly string[] eyeColors = ["iris_basic", "iris_0", "iris_1", "iris_2", "iris_3", "iris_4", "iris_5"];

    /// <summary>Puts the look on the doll. Both eyes get the colour of the right one.</summary>
    public static void Dress(Skeleton doll, CharacterAppereance look)
    {
        doll.WearTone(skinColors[look.index]);
        doll.Wear("hair", hairStyles[look.skinIndex]);
        doll.Wear("eyes", eyesHolders[look.hairIndex]);
        doll.Wear("iris", eyeColors[look.eyeColoIndex]);
    }
}
