/*
 * Furnishes the dance hall when ArcadeHall calls Build with the room's Stretch. Build only places
 * the lamps, signs, loudspeakers and prizes; what they do when touched comes afterwards from
 * ArcadeThings. The parts that move by themselves get their components or tweens here, and the
 * cones and tiles take their tempo from ArcadeMusic.Beat.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Halls;

namespace Game.Reception.Arcade.Dancing;

/// <summary>The dance hall: a mirror ball, loud music, and a floor that shines in its beat.</summary>
static class DanceHall
{
    public static void Build(Stretch room)
    {
        room.Spotlights(620, 800, ArcadeColors.Pink, ArcadeColors.Ice);
        room.Spotlights(1500, 800, ArcadeColors.Lemon, ArcadeColors.Pink);
        room.Hang("neon-star-on", 716, 290);
        room.Hang("neon-heart-on", 1092, 290);
        room.Hang("neon-bolt-off", 1690, 240);
        room.Hang("neon-note-on", 1810, 330);
        room.Put("mirror-ball-1", 902, HallLayout.FirstRow - 100, FloorDepth.OnWall + 600)
            .Add(new PictureStrip("floor2/mirror-ball", 4, 0.125f));
        room.Root.Add("Spots", room.At(960, 540)).Add(new MirrorBallSpots());
        Loudspeaker(room, 620, 720);
        Loudspeaker(room, 1250, 720);
        DanceFloor(room);
        var shelf = room.Stand("prize-shelf", 1500, 730, 1.2f);
        string[] prizes = ["teddy-bear", "trophy", "balloon", "wrapped-gift", "crown", "bear"];
        for (var i = 0; i < prizes.Length; i++) room.Icon(shelf, prizes[i], "spots", i, 72);
        room.Seat("sofa", 1600, 960);
    }

    /// <summary>Adds a loudspeaker whose cones beat time.</summary>
    public static void Loudspeaker(Stretch room, float x, float floor)
    {
        var box = room.Stand("loudspeaker", x, floor, 0.84f);
        for (var i = 0; i < 2; i++)
        {
            var cone = room.On(box, "cones", "loudspeaker-cone", index: i);
            var size = i == 0 ? 0.72f : 1;
            // Growing takes half a beat and shrinking the other half, so a full pulse lasts one
            // beat, 60 / 122 or about 0.49 seconds.
            cone.ScaleTo(size * 1.1f, ArcadeMusic.Beat / 2).From(new(size)).Loop(mode: LoopMode.BackAndForth);
        }
    }

    static void DanceFloor(Stretch room)
    {
        (float X, float Y, bool ToRight)[] spots = [(-380, 84, true), (-200, 180, true), (0, 90, false), (190, 180, false),
            (330, 100, false)];
        var piece = room.Put("dance-floor", 500, 790, FloorDepth.Rug + 10).AsPiece(CabinetType.RECEPTION_FLOOR_II);
        piece.Node.Add(new ShiningTiles(piece));
        // Spots are pixels counted from a point 402 to the right of the floor's origin, with y
        // upwards negated for the world: (-380, 84) becomes (0.22, -0.84).
        var dancers = spots.Select(spot => piece.AddPlace(new Vector2(402 + spot.X, -spot.Y) / 100, new(1.5f, 1.2f), _ => new Place
        {
            TakerType = TakerType.RECORD_PLAYER, CabinetType = piece.Cabinet, IsToRightRoation = spot.ToRight,
            Animation = ["dance_0", "dance_1", "dance_2", "cheer"],
        })).ToArray();
        // CallsPassers measures the distance to dolls from its own node, so it sits at x 4.02, the
        // centre of the spots, rather than at the floor's origin.
        piece.Node.Add("Middle", new(4.02f, -1.2f)).Add(new CallsPassers(dancers));
    }
}
