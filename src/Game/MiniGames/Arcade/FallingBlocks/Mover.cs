namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Moves and turns the present figure, by the player's buttons and by the clock, until it lands.</summary>
sealed class Mover : Component
{
    /// <summary>Raised after every press, turn and step, even if the figure couldn't move.</summary>
    public event Action<Figure>? OnSucceededMovement;

    /// <summary>The figure in play; null while full rows burst.</summary>
    public Figure? Figure { get; private set; }

    public required GridHandler Grid { get; init; }
    public required FallingBlocksInputSystem Input { get; init; }
    public required MovementStepService Steps { get; init; }

    public void Initialize(Figure next)
    {
        Figure = next;
        Figure.Place(Figure.Shape.SpawnPosition, 0);
        OnSucceededMovement?.Invoke(Figure);
    }

    protected override void OnEnable()
    {
        Input.OnInput += Act;
        Steps.OnStep += Step;
    }

    protected override void OnDisable()
    {
        Input.OnInput -= Act;
        Steps.OnStep -= Step;
    }

    /// <summary>
    /// Handles a press. If the figure already rests on something, any press ends its fall; a press to the side may carry it over a gap
    /// first.
    /// </summary>
    void Act(InputType input)
    {
        if (Figure == null) return;
        var way = input switch { InputType.Left => Cell.Left, InputType.Right => Cell.Right, _ => default };
        if (way != default && Grid.IsCanMoveTo(way, Figure)) Move(way);
        if (!Grid.IsCanMoveTo(Cell.Down, Figure)) Complete();
        else if (input is InputType.Up or InputType.Rotate) Rotate();
    }

    void Rotate()
    {
        if (!Figure!.Shape.IsTurning || !Grid.IsCanRotate(Figure, 1)) return;
        Figure.Place(Figure.Position, Figure.Turns + 1);
        OnSucceededMovement?.Invoke(Figure);
        AudioController.PlaySound("blocks-turn");
    }

    void Step()
    {
        if (Figure == null) return;
        if (Grid.IsCanMoveTo(Cell.Down, Figure)) Move(Cell.Down);
        else Complete();
    }

    void Move(Cell way)
    {
        Figure!.Place(Figure.Position + way, Figure.Turns);
        OnSucceededMovement?.Invoke(Figure);
        if (way != Cell.Down) AudioController.PlaySound("blocks-move");
    }

    void Complete()
    {
        var landed = Figure!;
        Figure = null;
        Grid.SetBlocksToGrid(landed.Blocks);
        landed.Land();
    }
}
