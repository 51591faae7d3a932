using Game.Kit.Cameras;

namespace Game.MiniGames.Fashion.Accessories;

/// <summary>The jeweller's room: the lilac cabinet of the floor, its bench with jars of beads, and tools.</summary>
static class Workshop
{
    public static readonly StageArt Art = new("minigames/fashion/accessories");
    public static readonly Box Edges = Box.Around(default, new(26, 12.4f));
    public static readonly ActionCameraPreset Whole = ActionCameraPreset.Around(new(0, -0.1f), new(15, 10.8f));

    /// <summary>The far edge of the bench.</summary>
    const float Bench = -2;

    public static void AddTo(Node root)
    {
        Art.Put(root, "back", order: -100);
        Art.Put(root, "bench", new(0, Bench), order: -90);
        (string, float, float, float)[] things =
        [
            ("lamp", -7.1f, -2.5f, 1), ("jar-3", -8.9f, -2.5f, 0.86f), ("jar-1", -5.3f, -2.9f, 0.9f), ("jar-0", -6.4f, -3.5f, 1),
            ("jar-2", 5.4f, -2.8f, 0.9f), ("jar-3", 7.1f, -2.7f, 0.92f), ("jar-0", 8.8f, -2.8f, 0.9f), ("jar-1", 6.3f, -3.6f, 1),
        ];
        foreach (var (thing, x, y, scale) in things) Art.Put(root, thing, new(x, y), order: -80 - (int)(y * 2)).Node.Scale = new(scale);
        Art.Put(root, "tray", new(-5.9f, -4.5f), order: -60);
    }
}
