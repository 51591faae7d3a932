namespace Common.Kit.Painting;

/// <summary>One step at a doll's face, hair or hand. The tray brings its tools, and a hand teaches the step to new players.</summary>
/// <param name="sign">The step's icon at the left edge.</param>
/// <param name="number">The step's number in the lesson.</param>
public abstract class TrayStep(TrayController tray, FingerController lesson, Enum sign, int number) : GuidedMission
{
    protected FingerController Lesson => lesson;

    protected abstract Task Work();

    protected override async Task Play()
    {
        UI?.ShowRecipePanel(true);
        UI?.SetIngredientAsCurrentHandled(sign);
        lesson.StartTutorial(number);
        await Work();
        lesson.StopTutorial();
    }

    /// <summary>Ticks off the step's icon at the left edge.</summary>
    protected void Pass() => UI?.SetIngredientAsPassed(sign);

    protected Task<Node> Bring(int instrument) => tray.Bring(instrument);
}
