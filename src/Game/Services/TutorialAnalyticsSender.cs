namespace Game.Services;

/// <summary>Notes how far new players get in a tutorial.</summary>
public static class TutorialAnalyticsSender
{
    const string EVENT_NAME = "game_tutorial";

    static readonly int[] indexesForAnalytics = [0, 6, 8, 9, 10];

    /// <summary>To be called when the step of that number is done.</summary>
    /// <param name="roadSteps">Steps that also belong to the new player's road, by their numbers.</param>
    public static void FinishedTutorialStep(int index, params IReadOnlyList<(int Index, AnalyticTutorialStep Step)> roadSteps)
    {
        foreach (var road in roadSteps)
            if (road.Index == index) CustomAnalyticsService.SendCompleteTutorialRoadStep(road.Step);
        if (indexesForAnalytics.Contains(index)) AnalyticsManager.Log(EVENT_NAME, index.ToString());
    }
}
