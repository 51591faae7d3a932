namespace Common.Kit.Seasons.StepScenes;

/// <summary>
/// One step of a <see cref="SceneController"/>. Like every mission it tells in <see cref="GuidedMission.Play"/> what happens.
/// </summary>
public abstract class SceneState : GuidedMission
{
    /// <summary>One panel leaves before the next one comes.</summary>
    const float BetweenPanels = 0.25f;

    /// <summary>What also begins with the step, such as a move of the camera.</summary>
    public Action? Before { get; init; }

    protected override void OnEnable() => Before?.Invoke();

    /// <summary>The child uses what the panel offers, as long as it likes, and ends that with the button.</summary>
    /// <param name="select">Takes the chosen thing; at first it is the one with the number <paramref name="first"/>.</param>
    /// <param name="atLeast">Seconds until the button comes.</param>
    protected async Task Use(InstrumentPanel panel, Action<int> select, CompleteStepButton complete, float atLeast, int first = 0)
    {
        var isComplete = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        void Complete() => isComplete.TrySetResult();
        complete.OnClicked += Complete;
        panel.OnSelected += select;
        complete.Show(atLeast);
        panel.Show(first);
        await isComplete.Task;
        complete.OnClicked -= Complete;
        panel.OnSelected -= select;
        Hints.CancelHint();
        complete.Hide();
        panel.Hide();
        await Delay.Seconds(BetweenPanels);
    }
}
