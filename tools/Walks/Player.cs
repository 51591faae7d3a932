namespace Walks;

/// <summary>What a player has done before the run begins.</summary>
public static class Player
{
    /// <summary>The floors are open and no lesson comes in between. Call it after a host was made and before its first scene.</summary>
    public static void FinishLessons()
    {
        foreach (var lesson in (string[])["TutorialReceptionFinished", TutorialForElevator.TutorialKey, TutorialForElevator.ElevatorFingerCompleteKey, TutorialForElevator.ElevatorUnlockedKey])
            Preferences.SetInt(lesson, 1);
    }
}
