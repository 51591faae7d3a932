/*
 * Furnishes the sauna and adds its seats. The order matters in one place: the hand of the
 * thermometer is made first and then given to the stove, which turns it whenever there is steam.
 * Seats are added here by hand, while the spoon gets its behaviour later from PoolThings.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Pool;

/// <summary>The sauna: benches in two rows before a stove with hot stones.</summary>
static class SaunaRoom
{
    /// <summary>
    /// Has to match the cabinet that PoolHall pairs with Build.
    /// </summary>
    const CabinetType Cabinet = CabinetType.SAUNA;

    public static void Build(Stretch room)
    {
        room.Tile("sauna-background", "sauna-floor");
        room.Sign("sauna", 480);
        for (var side = 0; side < 2; side++)
        {
            var lamp = room.Hang($"sauna-lamp-{side}", side == 0 ? 304 : 650, 220, 0.8f);
            // The light lies behind its lamp, and a random period keeps the two lamps from pulsing
            // together.
            room.On(lamp, "light", "sauna-lamp-light", -1).Require<Sprite>().FadeTo(0.7f, Chance.Range(0.9f, 1.5f)).From(1).BackAndForth();
            room.Hang($"sauna-shelf-{1 - side}", 806, side == 0 ? 260 : 424, 0.74f);
        }
        var thermometer = room.Hang("sauna-thermometer", 304, 392, 0.74f);
        var hand = room.On(thermometer, "hand", "sauna-thermometer-hand");
        var bench = room.Stand("sauna-bench", 600, 800).AsPiece(Cabinet);
        AddSeats(bench);
        var bucket = room.Seat("sauna-bucket", 236, 930);
        // Placed by the point where it is held, so the offset from the bucket says where the
        // handle is.
        room.Part(bucket, "sauna-spoon", new(64, -118), anchor: ArtPoints.One("floor3/sauna-spoon", "hold"));
        StoveTaker.AddTo(room.Stand("sauna-bake", 160, 740).AsPiece(Cabinet), hand);
        var table = room.Stand("sauna-table", 800, 960);
        room.Item("floor1/drink-glass-1", table, -50, 88, 0.9f);
        room.Item("floor1/drink-glass-3", table, 44, 84, 0.9f);
    }

    /// <summary>Adds the places on a bench. The game begins on the towel in the middle.</summary>
    static void AddSeats(Piece bench)
    {
        // How far a place lies below the point of its seat, in units.
        const float seat = 0.49f;
        // Leaves out the middle lower seat, index 1, which is added below as the entry. Index 0 is
        // the left end of either row, so only those dolls turn to the right.
        foreach (var (points, index) in (ReadOnlySpan<(string, int)>)[("upper_seats", 0), ("upper_seats", 1), ("seats", 0), ("seats", 2)])
            bench.AddPlace(bench.Point(points, index) - new Vector2(0, seat), new(1.5f, 3.4f), _ => new Place
            {
                TakerType = TakerType.CHAIR, WishTakerType = WishTakerType.SIT, CabinetType = Cabinet, IsToRightRoation = index == 0,
            });
        bench.Put("floor3/sauna-entry", "entry");
        var entry = bench.AddPlace(bench.Point("seats", 1) - new Vector2(0, seat), new(1.7f, 3), place => new Place
        {
            TakerType = TakerType.ENTRY_CHAIR, WishTakerType = WishTakerType.SAUNA, CabinetType = Cabinet, HitIndexDrop = 1,
            Hint = place.AddHint(1.5f),
        });
    }
}
