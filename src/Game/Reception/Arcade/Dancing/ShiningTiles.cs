/*
 * Builds a grid of 28 tiles, each with a shine above it, and keeps them in a list that a coroutine
 * recolours every two beats. The pattern depends only on row, column and turn.
 */
using Game.Reception.Activities;

namespace Game.Reception.Arcade.Dancing;

/// <summary>Lights the tiles of the dance floor. Every second beat the colours move on.</summary>
sealed class ShiningTiles(Piece floor) : Component
{
    const int Rows = 4, Columns = 7, Dark = 5;

    readonly List<(Sprite Tile, Sprite Shine, int Row, int Column)> tiles = [];

    protected override void OnCreate()
    {
        for (var row = 0; row < Rows; row++)
        {
            var picture = $"floor2/dance-tile-{row + 1}";
            for (var column = 0; column < Columns; column++)
            {
                // Points are numbered row by row: row 2, column 3 is 2 * 7 + 3 = 17.
                var tile = floor.Put(picture, "tiles", 1, row * Columns + column);
                var shine = tile.Add("Shine", new(0.1f, -0.1f))
                    .Add(new Sprite($"{picture}-shine", floor.Sprite.SortingOrder + 2)
                    {
                        Pivot = Vector2.Zero,
                        Tint = Color.White.WithAlpha(0.7f)
                    });
                tiles.Add((tile.Require<Sprite>(), shine, row, column));
            }
        }
    }

    protected override void OnEnable() => Run(Shine());

    IEnumerator Shine()
    {
        for (var turn = 0; ; turn++)
        {
            foreach (var (tile, shine, row, column) in tiles)
            {
                // One tile in five along a row is dark: in row 0, columns 0 and 5 on turn 0, then
                // column 3 on turn 1.
                tile.Enabled = shine.Enabled = (column * 3 + row * 2 + turn) % Dark != 0;
                tile.Tint = ArcadeColors.All[(column + row * 2 + turn) % ArcadeColors.All.Length];
            }
            yield return Wait.Seconds(ArcadeMusic.Beat * 2);
        }
    }
}
