namespace Game.Reception.Dolls;

/// <summary>A small bar that fills from left to right.</summary>
public sealed class FillIndicator : Component
{
    /// <summary>The width, height and rim of the frame, and the width of the empty bar's fill, in units.</summary>
    const float Width = 4.2f, Height = 1.04f, Rim = 0.22f, Empty = 0.55f;

    Sprite bar = null!;

    /// <summary>True for a green bar that runs out; false for a pink one that fills up.</summary>
    public bool IsGreen { get; init; }

    public int SortingOrder { get; init; }

    /// <summary>The area that the bar covers in the world.</summary>
    public Box Area => Box.Around(Node.WorldPosition, new Vector2(Width, Height) * Node.Scale);

    /// <summary>The filled share of the bar, from 0 to 1.</summary>
    public float NormalizedValue
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            var length = Empty + field * (Width - 2 * Rim - Empty);
            var size = new Vector2(length, Height - 2 * Rim) / bar.Node.Scale;
            bar.Size = IsGreen ? new(size.Y, size.X) : size;
            bar.Node.X = Rim - Width / 2 + length / 2;
        }
    }

    protected override void OnPlaced()
    {
        if (bar != null) return;
        Node.Add("Frame").Add(new Sprite("ui/loading/bar-frame", SortingOrder)
        {
            Mode = SpriteMode.Sliced, Slices = new(60, 0, 60, 0),
            Size = new(Width, Height)
        });
        var fill = Node.Add("Fill");
        bar = fill.Add(IsGreen
            ? new Sprite("ui/progress/bar-fill", SortingOrder + 1) { Mode = SpriteMode.Sliced, Slices = new(0, 20, 0, 20) }
            : new Sprite("ui/loading/bar-fill", SortingOrder + 1) { Mode = SpriteMode.Sliced, Slices = new(26, 0, 26, 0) });
        if (IsGreen) (fill.Rotation, fill.Scale) = (-90, new(1.9f));
        NormalizedValue = 0;
    }

    public Tween DoValue(float value, float duration) =>
        Tween.To(() => NormalizedValue, now => NormalizedValue = now, value, duration).BoundTo(Node);
}
