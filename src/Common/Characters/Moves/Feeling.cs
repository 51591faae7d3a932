namespace Common.Characters.Moves;

/// <summary>What a doll can show, by its number in <see cref="PersonageAnimations.funAnimations"/>. Three dances follow.</summary>
public static class Feeling
{
    public const int Cheer = 0, No = 1, Want = 2, Wave = 3, Laugh = 4, Surprise = 5, Sad = 6, Jump = 7, FirstDance = 8;
}
