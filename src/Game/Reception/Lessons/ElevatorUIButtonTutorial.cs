using Game.Reception.Hub;

namespace Game.Reception.Lessons;

/// <summary>
/// Shows the button that calls the elevator to those who know the elevator. While the lesson shows the button for the first time, it
/// glitters.
/// </summary>
public sealed class ElevatorUIButtonTutorial : Component
{
    public required AlphaGroup canvasGroup { get; init; }
    public required Particles tutorialParticle { get; init; }

    protected override void OnCreate() => Hide();

    protected override void OnStart() => CheckIfShouldBeVisible();

    public void CheckIfShouldBeVisible()
    {
        if (TutorialForElevator.Instance
            is { CurrentStep: ElevatorTutorialStep.ShowElevatorUIPanel or ElevatorTutorialStep.SelectThirdFloor }) ShowWithParticle();
        else if (TutorialForElevator.MayRide) ShowWithoutParticle();
        else Hide();
    }

    public void ShowWithParticle()
    {
        Show();
        if (!tutorialParticle.IsRunning) tutorialParticle.Play();
    }

    public void ShowWithoutParticle()
    {
        Show();
        HideTutorialParticle();
    }

    void Show() => (canvasGroup.Alpha, canvasGroup.Interactable, canvasGroup.BlocksTouches) = (1, true, true);

    public void Hide()
    {
        (canvasGroup.Alpha, canvasGroup.Interactable, canvasGroup.BlocksTouches) = (0, false, false);
        HideTutorialParticle();
    }

    public void HideTutorialParticle()
    {
        if (tutorialParticle.IsRunning) tutorialParticle.Stop();
    }
}
