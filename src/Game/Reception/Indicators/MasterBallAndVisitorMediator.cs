using Game.Reception.Lessons;

namespace Game.Reception.Indicators;

/// <summary>
/// Shows only one kind of indicator at a time: the visitor's comes before those of the balls, and the first lesson before both.
/// </summary>
public sealed class MasterBallAndVisitorMediator : Component
{
    bool _isVisibleVisitor;

    public int _skipFrames { get; init; } = 20;
    public required BallsIndication _ballsIndication { get; init; }
    public required VisitorIndication _visitorIndication { get; init; }

    protected override void OnEnable()
    {
        _visitorIndication.OnShowed += GiveWay;
        _visitorIndication.OnHidden += ComeBack;
    }

    protected override void OnDisable()
    {
        _visitorIndication.OnShowed -= GiveWay;
        _visitorIndication.OnHidden -= ComeBack;
    }

    protected override void OnStart() => Run(ShowLater());

    IEnumerator ShowLater()
    {
        for (var frame = 0; frame < _skipFrames; frame++) yield return Wait.EndOfFrame;
        if (NewFingerTutorial.Saved == Common.Kit.Lessons.TutorialSteps.Finish && !_isVisibleVisitor) _ballsIndication.Show();
    }

    void GiveWay()
    {
        _isVisibleVisitor = true;
        _ballsIndication.Hide();
    }

    void ComeBack()
    {
        _isVisibleVisitor = false;
        _ballsIndication.Show();
    }
}
