using Game.Reception.Halls;

namespace Game.Reception.Roof;

/// <summary>Where everything is on the roof: five parts, each as wide as a screen.</summary>
public static class RoofLayout
{
    public const float Part = 2 * HallLayout.Tile;

    public static readonly HallLayout Hall = new(-2.5f * Part, 2.5f * Part);

    /// <summary>A point of a part, in pixels of the art from its upper left corner.</summary>
    public static Vector2 At(int part, float x, float y) => new Vector2(Hall.Left + part * Part, Hall.Top) + new Vector2(x, -y) / 100;
}
