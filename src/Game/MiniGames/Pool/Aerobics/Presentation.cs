namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Moves the camera closer for the dance, and back for the next stage.</summary>
sealed class CameraPresentation(ActionCamera camera)
{
    public static readonly ActionCameraPreset All = ActionCameraPreset.Around(default, new(14.2f, 10.8f));

    /// <summary>Closer, but never so close that a dancer at either end would be cut off.</summary>
    static readonly ActionCameraPreset dance = ActionCameraPreset.Around(default, new(13.6f, 7.8f));

    public void ShowAll() => camera.MoveByPreset(All);

    public void ShowDance() => camera.MoveByPreset(dance);
}

/// <summary>Pays five diamonds for each stage at once. The win panel shows their sum.</summary>
sealed class ResourceAccrue(Node diamondsSpawnPosition, MiniGameController game) : Component
{
    const int RewardForStep = 5;

    public int TotalRewards { get; private set; }

    public void Pay()
    {
        TotalRewards += RewardForStep;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += RewardForStep;
        ResourceViewInteractive.Accrue(RewardForStep, ResourceType.Diamonds, diamondsSpawnPosition.WorldPosition);
    }

    public void ShowSum() => game.CompleteMiniGame<WellDoneState>(TotalRewards, isPaid: true);
}

/// <summary>Plays one tune for the exercises, which pauses while another one plays for the dance.</summary>
sealed class SoundsPlayer : Component
{
    PlayingSound? backgroundMusic, stageMusic;

    public void PlayBackground()
    {
        stageMusic?.Stop();
        if (backgroundMusic is { IsPlaying: true }) backgroundMusic.Pause(false);
        else backgroundMusic = AudioController.PlayMusic("Salon Music 1 Loop");
    }

    public void PlayDance()
    {
        backgroundMusic?.Pause(true);
        stageMusic = AudioController.PlayMusic("sfx_dance_in_water");
    }

    public void Answer(GestureInteractInfo info)
    {
        if (info.InteractionAction == InteractionAction.Miss) return;
        AudioController.PlaySound(info.InteractionType switch
        {
            InteractionType.Timer => "sfx_button_add_time",
            InteractionType.Wrong => "sfx_button_wrong",
            _ => "sfx_button_right",
        });
    }

    protected override void OnDestroy()
    {
        backgroundMusic?.Stop();
        stageMusic?.Stop();
    }
}
