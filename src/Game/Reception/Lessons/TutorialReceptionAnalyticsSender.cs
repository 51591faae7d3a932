namespace Game.Reception.Lessons;

/// <summary>A step of the lesson that is also a step on the new player's road.</summary>
public readonly record struct AnalyticsEventByIndexTutor(int TutorIndex, AnalyticTutorialStep AnalyticTutorialStep);

/// <summary>Logs the lessons of the floors, and how far new players get on their road.</summary>
public sealed class TutorialReceptionAnalyticsSender : TutorialAnalyticsSender
{
    public IReadOnlyList<AnalyticsEventByIndexTutor> analyticsEventByIndexTutors { get; init; } = [];

    protected override void OnCreate()
    {
        foreach (var road in analyticsEventByIndexTutors)
            _newFingerTutorial!.Steps[road.TutorIndex].endEvent += () => FinishedTutorialStep(road);
        base.OnCreate();
    }

    public static void FinishedTutorialStep(AnalyticsEventByIndexTutor road) =>
        CustomAnalyticsService.SendCompleteTutorialRoadStep(road.AnalyticTutorialStep);
}
