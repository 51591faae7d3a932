/*
 * Steers the game through the events of its parts. OnStart chooses the lesson or the countdown,
 * and the countdown's end calls Begin, which fills the queue and brings the first figure. Each
 * landing calls GoOn, which brings the next figure at once or, when rows are full, leaves that to
 * Collapse after the burst. The game ends when the producer finds no room for the next figure.
 */
namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>The course of a game: the lesson or the countdown, then figure after figure, until the next one has no room.</summary>
sealed class FallingBlocks : Component
{
    /// <summary>Seconds between the lesson's last figure and the curtain.</summary>
    const float LessonEnd = 1;

    public required MovementStepService Steps { get; init; }
    public required GridHandler Grid { get; init; }
    public required FiguresProducer Producer { get; init; }
    public required TutorialController Tutorial { get; init; }
    public required Ghost Ghost { get; init; }
    public required Score Score { get; init; }
    public required StartCountdown Countdown { get; init; }
    public required RowsDestroyEffect RowsDestroyEffect { get; init; }
    public required MiniGameController Game { get; init; }

    protected override void OnEnable()
    {
        Countdown.OnComplete += Begin;
        Producer.OnFigurePlaced += GoOn;
        Producer.OnFigurePlacedAtPosition += Score.ShowPlacement;
        Producer.OnNotPossibleSpawn += End;
        Tutorial.OnTutorialCompleted += EndTutorial;
        Grid.OnDestroyedRows += CountRows;
        RowsDestroyEffect.OnBlocksDestroyed += Collapse;
    }

    protected override void OnDisable()
    {
        Countdown.OnComplete -= Begin;
        Producer.OnFigurePlaced -= GoOn;
        Producer.OnFigurePlacedAtPosition -= Score.ShowPlacement;
        Producer.OnNotPossibleSpawn -= End;
        Tutorial.OnTutorialCompleted -= EndTutorial;
        Grid.OnDestroyedRows -= CountRows;
        RowsDestroyEffect.OnBlocksDestroyed -= Collapse;
    }

    protected override void OnStart()
    {
        if (TutorialController.IsNeedTutorial) Tutorial.Initialize();
        else Run(Countdown.Play);
    }

    void Begin()
    {
        // Must come before ActivateFigure, which does nothing while the queue is empty.
        Producer.Initialize();
        Producer.ActivateFigure();
        Steps.Reload();
    }

    void GoOn()
    {
        Ghost.Hide();
        AudioController.PlaySound("sfx_figure_set");
        // With full rows, no figure comes yet and the landing earns no placement points. Collapse
        // goes on once the effect raises OnBlocksDestroyed.
        if (Grid.IsNeedToDestroyRows)
        {
            Grid.TryToDestroyRows();
            return;
        }
        Score.AddScoreForBlockPlacement();
        Producer.ActivateFigure();
    }

    void CountRows(int rows)
    {
        Score.AddScoreForRow(rows);
        AudioController.PlaySound("sfx_blockline_vanishing");
    }

    void Collapse()
    {
        // The blocks must drop first, because ActivateFigure checks the grid for room and would
        // otherwise end the game on outdated cells.
        Grid.CollapseBlocks();
        Producer.ActivateFigure();
    }

    void End() => Game.CompleteMiniGame<WellDoneState>(Score.TotalScore);

    void EndTutorial() => Run(async () =>
    {
        await Delay.Seconds(LessonEnd);
        SceneLoader.SimulateTransition(() =>
        {
            Grid.ClearData();
            Tutorial.DestroyFigures();
            // Asks again whether the lesson is needed; if not, the countdown runs and Begin fills
            // the queue.
            OnStart();
        }, show_ads: false);
    });
}
