/*
 * Slides three copies of a light picture, set one tile apart, behind a mask two tiles wide.
 */
using Game.Reception.Halls;

namespace Game.Reception.Arcade.Dancing;

/// <summary>The light that the mirror ball throws on the walls drifts round the hall.</summary>
sealed class MirrorBallSpots : Component
{
    const float Width = 2 * HallLayout.Tile, Speed = 0.55f;

    Node spots = null!;

    protected override void OnCreate()
    {
        var hall = Node.Add(Mask.Rectangle(new(Width, HallLayout.Height)));
        spots = Node.Add("Drifting", new(-Width / 2, HallLayout.Height / 2));
        for (var tile = -1; tile < 2; tile++)
            spots.Add("Spots", new(tile * HallLayout.Tile, 0))
                .Add(new Sprite("floor2/light-spots", FloorDepth.OnWall + 300) { Pivot = Vector2.Zero, Mask = hall });
    }

    /// <summary>
    /// The remainder keeps the shift below one tile, so the copy that starts left of the mask
    /// covers the gap.
    /// </summary>
    protected override void OnUpdate() => spots.X = -Width / 2 + (spots.X + Width / 2 + Speed * Time.Delta) % HallLayout.Tile;
}
