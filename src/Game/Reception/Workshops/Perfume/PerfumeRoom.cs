/*
 * Furnishes a perfume workshop and wires up its machines. AddExtractor builds an extractor with
 * its bulb, and the bulb holds a reference to the machine so that it can pass on each new colour.
 * AddFlasks lays out the places on the second table and puts flasks on some of them; place and
 * flask refer to each other. From there a flask moves to an extractor, is filled, and returns to
 * its place once a doll has used it.
 */
using Game.Reception.Activities;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Perfume;

/// <summary>The perfume workshop, where three extractors fill flasks with scents.</summary>
static class PerfumeRoom
{
    /// <summary>
    /// Shared by both tables, the extractors, the places and the flasks.
    /// </summary>
    const CabinetType Cabinet = CabinetType.PERFUME_CREATION;
    const float FlaskScale = 0.78f;

    /// <summary>The shapes of the flasks, by the number of their picture in a doll's hand.</summary>
    static readonly string[] shapes = ["heart", "star", "round", "drop", "gem", "flower"];

    public static void Build(Stretch room)
    {
        room.Wall("perfume", 455);
        room.Hang("perfume-shelf", 420, 326);
        room.Lantern(2, 96);
        room.Lantern(2, 810);
        var table = room.Stand("perfume-table", 420, 756).AsPiece(Cabinet);
        // The index chooses both the extractor's point on the table and the bulb's first colour in
        // PerfumeColorData.All.
        for (var i = 0; i < 3; i++) AddExtractor(table, i);
        AddFlasks(room.Stand("perfume-flask-table", 424, 958).AsPiece(Cabinet));
        room.AddStart(84, 836, TakerType.PERFUME_TABLE, "PerfumesCreation", toRight: true,
            Floor4CameraIndents.PerfumeCameraPosOnTableFocus, Floor4CameraIndents.PerfumeCameraSizeOnTableFocus);
        room.Stand("decor-jar", 828, 806);
    }

    /// <summary>
    /// Builds from the inside out: the machine needs stand, outline, valve and drops, and the bulb
    /// needs the finished machine and its liquid.
    /// </summary>
    static void AddExtractor(Piece table, int index)
    {
        var extractor = table.Put("floor4/perfume-extractor", "extractors", index: index).AsPiece(Cabinet);
        var bulb = extractor.Put("floor4/perfume-valve-container-back", "container", 0).AsPiece(Cabinet);
        Sprite Glass(string part) => bulb.Layer($"floor4/perfume-valve-container-{part}");
        // The liquid layers are added before the front glass, and only they are given to
        // PerfumeLiquid, so recolouring doesn't tint the glass.
        var liquid = new PerfumeLiquid(Glass("liquid-down"), Glass("liquid-up"));
        Glass("front");
        // The stand becomes the parent of a flask that is put in, so the flask comes to rest at
        // the extractor's "flask" point.
        var stand = extractor.Node.Add("Stand", extractor.Point("flask"));
        var outline = stand.Add("Outline");
        outline.Scale = new(0.82f);
        const string line = "floor4/perfume-extractor-outline";
        // The outline is drawn one step above the extractor and a placed flask one step above
        // that, as FlaskOrder is the extractor's order plus 2.
        outline.Add(new Sprite(line, extractor.Sprite.SortingOrder + 1) { Pivot = ArtPoints.Anchor(line) });
        outline.Add(new Breathing());
        extractor.Node.Add(new BoxCollider(1.7f, 2.6f) { Offset = new(0, 1), IsTrigger = true });
        var machine = extractor.Node.Add(new PerfumeExtractor
        {
            CabinetType = Cabinet, HitIndexDrop = 3, IsForAvatarUsed = false, ParentForFlasks = stand,
            FlaskOrder = extractor.Sprite.SortingOrder + 2, StrokedOutline = outline,
            Valve = extractor.Put("floor4/perfume-valve", "valve"),
            Drops = extractor.Effect("drop",
                new("floor4/perfume-drop") { Burst = 1, Rate = 9, Seconds = 0.8f, Life = 0.25f, Gravity = new(0, -14), Size = 0.7f }, 1),
        });
        // The bulb has its own touch area, apart from the extractor's collider, so that touching
        // it changes the perfume.
        bulb.Touchable(new(1, 1.1f), new(0, 0.1f))
            .Add(new PerfumeValveContainer { Liquid = liquid, Extractor = machine, Color = PerfumeColorData.All[index] });
    }

