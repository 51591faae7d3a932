namespace Common.Kit.Water;

/// <summary>Rings on the water around a body, half behind the body and half in front of it.</summary>
public sealed class WaterRings : Component
{
    const float Seconds = 1.8f;

    readonly List<Sprite> halves = [];

    public required WaterSheet Water { get; init; }

    /// <summary>The width of the body in the water, in units of the stage.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Whether the body lies in the water, and so shows far to both sides.</summary>
    public bool IsSwimming { get; set; }

    /// <summary>The sorting orders behind and in front of the body.</summary>
    public required (int Behind, int Before) Orders { get; init; }

    /// <summary>Whether the body is in the water. If not, there are no rings.</summary>
    public bool IsInWater { get; set; } = true;

    protected override void OnCreate()
    {
        Water.Hold(this);
        for (var i = 0; i < 2; i++)
        {
            halves.Add(Node.Add("Ring").Add(new Sprite("floor3/ripple-back", Orders.Behind)));
            halves.Add(Node.Add("Ring").Add(new Sprite("floor3/ripple-front", Orders.Before)));
        }
        Spread();
    }

    protected override void OnUpdate() => Spread();

    void Spread()
    {
        var height = Water.HeightAt(Node.X - Water.Node.X);
        for (var i = 0; i < halves.Count; i++)
        {
            var age = ((float)(Time.Now % 3600) / Seconds + i / 2 * 0.5f) % 1;
            halves[i].Node.Position = new(0, height);
            halves[i].Node.Scale = new Vector2(0.7f + 0.9f * age) * Size;
            halves[i].Tint = Color.White.WithAlpha(IsInWater ? MathF.Min(1, 4 * age) * (1 - age) : 0);
        }
    }
}
