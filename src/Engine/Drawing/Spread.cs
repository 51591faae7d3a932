namespace Engine.Drawing;

/// <summary>A value that is drawn anew each time, evenly between two limits. One number means: always that.</summary>
public readonly record struct Spread(float From, float To)
{
    public float Pick() => From == To ? From : Chance.Range(From, To);

    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float From, float To) limits) => new(limits.From, limits.To);
}
