namespace Common.Kit.Painting;

/// <summary>A tool that smears and mixes the colours under the finger.</summary>
public class Smudge() : APaintProcess(PaintingState.SMUDGE, "sfx_mix_varnishes")
{
    /// <summary>The radius of the finger, in units.</summary>
    public float Radius { get; init; } = 0.45f;

    Vector2 before;

    protected override void Begin(Vector2 tip) => before = tip;

    protected override bool Paint(Vector2 tip)
    {
        if (tip == before) return false;
        var node = Texture.Node;
        Texture.Surface.Smudge(node.FromWorld(before), node.FromWorld(tip), Radius);
        before = tip;
        return true;
    }
}
