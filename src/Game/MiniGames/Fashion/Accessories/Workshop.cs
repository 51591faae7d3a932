/*
 * Builds the boutique's scenery under a given root, and holds the art, bounds and framing that go
 * with it. AddTo puts in the room first, then the boxes with the magpie on them, and last the
 * touchable things and the tray.
 */
namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The jeweller's boutique in the evening: its counter with jars of beads, and tools.</summary>
static class Workshop
{
    public static readonly StageArt Art = new("minigames/fashion/accessories");
    public static readonly Box Edges = StageArt.Room;
    public static readonly ActionCameraPreset Whole = ActionCameraPreset.Around(new(0, -0.1f), new(15, 10.8f));

    public static void AddTo(Node root)
    {
        var magpie = LivingRoom.AddTo(root, Art, "boutique", order: -120).Find("boutique-nods")!;
        var boxes = Art.Put(root, "boutique-boxes", StageArt.At(448, 800), order: -101).Node;
        magpie.SetParent(boxes);
        boxes.Add(new Spectator { Leaves = true, Half = 1.1f });
        (string, float, float, float)[] things =
        [
            ("lamp", -7.3f, -2.6f, 1), ("jar-3", -9.2f, -2.6f, 0.86f), ("jar-0", -6.2f, -3.1f, 0.95f),
            ("jar-2", 5.5f, -2.8f, 0.9f), ("jar-3", 7.1f, -2.7f, 0.92f), ("jar-0", 8.8f, -2.8f, 0.9f), ("jar-1", 6.3f, -3.6f, 1),
        ];
        foreach (var (thing, x, y, scale) in things)
        {
            // A lower thing gets a higher order and so covers those behind it: y = -2.6 gives -80
            // + 5 = -75, and y = -3.6 gives -80 + 7 = -73.
            var node = Art.Put(root, thing, new(x, y), order: -80 - (int)(y * 2)).Node;
            node.Scale = new(scale);
            LivingRoom.AnswerTouches(node);
        }
        Art.Put(root, "tray", new(-7.5f, -4.2f), order: -60).Node.Scale = new(0.8f);
    }
}
