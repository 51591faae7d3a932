namespace Engine.Drawing;

/// <summary>
/// A range from which a random value is drawn each time. A single number converts to a range that holds only this number.
/// </summary>
public readonly record struct Spread(float From, float To)
{
    public float Pick() => From == To ? From : Chance.Range(From, To);

    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float From, float To) limits) => new(limits.From, limits.To);
}
