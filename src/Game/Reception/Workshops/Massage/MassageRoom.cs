/*
 * Furnishes a massage workshop and makes its furniture usable. Build hangs the shelf with one
 * bottle for each aroma, then turns stands and seats into pieces of one cabinet and passes them to
 * the methods that add their behaviour. AddCouch and AddChair each create a Recliner with a moving
 * part, things to show and motions; Run and Flicker supply those motions as functions, so a tween
 * begins only when the function is called.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Massage;

/// <summary>The massage workshop: couch and chair for tired dolls, scents in the air, and music to dance to.</summary>
static class MassageRoom
{
    const CabinetType Cabinet = CabinetType.MASSAGE_ROOM;

    public static void Build(Stretch room)
    {
        room.Wall("massage", 505);
        var shelf = room.Hang("massage-shelf", 300, 330);
        room.Hang("window", 700, 286, 0.78f);
        room.Lantern(1, 110);
        room.Lantern(3, 905);
        // Follows the order of AromaMachine.Aromas, so a new scent there also needs a picture
        // named after it and room on the shelf.
        for (var i = 0; i < AromaMachine.Aromas.Length; i++)
        {
            // The first three bottles stand in one row at X 20, 82 and 144; the other two stand in
            // a second row at -126 and -64.
            var place = i < 3 ? new Vector2(20 + i * 62, 16) : new(-126 + (i - 3) * 62, -80);
            room.Item($"aroma-{AromaMachine.Aromas[i].Name}", shelf, place.X, place.Y, 0.86f);
        }
        AromaMachine.AddTo(room.Stand("aroma-machine", 104, 744).AsPiece(Cabinet));
        AddCouch(room.Seat("massage-couch", 296, 816).AsPiece(Cabinet));
        AddChair(room.Seat("massage-chair", 620, 872).AsPiece(Cabinet));
        // The dance floor is a separate piece, handed over so that the record player can show and
        // hide it.
        RecordPlayer.AddTo(room.Stand("record-player", 886, 742).AsPiece(Cabinet),
            room.Put("dance-floor", 880, 984, FloorDepth.Rug).AsPiece(Cabinet));
        var table = room.Stand("tea-table", 310, 985, 1.15f);
        room.Item("massage-mask", table, -84, 66, 0.92f);
        room.Item("towel-rolls", table, 0, 58, 0.92f);
        room.Item("hot-stones", table, 86, 66, 0.92f);
    }

    static void AddCouch(Piece couch)
    {
        // The depth above Seated draws the roller over the doll that lies on the couch.
        var roller = couch.Put("floor4/massage-couch-roller", "roller", FloorDepth.Seated + 5);
        couch.AddPlace(new(0, 0.26f), new(3.4f, 2.6f), _ => new Recliner
        {
            TakerType = TakerType.MASSAGE_COUCH, WishTakerType = WishTakerType.MASSAGE, CabinetType = Cabinet,
            Animation = ["lie_couch"], Part = couch.Put("floor4/massage-couch-head", "head"), EmptyAngle = 18,
            Shown = [roller], Motions = [Run(couch, roller, "roller")],
        });
    }

    /// <summary>
    /// Builds the chair with its glow, rollers and legrest, which rests at -15 degrees while the
    /// chair is empty.
    /// </summary>
    static void AddChair(Piece chair)
    {
        var heat = chair.Put("floor4/massage-chair-heat", "glow");
        var roller = chair.Put("floor4/massage-chair-roller", "rollers");
        // One shake mark lies behind the chair and one in front of a seated doll; the second is
        // mirrored by its X scale of -1.
        Node[] shakes = [chair.Put("floor4/massage-chair-shake", "glow", -1),
            chair.Put("floor4/massage-chair-shake", "glow", FloorDepth.Seated + 5)];
        (shakes[0].Position, shakes[1].Position, shakes[1].Scale) = (new(-2, 1.4f), new(1.3f, 1.9f), new(-1, 1));
        chair.AddPlace(new(0, 0.34f), new(2, 3.2f), place => new Recliner
        {
            TakerType = TakerType.MASSAGE_CHAIR, WishTakerType = WishTakerType.MASSAGE, CabinetType = Cabinet, HitIndexDrop = 1,
            Animation = ["massage_chair"],
            Hint = place.AddHint(), CameraFocus = (Floor4CameraIndents.MassageCameraPosOnTableFocus,
                Floor4CameraIndents.MassageCameraSizeOnTableFocus),
            Part = chair.Put("floor4/massage-chair-legrest", "legrest"), EmptyAngle = -15,
            Shown = [heat, roller, .. shakes], Motions = [Run(chair, roller, "rollers"), .. shakes.Select(Flicker)],
        });
    }

    /// <summary>Moves a roller up and down between its two points.</summary>
    static Func<Tween> Run(Piece piece, Node roller, string points) =>
        () => roller.MoveLocalTo(piece.Point(points, 1), 0.9f).From(piece.Point(points)).BackAndForth();

    /// <summary>
    /// Fades between 0.1 and 1, so the mark never vanishes entirely while it flickers.
    /// </summary>
    static Func<Tween> Flicker(Node node) => () => node.Require<Sprite>().FadeTo(1, 0.25f).From(0.1f).Loop(mode: LoopMode.BackAndForth);
}
