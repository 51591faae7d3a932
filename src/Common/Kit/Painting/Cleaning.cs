namespace Common.Kit.Painting;

/// <summary>Wipes paint away. When little is left, the rest vanishes by itself.</summary>
public class Cleaning(string? sound = null) : APaintProcess(PaintingState.CLEANER, sound)
{
    /// <summary>The radius of the tool, in pixels of the art.</summary>
    public float Radius { get; init; } = 60;

    /// <summary>Whether the child holds the tool; only then does it clean.</summary>
    public Func<bool> IsMouseOnSponge { get; init; } = () => true;

    public override void Init(PaintingTexture texture)
    {
        base.Init(texture);
        texture.ResetCountPixels();
    }

    protected override void Begin(Vector2 tip)
    {
        Texture.Radius = Radius;
        if (Texture.IsFinished) Texture.ResetCountPixels();
    }

    protected override bool Paint(Vector2 tip)
    {
        if (!IsMouseOnSponge()) return false;
        var before = Texture.Progress;
        Texture.ChangeTextureForCleaning(tip);
        return Texture.Progress > before;
    }
}
