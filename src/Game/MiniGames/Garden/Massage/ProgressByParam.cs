namespace Game.MiniGames.Garden.Massage;

/// <summary>The progress that one kind of use adds to the bar, which runs from 0 to 1: more for the first time than later.</summary>
sealed class ProgressByParam(float progressFirstTime, float progressAlways)
{
    int usedCount;

    public float GetUseProgress() => usedCount++ == 0 ? progressFirstTime : progressAlways;
}
