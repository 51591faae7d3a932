/*
 * Leads through the lesson by keeping just one button open at a time. Initialize fills the well,
 * hands the lesson's figures to Producer and opens the first button; React then counts the right
 * presses. After a figure's last press the clock starts and lets it fall. Once it is placed,
 * Continue stops the clock and opens the next figure's first button, or completes the lesson.
 */
namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>
/// The lesson of the first game ever: some jelly lies in the well, and a hand shows one button after the other, until two rows are full.
/// </summary>
sealed class TutorialController : Component
{
    public const string TutorialKey = "FallingBlocksTutorial";

    /// <summary>The cell in which the lesson's figures appear: low, so that the child doesn't have to wait long.</summary>
    static readonly Cell spawn = new(4, 6);

    /// <summary>
    /// These leave exactly the gaps that the lessons fill, so this table, the spawn cell and the
    /// inputs must change together. The square goes from column 4 to 2 and fills columns 2 and 3;
    /// the tee goes to 6 and, upside down, fills 5 to 7 in row 1 and 6 in row 0.
    /// </summary>
    static readonly (Shape Shape, Cell Place, int Turns)[] attached =
        [(Shape.Square, new(0, 0), 0), (Shape.Right, new(4, 1), 1), (Shape.Left, new(8, 1), 3)];

    static readonly (Shape Shape, InputType[] Inputs)[] lessons =
    [
        (Shape.Square, [InputType.Left, InputType.Left]),
        (Shape.Tee, [InputType.Right, InputType.Right, InputType.Rotate, InputType.Rotate, InputType.Down]),
    ];

    readonly List<Figure> attachedFigures = [];
    FingerTutorial? finger;
    int figureIndex, inputIndex;

    public event Action? OnTutorialCompleted;

    public required Node Well { get; init; }
    public required GridHandler Grid { get; init; }
    public required FiguresProducer Producer { get; init; }
    public required FallingBlocksInputSystem Input { get; init; }
    public required MovementStepService Steps { get; init; }

    public static bool IsNeedTutorial => !Preferences.HasKey(TutorialKey);

    InputType CurrentInputType => lessons[figureIndex].Inputs[inputIndex];

    protected override void OnEnable()
    {
        Input.OnInput += React;
        Input.OnInputStateChanged += ShowFinger;
        Producer.OnFigurePlaced += Continue;
    }

    protected override void OnDisable()
    {
        Input.OnInput -= React;
        Input.OnInputStateChanged -= ShowFinger;
        Producer.OnFigurePlaced -= Continue;
        finger?.Stop();
    }

    public void Initialize()
    {
        // Comes first, so that ShowFinger already listens when the first button opens below.
        Enabled = true;
        foreach (var (shape, place, turns) in attached)
        {
            var figure = Figure.AddTo(Well, shape);
            figure.Place(place, turns);
            Grid.SetBlocksToGrid(figure.Blocks);
            attachedFigures.Add(figure);
        }
        // Copies the shapes with a lower spawn cell; the shared ones keep theirs for the real
        // game.
        Producer.InitializeTutorialFigures(lessons.Select(lesson => lesson.Shape with { SpawnPosition = spawn }));
        Producer.ActivateFigure();
        Input.SetAllInteractable(false);
        Input.SetInteractable(CurrentInputType, true);
    }

    public void DestroyFigures()
    {
        foreach (var figure in attachedFigures) figure.Node.Destroy();
        Producer.DestroyTutorialFigures();
    }

    void React(InputType input)
    {
        // After the last lesson's presses figureIndex is past the end, where CurrentInputType
        // would throw.
        if (figureIndex == lessons.Length || input != CurrentInputType) return;
        Input.SetInteractable(input, false);
        if (++inputIndex < lessons[figureIndex].Inputs.Length) Input.SetInteractable(CurrentInputType, true);
        else
        {
            (figureIndex, inputIndex) = (figureIndex + 1, 0);
            // Play raises a step before it returns, so the indices must already point to the next
            // figure.
            Steps.Play();
        }
    }

    /// <summary>Goes on with the next button. The figure hangs still until its buttons have been pressed.</summary>
    void Continue()
    {
        Steps.Stop();
        if (figureIndex < lessons.Length) Input.SetInteractable(CurrentInputType, true);
        else Complete();
    }

    void Complete()
    {
        // Disabling first unsubscribes ShowFinger, so no hand appears when all the buttons open.
        Enabled = false;
        Input.SetAllInteractable(true);
        Preferences.SetInt(TutorialKey, 1);
        OnTutorialCompleted?.Invoke();
    }

    void ShowFinger(HoldButton button, bool isOpen)
    {
        finger?.Stop();
        finger = isOpen ? FingerTutorial.Repeat(HandGesture.Tap(button.Node)) : null;
    }
}
