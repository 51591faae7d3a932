namespace Common.Kit.Seasons.StepScenes;

/// <summary>One step of a <see cref="SceneController"/>. Like every mission, it is written in <see cref="GuidedMission.Play"/>.</summary>
public abstract class SceneState : GuidedMission
{
    /// <summary>Seconds between one panel's leaving and the next one's coming.</summary>
    const float BetweenPanels = 0.25f;

    /// <summary>Called when the step begins, for example to move the camera.</summary>
    public Action? Before { get; init; }

    protected override void OnEnable() => Before?.Invoke();

    /// <summary>Lets the child use the panel's things as long as it likes, until it presses the button.</summary>
    /// <param name="select">Takes the number of the chosen thing, which at first is <paramref name="first"/>.</param>
    /// <param name="atLeast">Seconds until the button shows.</param>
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
