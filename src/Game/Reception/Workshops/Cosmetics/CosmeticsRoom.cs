/*
 * Furnishes a cosmetics workshop: the wall and its hangings, a table with four cosmetics, a seat
 * that becomes an activity place with a hint and a camera focus, and a small table with two more
 * things. Tables come before their items, which are attached to the returned nodes.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Cosmetics;

/// <summary>The workshop with a big mirror and the cosmetics.</summary>
static class CosmeticsRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("cosmetics", 480);
        room.Lantern(2, 96, 0.7f);
        room.Hang("cosmetic-shelf", 776, 330);
        room.Hang("window", 214, 320, 0.56f);
        var table = room.Stand("cosmetic-table", 480, 742);
        // The number picks a place in the table's art, and places 2 and 3 stay free; subtracting
        // 280 makes its X an offset on the table.
        foreach (var (thing, place) in (ReadOnlySpan<(string, int)>)[("lipstick", 0), ("hand-cream", 1), ("powder", 4), ("blush", 5)])
            room.Item($"cosmetic-{thing}", table, ArtPoints.All("floor4/cosmetic-table", "places")[place].X - 280, 140, 0.9f);
        // The lambda receives the seat's piece, so that the hint can be added to the very seat it
        // belongs to.
        room.Seat("cosmetic-chair", 480, 910).AsPiece(CabinetType.COSMETIC_CREATION).Places(seat => new Place
        {
            TakerType = TakerType.COSMETIC_CHAIR, WishTakerType = WishTakerType.COSMETIC_CREATION,
            CabinetType = CabinetType.COSMETIC_CREATION, HitIndexDrop = 1, Hint = seat.AddHint(),
            CameraFocus = (Floor4CameraIndents.CosmeticCameraPosOnTableFocus, Floor4CameraIndents.CosmeticCameraSizeOnTableFocus),
        });
        var small = room.Stand("tea-table", 800, 950, 1.1f);
        room.Item("cosmetic-eye-shadow", small, -48, 62, 0.95f);
        room.Item("cosmetic-mirror", small, 48, 62, 0.95f);
    }
}
