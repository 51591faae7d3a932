namespace Common.Characters.Moves;

/// <summary>
/// The feelings that a doll can show, by their index in <see cref="PersonageAnimations.funAnimations"/>. Three dances follow them.
/// </summary>
public static class Feeling
{
    public const int Cheer = 0, No = 1, Want = 2, Wave = 3, Laugh = 4, Surprise = 5, Sad = 6, Jump = 7, FirstDance = 8;
}