    /// <summary>
    /// Adds six places, each with a trigger collider. Flasks stand on places 0, 2, 3 and 5, while 1
    /// and 4 stay empty, so there is room to move flasks about.
    /// </summary>
    static void AddFlasks(Piece table)
    {
        const int count = 6;
        // Given to each FlaskPlace, which uses it again whenever a flask comes home.
        var order = table.Sprite.SortingOrder + 2;
        for (var i = 0; i < count; i++)
        {
            var node = table.Node.Add("Place", table.Point("places", i));
            node.Add(new BoxCollider(0.72f, 1.6f) { Offset = new(0, 0.5f), IsTrigger = true });
            var place = node.Add(new FlaskPlace { CabinetType = Cabinet, HitIndexDrop = 3, IsForAvatarUsed = false, SortingOrder = order });
            if (i != 1 && i != 4) place.Flask = AddFlask(place, i);
        }
    }

    /// <summary>
    /// Builds one flask from layers: back glass, masked liquid, surface and front glass. The shape
    /// is an index into shapes and also becomes the activity's ID, so the order of that array
    /// matters.
    /// </summary>
    static PerfumeReceptionFlask AddFlask(FlaskPlace place, int shape)
    {
        var name = $"floor4/perfume-flask-{shapes[shape]}";
        var flask = place.Node.Add("Flask");
        flask.Scale = new(FlaskScale);
        // Groups the layers, so that the whole flask is sorted as one thing and its parts keep
        // their order among themselves.
        flask.Add(new SortingGroup { SortingOrder = place.SortingOrder });
        var glass = flask.Add(new Sprite($"{name}-back") { Pivot = ArtPoints.Anchor($"{name}-back") });
        var piece = new Piece(flask, glass, Cabinet);
        var area = ArtPoints.Area($"{name}-back", "level");
        // Converts the picture's pixels to world units: an area 80 pixels wide becomes 0.8.
        var size = area.Size / 100;

        // The node sits at the bottom middle of the level area, as Y grows downwards in the
        // picture.
        var level = flask.Add("Level", piece.ToLocal(new(area.Center.X, area.Max.Y)));
        // Raised by half its height, so that the mask's lower edge meets the level node and the
        // mask covers the area from the bottom up.
        var mask = level.Add("Mask", new(0, size.Y / 2)).Add(Mask.Rectangle(size));
        var down = piece.Layer($"{name}-liquid-down");
        down.Mask = mask;
        // The middle of the area's upper edge serves both as the surface node's position and as
        // the sprite's pivot, which keeps the picture aligned with the other layers.
        var surface = new Vector2(area.Center.X, area.Min.Y);
        var top = flask.Add("Surface", piece.ToLocal(surface));
        var up = top.Add(new Sprite($"{name}-liquid-up", 1) { Pivot = surface });
        piece.Layer($"{name}-front");
        // The animator receives the level and surface nodes, while PerfumeLiquid gets the sprites,
        // so height and colour change independently.
        return piece.Touchable(new(1.05f, 1.3f), new(0, 0.6f)).Add(new PerfumeReceptionFlask
        {
            CabinetType = Cabinet, ID = shape, WishActivityType = WishActivityType.PERFUME_FROM_VALVE, Place = place,
            Level = flask.Add(new WaterInGlassAnimator { Body = level, WaterTop = top }), Liquid = new(down, up),
        });
    }
}
