namespace Game.MiniGames.Seasons.Drinks;

/// <summary>A marshmallow in a hot drink. It bobs, sinks in, and leaves white foam around it.</summary>
sealed class Melting : Component
{
    const float Begins = 1.4f, Seconds = 9;

    float time, bob;
    Sprite? puddle;
    Vector2 size;

    public required int Depth { get; init; }

    /// <summary>The drink, beyond which no foam spreads.</summary>
    public required Mask Drink { get; init; }

    protected override void OnCreate() => bob = Chance.Range(0f, 6);

    protected override void OnUpdate()
    {
        time += Time.Delta;
        if (time < Begins) return;
        if (puddle == null)
        {
            size = Node.Scale;
            puddle = Node.Parent!.Add("Foam", Node.Position - new Vector2(0, 0.2f)).Add(new Sprite("effects/dot", Depth) { Mask = Drink });
        }
        var melted = Math.Clamp((time - Begins) / Seconds, 0, 1);
        Node.Scale = size * new Vector2(1 + 0.12f * melted, 1 - 0.26f * melted);
        Node.Rotation += MathF.Cos((float)Time.Now * 1.7f + bob) * Time.Delta * 4;
        puddle.Node.Scale = new Vector2(5.6f, 1.5f) * MathF.Sqrt(melted);
        puddle.Tint = Color.White.WithAlpha(0.8f * melted);
    }
}
