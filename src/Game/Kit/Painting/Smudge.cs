/*
 * Turns a stroke into short smears, each from the last place of the finger to its new one.
 */
namespace Game.Kit.Painting;

/// <summary>The finger mixes colours that are already there.</summary>
public class Smudge() : APaintProcess(PaintingState.SMUDGE, "sfx_mix_varnishes")
{
    /// <summary>In units.</summary>
    public float Radius { get; init; } = 0.45f;

    Vector2 before;

    /// <summary>
    /// Without this, a new stroke would smear across from where the last one ended.
    /// </summary>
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
