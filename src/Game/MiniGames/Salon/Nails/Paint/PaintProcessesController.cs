namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>Paints the open nail, and remembers what was done to it.</summary>
sealed class PaintProcessesController : APaintProcessController
{
    public BigNail? Nail { get; private set; }

    public void Open(BigNail nail) => (Nail, PaintingTexture) = (nail, nail.Paint);

    public void Close()
    {
        FinishProcess();
        (Nail, PaintingTexture) = (null, null);
    }

    protected override void Save()
    {
        if (Nail is not { } nail) return;
        nail.HasChanged = true;
        var isClear = nail.Paint.Surface.ShareVisible == 0;
        (nail.IsClear, nail.IsColored) = (isClear, !isClear);
    }
}
