namespace Game.Reception.Halls;

/// <summary>Shows several sprites one after the other, each fading into the next, so that water seems to flow.</summary>
public sealed class TakesTurns(params IReadOnlyList<Sprite> sprites) : Component
{
    float time;

    /// <summary>The seconds for each sprite.</summary>
    public float Turn { get; init; } = 0.32f;

    protected override void OnUpdate()
    {
        time = (time + Time.Delta / Turn) % sprites.Count;
        for (var i = 0; i < sprites.Count; i++)
        {
            var away = MathF.Abs(MathF.IEEERemainder(time - i, sprites.Count));
            sprites[i].Tint = sprites[i].Tint.WithAlpha(Math.Clamp(1.2f - away, 0, 1));
        }
    }
}
