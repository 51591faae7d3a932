namespace Game.Reception.Lessons;

/// <summary>Logs which steps of a lesson new players finish.</summary>
public class TutorialAnalyticsSender : Component
{
    const string EVENT_NAME = "game_tutorial";

    /// <summary>The lesson; without one nothing is logged.</summary>
    public NewFingerTutorial? _newFingerTutorial { get; init; }

    /// <summary>The indexes of the steps that are logged.</summary>
    public IReadOnlyList<int> _indexesForAnalytics { get; init; } = [0, 6, 8, 9, 10];

    protected override void OnCreate()
    {
        for (var i = 0; i < _newFingerTutorial?.Steps.Count; i++)
        {
            var index = i;
            _newFingerTutorial.Steps[i].endEvent += () => FinishedTutorialStep(index);
        }
    }

    public void FinishedTutorialStep(int index)
    {
        if (!_indexesForAnalytics.Contains(index)) return;
        OvraDebug.Game.Log($"COMPLETED {index}");
        AnalyticsManager.Log(EVENT_NAME, index.ToString());
    }
}
