namespace Spares.MiniGames.Salon.MakeUp.Painting;

/// <summary>Gives the sprite on its node an empty picture.</summary>
/// <param name="width">The width in pixels.</param>
/// <param name="pivot">The pivot, from 0, 0 at the upper left to 1, 1.</param>
sealed class EmptySpriteCreator(int width, int height, float pixelsPerUnit, Vector2 pivot) : Component
{
    PaintSurface? surface;

    protected override void OnCreate()
    {
        var density = pixelsPerUnit / 100;
        surface = new(new Vector2(width, height) / density, density);
        var sprite = Node.Require<Sprite>();
        (sprite.Picture, sprite.Pivot) = (surface.Picture, surface.Picture.Size * pivot);
    }

    protected override void OnDestroy() => surface?.Dispose();
}
