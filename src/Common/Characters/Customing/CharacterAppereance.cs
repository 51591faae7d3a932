namespace Common.Characters.Customing;

/// <summary>
/// A simple look as five numbers, in the order in which they are stored. <see cref="AppearenceData"/> knows what they stand for.
/// </summary>
public sealed record CharacterAppereance(int index, int skinIndex, int hairIndex, int eyeHolderIndex, int eyeColoIndex)
{
    public static readonly CharacterAppereance New = new(0, 1, 2, 3, 4);
}
