namespace Game.Reception.Halls;

/// <summary>One after the other shines up; together they seem to flow.</summary>
public sealed class TakesTurns(params IReadOnlyList<Sprite> sprites) : Component
{
    float time;

    /// <summary>Seconds for each.</summary>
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
