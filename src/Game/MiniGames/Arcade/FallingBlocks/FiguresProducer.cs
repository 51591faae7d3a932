namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Brings one figure after the other into the well, and shows the next ones.</summary>
sealed class FiguresProducer(Node well, GridHandler grid, Mover mover) : Component
{
    const int CopiesOfEach = 5;

    readonly List<Figure> pool = [], figures = [], tutorialFigures = [];

    public event Action? OnFigurePlaced;

    /// <summary>A figure has landed at this place in the world.</summary>
    public event Action<Vector2>? OnFigurePlacedAtPosition;

    /// <summary>There is no room for the next figure.</summary>
    public event Action? OnNotPossibleSpawn;

    /// <summary>The middle of each waiting figure, in the well's space.</summary>
    public required Vector2[] PreviewPositions { get; init; }

    public void Initialize()
    {
        for (var i = 0; i < CopiesOfEach; i++) AddCopies();
        figures.Clear();
        while (figures.Count < PreviewPositions.Length) Queue();
    }

    /// <summary>Moves the next figure into the well, if there is one.</summary>
    public void ActivateFigure()
    {
        if (figures.Count == 0) return;
        var next = figures[0];
        figures.RemoveAt(0);
        next.SetDefaultState();
        if (!grid.IsCanSpawn(next))
        {
            OnNotPossibleSpawn?.Invoke();
            return;
        }
        if (pool.Count > 0) Queue();
        SetFiguresToPreview(figures);
        next.OnLanded += Report;
        mover.Initialize(next);

        void Report()
        {
            next.OnLanded -= Report;
            var place = well.PointToWorld(GridHandler.GetCellPosition(next.Position));
            OnFigurePlaced?.Invoke();
            OnFigurePlacedAtPosition?.Invoke(place);
        }
    }

    /// <summary>Sets the lesson's figures, which come in this order, and none after them.</summary>
    public void InitializeTutorialFigures(IEnumerable<Shape> shapes)
    {
        figures.AddRange(shapes.Select(shape => Figure.AddTo(well, shape)));
        tutorialFigures.AddRange(figures);
    }

    public void DestroyTutorialFigures()
    {
        foreach (var figure in tutorialFigures) figure.Node.Destroy();
        tutorialFigures.Clear();
    }

    public void SetFiguresToPreview(IReadOnlyList<Figure> shown)
    {
        if (shown.Count > PreviewPositions.Length) throw new InvalidOperationException("Figures is more than preview positions");
        for (var i = 0; i < shown.Count; i++) shown[i].ShowAt(PreviewPositions[i]);
    }

    /// <summary>Adds a random free figure. Shapes that lie in the well often have fewer free figures, so they come less often.</summary>
    void Queue()
    {
        if (!pool.Exists(IsFree)) AddCopies();
        figures.Add(Chance.Pick(pool.FindAll(IsFree)));
    }

    bool IsFree(Figure figure) => figure.IsFree && !figures.Contains(figure);

    void AddCopies() => pool.AddRange(Shape.All.Select(shape => Figure.AddTo(well, shape)));
}
