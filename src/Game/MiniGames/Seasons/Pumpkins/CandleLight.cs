namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>
/// The light of the candle, which shines out of the face and flickers calmly. The flame, too, shows only through the face.
/// </summary>
sealed class CandleLight : Component
{
    /// <summary>The height of the whole flame, in units.</summary>
    const float Height = 1.15f;

    static readonly StageArt art = PumpkinScene.Art;

    Sprite glow = null!, pool = null!, flame = null!;
    float time, size;

    /// <summary>The height of the mouth above the wick, in which the whole flame shows.</summary>
    public required float Room { get; init; }

    public required Node Face { get; init; }
    public required int FaceId { get; init; }
    public required Sprite Candle { get; init; }

    protected override void OnCreate()
    {
        glow = art.Put(Face, "glow", order: PumpkinDepth.Glow);
        pool = art.Put(Node, "pool", new(0, -0.1f), PumpkinDepth.Pool);
        art.Put(Face, $"face-{FaceId}-lit", order: PumpkinDepth.LitFace).FadeTo(1, 0.5f).From(0);
        flame = art.Put(Candle.Node, "flame", art.Point(Candle.Node.Name, "wick"), PumpkinDepth.Flame);
        flame.Mask = Candle.Mask;
        size = MathF.Min(1, Room / Height);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        var breath = 0.5f + 0.3f * MathF.Sin(time * 2.3f) + 0.2f * MathF.Sin(time * 3.9f);
        var share = MathF.Min(1, time / 0.8f);
        glow.Tint = Color.White.WithAlpha(share * (0.55f + 0.15f * breath));
        pool.Tint = Color.White.WithAlpha(share * (0.7f + 0.3f * breath));
        flame.Node.Scale = new Vector2(1 - 0.06f * breath, 0.94f + 0.12f * breath) * share * size;
        flame.Node.Rotation = 3 * MathF.Sin(time * 1.7f);
    }
}
