namespace Spares.MiniGames.Salon.Barber.Paint;

/// <summary>
/// A painting tool that leaves a soft spot of a random colour in each frame. It makes no sound and never counts as finished.
/// </summary>
sealed class BarberSmudge(string picture) : APaintProcess(PaintingState.SMUDGE)
{
    const float Alpha = 0.5f;

    protected override bool Paint(Vector2 tip)
    {
        Texture.Surface.Stamp(Picture.Load(picture), Texture.Node.FromWorld(tip), Size, Chance.Range(0, 360), AnyColour().WithAlpha(Alpha));
        return true;
    }

    /// <summary>A random place on the colour wheel.</summary>
    static Color AnyColour()
    {
        var hue = Chance.Range(0f, 6f);
        float Share(float from) => Math.Clamp(MathF.Abs((hue + from) % 6 - 3) - 1, 0, 1);
        return new(Share(0), Share(4), Share(2));
    }
}
