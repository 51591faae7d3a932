namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Leads from one full bar to the next: bubbles, reward, dance. It ends with the last stage, or when the time is up.</summary>
sealed class GameProcess : Component
{
    bool isAllStagesCompleted, isOver;

    public event Action? OnGameStarted, OnGameCompleted, OnStageCompleted;

    public required Countdown Timer { get; init; }
    public required ExerciseBar ProgressBar { get; init; }
    public required GameStagesSwitcher Stages { get; init; }
    public required AvatarsExercisesController Avatars { get; init; }

    protected override void OnCreate()
    {
        Timer.OnTargetTimeReached += Complete;
        ProgressBar.OnProgressCompleted += CompleteStage;
        Stages.OnStageChanged += Avatars.PlaySynchronousAnimations;
        Stages.OnAllStagesCompleted += () =>
        {
            isAllStagesCompleted = true;
            Avatars.PlaySynchronousAnimations();
        };
        Avatars.OnSynchronousAnimationsCompleted += () =>
        {
            if (isAllStagesCompleted) Complete();
            else OnGameStarted?.Invoke();
        };
    }

    protected override void OnStart() => OnGameStarted?.Invoke();

    void CompleteStage()
    {
        if (isOver || !Timer.IsActive) return;
        Timer.IsActive = false;
        OnStageCompleted?.Invoke();
        Stages.SwitchStage();
    }

    void Complete()
    {
        if (isOver) return;
        isOver = true;
        OnGameCompleted?.Invoke();
    }
}
