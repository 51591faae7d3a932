using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Sound.Synth;

/// <summary>
/// A value that moves through points of (time, value) and stands still outside them. In a recipe: a number, or the points.
/// </summary>
[JsonConverter(typeof(Reader))]
sealed class Curve(float[][] points)
{
    public static implicit operator Curve(float value) => new([[0, value]]);

    public float First => points[0][1];

    public float End => points[^1][0];

    public bool Moves => points.Length > 1;

    /// <summary>The value at a time, in straight lines between the points; for loudness.</summary>
    public float Straight(float time)
    {
        var (from, to, way) = Around(time);
        return from + (to - from) * way;
    }

    /// <summary>The value at a time, in equal ratios for equal times; for pitches, which are heard that way.</summary>
    public float Geometric(float time)
    {
        var (from, to, way) = Around(time);
        return way == 0 ? from : from * MathF.Pow(to / from, way);
    }

    (float From, float To, float Way) Around(float time)
    {
        if (time <= points[0][0]) return (First, First, 0);
        for (int i = 1; i < points.Length; i++)
            if (time < points[i][0]) return (points[i - 1][1], points[i][1], (time - points[i - 1][0]) / (points[i][0] - points[i - 1][0]));
        return (points[^1][1], points[^1][1], 0);
    }

    sealed class Reader : JsonConverter<Curve>
    {
        public override Curve Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            reader.TokenType == JsonTokenType.Number
                ? reader.GetSingle()
                : new Curve(JsonSerializer.Deserialize<float[][]>(ref reader, options)!);

        public override void Write(Utf8JsonWriter writer, Curve value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
