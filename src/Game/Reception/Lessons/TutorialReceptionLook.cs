namespace Game.Reception.Lessons;

/// <summary>Before the first step, the view flies past the rooms, so that the child sees what there is.</summary>
public sealed class TutorialReceptionLook : Component
{
    const float Speed = 25, Before = 0.5f, After = 0.6f;

    public required Vector2 _beginCameraPos { get; init; }
    public required Vector2 _endCameraPos { get; init; }
    public required NewFingerTutorial _fingerTutorial { get; init; }

    /// <summary>The node that keeps touches away while the view flies.</summary>
    public required Node _clickLocker { get; init; }

    protected override void OnCreate() => _clickLocker.Active = false;

    public void ShowMinigames() => Run(Fly());

    IEnumerator Fly()
    {
        _clickLocker.Active = true;
        var camera = Camera.Main!.Node;
        camera.WorldPosition = _beginCameraPos;
        yield return Wait.Seconds(Before);
        AudioController.PlayVoice("narrator-22");
        yield return camera.MoveTo(_endCameraPos, Vector2.Distance(_beginCameraPos, _endCameraPos) / Speed).With(Ease.Linear);
        yield return Wait.Seconds(After);
        _fingerTutorial.NextStep();
        _clickLocker.Active = false;
    }
}
