namespace Spares.Kit.Painting;

/// <summary>
/// A brush that uncovers another picture: new lips, dyed hair, a mask of cream. Prepare the surface with
/// <see cref="PaintingTexture.SetColorMas"/>.
/// </summary>
/// <param name="radius">The radius of the brush, in pixels of the art.</param>
public class Uncovering(PaintingState type, string sound, float radius) : APaintProcess(type, sound)
{
    protected override void Begin(Vector2 tip) => Texture.Radius = radius;

    protected override bool Paint(Vector2 tip)
    {
        if (Texture.IsFinished) return false;
        Texture.ChangeTextureForPainting(tip);
        return true;
    }
}
