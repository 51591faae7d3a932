using Game.MiniGames.Salon.Barber.Hair;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// What stands on the stage for all steps. When the child has done one, the barber shows it in <see cref="IterationBarberScene"/>.
/// </summary>
sealed class BarberController : Component
{
    /// <summary>The two scenes take turns, so the cover between them is a short one.</summary>
    const float CoverSeconds = 0.25f;

    const int RewardForWin = 20;

    float startCameraSize;
    bool isLeaving;

    public required Guest Guest { get; init; }
    public required TrayController Tray { get; init; }
    public required FingerController Lesson { get; init; }
    public required HairsVariantsController Hairs { get; init; }
    public required ActionCamera Camera { get; init; }

    /// <summary>What is kept from scene to scene.</summary>
    public static MainGameController Visit =>
        MainGameController.Instance ?? throw new InvalidOperationException("Nobody keeps how far the barber is.");

    protected override void OnStart() => startCameraSize = Camera.Camera.Size;

    /// <summary>Steps back, so that a whole hairstyle is seen.</summary>
    /// <param name="delay">Waits for a second.</param>
    public void SetMainCameraSize(int hairsIndex, bool delay)
    {
        var factor = hairsIndex switch { 0 or 9 => 2, 6 or 8 => 1.9f, 13 => 1.5f, _ => 1.8f };
        Camera.Zoom(startCameraSize * factor, 0.2f).After(delay ? 1 : 0);
    }

    /// <summary>New hair is paid when it is done; the win panel comes after the barber's farewell, in the next scene.</summary>
    public static MiniGameController AddGame(Node root) => root.Add(new MiniGameController
    {
        NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Barber, VisitorTask = Scenes.Barber, RewardCount = RewardForWin,
    });

    /// <summary>Back to the floor, without a reward.</summary>
    public static void LoadNextLevel() => GoTo(Scenes.ReceptionFloor_1);

    /// <summary>Ends the game here, without the barber's farewell.</summary>
    public void ShowWinPanel()
    {
        if (isLeaving) return;
        isLeaving = true;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += RewardForWin;
        WinPanelAssistant.LoadWinPanel<WellDoneState>(Scenes.ReceptionFloor_1, RewardForWin, WinPanelType.Barber);
    }

    /// <summary>The child has done its part.</summary>
    /// <param name="reached">One of <see cref="BarberIteration"/>.</param>
    public async Task FinishOneIteration(int reached)
    {
        if (isLeaving) return;
        isLeaving = true;
        Lesson.StopTutorial();
        Visit.barberIterationIndex = reached;
        Guest.Doll.Mood = "joy";
        await Delay.Seconds(ExclamationPlayer.Play(ExclamationType.SATISFIED));
        GoTo(Scenes.IterationBarber);
    }

    /// <summary>A player who is already on the way out goes on leaving.</summary>
    public static void GoTo(Scenes scene)
    {
        if (SceneLoaderBase.GetTransitionHandler() == null) SceneLoader.SwitchToScene(scene, CoverSeconds);
    }
}
