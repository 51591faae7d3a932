/*
 * Draws a frame and a fill over it, and turns a value into the fill's width and place. OnPlaced
 * makes both sprites once, so the value can be set or tweened only after that.
 */
namespace Game.Reception.Visitors;

/// <summary>A small bar that fills from left to right.</summary>
public sealed class FillIndicator : Component
{
    /// <summary>In pixels of the art: the frame, and the fill inside it.</summary>
    const float Width = 420, Height = 104, Rim = 22, Empty = 52;

    Sprite bar = null!;

    public Color Tint { get; init; } = Color.White;
    public int SortingOrder { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float NormalizedValue
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            // A value of 0 gives 0.52 units, 1 gives 3.76, so the two 26-pixel end slices fit.
            var width = (Empty + field * (Width - 2 * Rim - Empty)) / 100;
            bar.Size = new(width, (Height - 2 * Rim) / 100);
            // Moves by half the width, which keeps the left edge at -1.88 while the right one
            // grows.
            bar.Node.X = (Rim - Width / 2) / 100 + width / 2;
        }
    }

    protected override void OnPlaced()
    {
        if (bar != null) return;
        Node.Add("Frame").Add(new Sprite("ui/loading/bar-frame", SortingOrder) { Mode = SpriteMode.Sliced, Slices = new(60, 0, 60, 0), Size = new Vector2(Width, Height) / 100 });
        bar = Node.Add("Fill").Add(new Sprite("ui/loading/bar-fill", SortingOrder + 1) { Mode = SpriteMode.Sliced, Slices = new(26, 0, 26, 0), Tint = Tint });
        NormalizedValue = 0;
    }

    public Tween DoValue(float value, float duration) => Tween.To(() => NormalizedValue, now => NormalizedValue = now, value, duration).BoundTo(Node);
}
