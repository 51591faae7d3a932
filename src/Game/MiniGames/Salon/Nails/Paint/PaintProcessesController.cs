namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>Paints the open nail, and remembers what was done to it.</summary>
sealed class PaintProcessesController : APaintProcessController
{
    /// <summary>The colours of all polish in this visit; a nail that is opened again may have any of them.</summary>
    readonly HashSet<Color> polishes = [];

    RunningPolish? running;

    public BigNail? Nail { get; private set; }

    public void Open(BigNail nail) => (Nail, PaintingTexture) = (nail, nail.Paint);

    public void Close()
    {
        FinishProcess();
        FinishRunning();
        (Nail, PaintingTexture) = (null, null);
    }

    protected override void Save()
    {
        if (Nail is not { } nail) return;
        nail.HasChanged = true;
        var isClear = nail.Paint.Surface.ShareVisible == 0;
        (nail.IsClear, nail.IsColored) = (isClear, !isClear);
        if (Process?.GetProcessType() != PaintingState.NAIL_POLISH) return;
        polishes.Add(Color);
        running = RunningPolish.On(nail.Paint, polishes);
    }

    protected override void OnCreate() => startPaint += FinishRunning;

    protected override void OnUpdate()
    {
        if (running?.Run(Time.Delta) == false) running = null;
    }

    /// <summary>Lets the polish arrive at once, before anything else is done to the nail.</summary>
    void FinishRunning()
    {
        running?.Finish();
        running = null;
    }
}
