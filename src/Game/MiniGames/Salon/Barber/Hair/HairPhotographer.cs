namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>
/// Takes pictures of all hairstyles on a mannequin, one after the other, so that the cards open without a hitch. If a picture is needed
/// earlier, it is taken at once.
/// </summary>
sealed class HairPhotographer(HairsVariantsController hairs) : Component
{
    const int Layer = 30, PictureSize = 440;
    const float Size = 0.5f, Interval = 0.1f;

    /// <summary>
    /// The height of the picture's middle above the floor, the height that it shows, and that of the neck above the hips, in pixels of the
    /// doll's art.
    /// </summary>
    const float Middle = 661, Height = 506, Neck = 216;

    /// <summary>The studio stands far outside of what the scene's camera sees.</summary>
    static readonly Vector2 studio = new(5000, 4000);

    readonly Dictionary<string, Picture> pictures = [];
    Skeleton mannequin = null!;
    Camera camera = null!;
    float rested;

    protected override void OnCreate()
    {
        var room = World.Scene!.Root.Add("Studio", studio);
        (room.Layer, room.Scale) = (Layer, new(Size));
        mannequin = room.Add("Mannequin").Add(new Skeleton("doll", "front") { Speed = 0, Mood = "sleep" });
        foreach (var part in (string[])["body", "outfit", "shoes"]) mannequin.Wear(part, "");
        mannequin.SetSlot("torso", Picture.Load(BarberScene.Art["stand"]), offset: new(0, -Neck)); // before the hair that hangs down
        mannequin.TintSlot("head", Color.Hex("#FFE9CF"));
        camera = room.Add("Camera", new(0, Middle / 100)).Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false });
        camera.Size = Height * Size / 200;
        room.Active = false;
    }

    protected override void OnUpdate()
    {
        if (!hairs.Loaded || pictures.Count == hairs.All.Count || (rested += Time.RealDelta) < Interval) return;
        var next = InRing().First(hair => !pictures.ContainsKey(hair.Name)).Name;
        Pose(next);
        if (!camera.IsReadyFor(PictureSize, PictureSize)) return;
        rested = 0;
        Take(next);
    }

    /// <summary>Returns the hairstyles from both ends of the catalogue inwards, because those at the ends are seen first.</summary>
    IEnumerable<HairsData> InRing() => hairs.All.Select((_, i) => hairs.All[i % 2 == 0 ? i / 2 : hairs.All.Count - 1 - i / 2]);

    public Picture Take(string hair)
    {
        if (pictures.TryGetValue(hair, out var known)) return known;
        Pose(hair);
        var picture = camera.Capture(PictureSize, PictureSize, Color.Clear);
        camera.Node.Parent!.Active = false;
        return pictures[hair] = picture;
    }

    void Pose(string hair)
    {
        camera.Node.Parent!.Active = true;
        mannequin.Wear("hair", hair);
    }

    protected override void OnDestroy()
    {
        foreach (var picture in pictures.Values) picture.Dispose();
        camera.Node.Parent?.Destroy();
    }
}
