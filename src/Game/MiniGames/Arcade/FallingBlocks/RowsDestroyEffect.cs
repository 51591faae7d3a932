/*
 * Plays the burst of full rows when the grid raises OnNeedToDestroyBlocks. By then the cells are
 * already free in the grid, and only the blocks' pictures are left to vanish. Sweeping lights and
 * vanishing blocks run side by side in one sequence, and its end hides the blocks and raises
 * OnBlocksDestroyed.
 */
namespace Game.MiniGames.Arcade.FallingBlocks;

/// <summary>Sweeps two lights across each full row, and lets its jelly burst into sweets.</summary>
sealed class RowsDestroyEffect : Component
{
    /// <summary>
    /// Shared by the sweeps and the vanishing, so that both end together.
    /// </summary>
    const float Duration = 0.25f;
    const int Prepared = 10;

    static readonly ParticleEffect light = Effects.Stars with
    {
        Burst = 0,
        Rate = 90,
        Loops = true,
        StaysBehind = true,
        Area = new(0.3f),
        Speed = (0.5f, 2),
        Size = (0.5f, 1.1f),
        Life = (0.2f, 0.45f),
    };

    static readonly ParticleEffect sweets = new(Enumerable.Range(0, 3).Select(i => FallingBlocksScene.Art["sweet-" + i]).ToArray())
    {
        Burst = 2, Seconds = 0.1f, Life = (0.9f, 1.5f), Speed = (2.5f, 6.5f), Fan = 100, Gravity = new(0, -13),
        Size = (0.7f, 1.15f), Rotation = (0, 360), Spin = (-300, 300), AlphaOverLife = [1, 1, 1, 0],
    };

    Pool<Particles> particles = null!;

    /// <summary>The rows are empty now.</summary>
    public event Action? OnBlocksDestroyed;

    public required GridHandler Grid { get; init; }

    protected override void OnCreate()
    {
        Particles MakeLight() => Node.Add("Light").Add(new Particles(light, 30) { StartsByItself = false });
        // A light is free again once it no longer plays. Each row takes two, so ten serve five
        // rows at once.
        particles = new Pool<Particles>(MakeLight) { IsUsed = one => one.IsPlaying }.Prepare(Prepared);
    }

    protected override void OnEnable() => Grid.OnNeedToDestroyBlocks += Play;

    protected override void OnDisable() => Grid.OnNeedToDestroyBlocks -= Play;

    void Play(Block[] blocks)
    {
        var sequence = new Sequence().BoundTo(Node);
        List<Particles> lights = [];
        // Relies on the grid's order, row by row and each from the left: every chunk of nine
        // blocks is one row, with its ends first and last.
        foreach (var row in blocks.Chunk(GridHandler.Width))
        {
            var (left, right) = (GridHandler.GetCellPosition(row[0].Cell), GridHandler.GetCellPosition(row[^1].Cell));
            Sweep(left, right);
            Sweep(right, left);
        }
        foreach (var block in blocks)
        {
            sequence.Join(block.Vanish(Duration));
            Particles.Show(sweets, Node.PointToWorld(GridHandler.GetCellPosition(block.Cell)), order: 25);
        }
        sequence.OnDone(() =>
        {
            // The lights loop, so they would play on and stay taken in the pool if they weren't
            // stopped here.
            foreach (var one in lights) one.Stop();
            foreach (var block in blocks) block.Node.Active = false;
            OnBlocksDestroyed?.Invoke();
        });

        void Sweep(Vector2 from, Vector2 to)
        {
            var one = particles.GetFreeElement()!;
            one.Node.Position = from;
            one.Play();
            lights.Add(one);
            sequence.Join(one.Node.MoveLocalTo(to, Duration).With(Ease.Linear));
        }
    }
}
