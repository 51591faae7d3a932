namespace Game.Kit.Painting;

/// <summary>Wipes paint away, until so little is left that the rest goes by itself.</summary>
public class Cleaning() : APaintProcess(PaintingState.CLEANER)
{
    /// <summary>In pixels of the art.</summary>
    public float Radius { get; init; } = 60;

    /// <summary>It only works while the child holds the tool.</summary>
    public Func<bool> IsMouseOnSponge { get; init; } = () => true;

    protected override void Begin(Vector2 tip)
    {
        Texture.Radius = Radius;
        if (Texture.IsFinished) Texture.ResetCountPixels();
    }

    protected override bool Paint(Vector2 tip)
    {
        if (!IsMouseOnSponge()) return false;
        Texture.ChangeTextureForCleaning(tip);
        return true;
    }
}
