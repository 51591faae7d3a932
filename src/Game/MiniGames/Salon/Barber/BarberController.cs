using Game.MiniGames.Salon.Barber.Hair;

namespace Game.MiniGames.Salon.Barber;

/// <summary>
/// The things on stage that all steps share. When the child has done a step, the barber repeats it in <see cref="IterationBarberScene"/>.
/// </summary>
sealed class BarberController : Component
{
    /// <summary>The seconds of the cover between the two scenes, which is short because they take turns.</summary>
    const float CoverSeconds = 0.25f;

    const int RewardForWin = 20;

    float startCameraSize;
    bool isLeaving;

    public required Guest Guest { get; init; }
    public required TrayController Tray { get; init; }
    public required FingerController Lesson { get; init; }
    public required HairsVariantsController Hairs { get; init; }
    public required ActionCamera Camera { get; init; }

    /// <summary>The state that is kept from scene to scene.</summary>
    public static MainGameController Visit =>
        MainGameController.Instance ?? throw new InvalidOperationException("Nobody keeps how far the barber is.");

    protected override void OnStart() => startCameraSize = Camera.Camera.Size;

    /// <summary>Moves the camera back, so that the whole hairstyle shows.</summary>
    /// <param name="delay">Whether the camera waits for a second.</param>
    public void SetMainCameraSize(int hairsIndex, bool delay)
    {
        var factor = hairsIndex switch { 0 or 9 => 2, 6 or 8 => 1.9f, 13 => 1.5f, _ => 1.8f };
        Camera.Zoom(startCameraSize * factor, 0.2f).After(delay ? 1 : 0);
    }

    /// <summary>
    /// Adds the game's controller. The new hair is paid when it is done; the win panel comes after the barber's farewell, in the next
    /// scene.
    /// </summary>
    public static MiniGameController AddGame(Node root) => root.Add(new MiniGameController
    {
        NextScene = Scenes.ReceptionFloor_1, WinPanelType = WinPanelType.Barber, VisitorTask = Scenes.Barber, RewardCount = RewardForWin,
    });

    /// <summary>Returns to the floor, without a reward.</summary>
    public static void LoadNextLevel() => GoTo(Scenes.ReceptionFloor_1);

    /// <summary>Ends the game here, without the barber's farewell.</summary>
    public void ShowWinPanel()
    {
        if (isLeaving) return;
        isLeaving = true;
        ResourceSystem.GetResource(ResourceType.Diamonds).Count += RewardForWin;
        WinPanelAssistant.LoadWinPanel<WellDoneState>(Scenes.ReceptionFloor_1, RewardForWin, WinPanelType.Barber);
    }

    /// <summary>Ends a step of the child, and opens the barber's scene.</summary>
    /// <param name="reached">The progress, as a value of <see cref="BarberIteration"/>.</param>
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

    /// <summary>Changes the scene, unless the player is already leaving.</summary>
    public static void GoTo(Scenes scene)
    {
        if (SceneLoaderBase.GetTransitionHandler() == null) SceneLoader.SwitchToScene(scene, CoverSeconds);
    }
}
