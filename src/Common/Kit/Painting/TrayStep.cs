namespace Common.Kit.Painting;

/// <summary>One step at a doll's face, hair or hand. The tray brings its tools, and a hand teaches it to those who are new.</summary>
/// <param name="sign">At the left edge.</param>
/// <param name="number">In the lesson.</param>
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

    /// <summary>Ticks the sign off.</summary>
    protected void Pass() => UI?.SetIngredientAsPassed(sign);

    protected Task<Node> Bring(int instrument) => tray.Bring(instrument);
}
