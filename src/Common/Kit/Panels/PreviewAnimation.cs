namespace Common.Kit.Panels;

/// <summary>A row of tiles flies in, one after the other, to one place and then spreads out.</summary>
public sealed class PreviewAnimation(params (Frame Tile, float X)[] tiles) : Component
{
    const float SpreadSeconds = 0.2f;

    public event Action? OnCompleted;

    /// <summary>The place where the tiles meet, counted from their anchors.</summary>
    public required Vector2 Position { get; init; }

    public float FlyDuration { get; init; } = 0.5f;
    public float DurationStepForFly { get; init; } = 0.1f;
    public string Sound { get; init; } = "sfx_plates_appearance";

    protected override void OnStart()
    {
        var flight = new Sequence();
        for (var i = 0; i < tiles.Length; i++) flight.Insert(i * DurationStepForFly, tiles[i].Tile.MoveTo(Position, FlyDuration));
        var allThere = (tiles.Length - 1) * DurationStepForFly + FlyDuration;
        foreach (var (tile, x) in tiles) flight.Insert(allThere, tile.MoveTo(Position with { X = x }, SpreadSeconds));
        flight.Call(0.4f, () => AudioController.PlaySound(Sound)).OnDone(() => OnCompleted?.Invoke());
    }
}
