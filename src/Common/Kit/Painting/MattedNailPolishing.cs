namespace Common.Kit.Painting;

/// <summary>Paints a broad, even stroke of colour.</summary>
public class MattedNailPolishing() : APaintProcess(PaintingState.NAIL_POLISH, "sfx_apply_varnish")
{
    /// <summary>The stroke's width in units, at size 1.</summary>
    public float Width { get; init; } = 1;

    Vector2 before;

    protected override void Begin(Vector2 tip) => before = tip;

    protected override bool Paint(Vector2 tip)
    {
        var node = Texture.Node;
        Texture.Surface.Stroke(node.FromWorld(before), node.FromWorld(tip), new Brush(Width * Size / 2) { Color = Color });
        before = tip;
        return true;
    }
}
