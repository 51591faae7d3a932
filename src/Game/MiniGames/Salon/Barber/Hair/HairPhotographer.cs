namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Takes pictures of hairstyles on a mannequin, each when it is needed for the first time.</summary>
sealed class HairPhotographer : Component
{
    const int Layer = 30, PictureSize = 420;
    const float Size = 0.5f;

    /// <summary>In pixels of the doll's art: the middle of the picture above the floor, and what it shows.</summary>
    const float Middle = 640, Height = 500, Neck = 500;

    /// <summary>Nobody looks here.</summary>
    static readonly Vector2 studio = new(5000, 4000);

    readonly Dictionary<string, Picture> pictures = [];
    Skeleton mannequin = null!;
    Camera camera = null!;

    protected override void OnCreate()
    {
        var room = World.Scene!.Root.Add("Studio", studio);
        (room.Layer, room.Scale) = (Layer, new(Size));
        BarberScene.Art.Put(room, "stand", new(0, Neck / 100), order: -1);
        mannequin = room.Add("Mannequin").Add(new Skeleton("doll", "front") { Speed = 0, Mood = "sleep" });
        foreach (var part in (string[])["body", "outfit", "shoes"]) mannequin.Wear(part, "");
        mannequin.TintSlot("head", Color.Hex("#FFE9CF"));
        camera = room.Add("Camera", new(0, Middle / 100)).Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false });
        camera.Size = Height * Size / 200;
        room.Active = false;
    }

    public Picture Take(string hair)
    {
        if (pictures.TryGetValue(hair, out var known)) return known;
        var room = camera.Node.Parent!;
        room.Active = true;
        mannequin.Wear("hair", hair);
        var picture = camera.Capture(PictureSize, PictureSize, Color.Clear);
        room.Active = false;
        return pictures[hair] = picture;
    }

    protected override void OnDestroy()
    {
        foreach (var picture in pictures.Values) picture.Dispose();
    }
}
