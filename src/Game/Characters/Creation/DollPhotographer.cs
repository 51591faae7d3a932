namespace Game.Characters.Creation;

/// <summary>
/// Takes pictures of single things for the buttons that put them on: faces as a doll wears them, clothes on a hanger, shoes alone. One in
/// each frame while its own node can be seen, the first of each row before the others.
/// </summary>
public sealed class DollPhotographer : Component
{
    const int Layer = 31;
    const float Size = 0.5f;
    const int PictureSize = 220;

    /// <summary>Of a picture's corners, in proportion to its size.</summary>
    const float Radius = 0.22f;

    const string ShowsEars = "hair_2";

    /// <summary>In pixels of the doll's art.</summary>
    const float ShoulderHeight = 488;

    /// <summary>Nobody looks here.</summary>
    static readonly Vector2 studio = new(5000, 5000);

    readonly List<Picture> pictures = [];
    readonly PriorityQueue<(Image Image, ItemType Type, string Skin), int> waiting = new();
    Skeleton model = null!;
    Sprite hanger = null!;
    Camera camera = null!;
    Mask frame = null!;

    protected override void OnCreate()
    {
        var room = World.Scene!.Root.Add("Studio", studio);
        (room.Layer, room.Scale) = (Layer, new(Size));
        frame = room.Add("Frame").Add(Mask.Rectangle(Vector2.One, Radius));
        model = room.Add("Model").Add(new Skeleton("doll", "front") { Speed = 0, Mask = frame });
        hanger = room.Add("Hanger", new(0, ShoulderHeight / 100)).Add(new Sprite("signs/hanger", -1) { Pivot = ArtPoints.Anchor("signs/hanger") });
        camera = room.Add("Camera").Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false });
    }

    /// <summary>Adds an image to a slot, which pops up when the picture has been taken.</summary>
    public void AddPicture(Button slot, ItemType type, string skin)
    {
        var image = slot.Node.AddFrame("Picture", new(0, 0.02f * slot.Node.Frame.FullSize.Y), slot.Node.Frame.FullSize * 0.8f).Node.Add(new Image { TakesTouches = false });
        image.Node.Active = false;
        waiting.Enqueue((image, type, skin), slot.Node.SiblingIndex);
    }

    protected override void OnUpdate()
    {
        if (!waiting.TryDequeue(out var next, out _)) return;
        next.Image.Picture = Take(next.Type, next.Skin);
        next.Image.Node.Active = true;
        next.Image.Node.ScaleTo(1, 0.25f).From(Vector2.Zero).With(Ease.OutBack);
    }

    Picture Take(ItemType type, string skin)
    {
        var (part, name) = SkinNames.Read(skin);
        var (middle, height) = Frame(type, name);
        foreach (var other in model.Data.DefaultSkin) model.Wear(other.Key, Shows(type) ? other.Value : "");
        if (type == ItemType.Earring) model.Wear("hair", ShowsEars);
        model.Wear(part, name);
        if (part == "head") model.Wear("body", name);
        camera.Node.Position = frame.Node.Position = new(0, middle / 100);
        (camera.Size, frame.Node.Scale) = (height * Size / 200, new(height / 100));
        model.Node.Active = true;
        hanger.Enabled = type == ItemType.Dress;
        var picture = camera.Capture(PictureSize, PictureSize, Color.Clear);
        model.Node.Active = false;
        pictures.Add(picture);
        return picture;
    }

    /// <summary>What of the doll is in the picture: the height of its middle above the floor, and its size, in pixels of the art.</summary>
    static (float Middle, float Height) Frame(ItemType type, string name) => type switch
    {
        ItemType.Hair => (652, 470),
        ItemType.Eyes => (640, 210),
        ItemType.Skin => (660, 340),
        ItemType.Dress when name.StartsWith("swimsuit", StringComparison.Ordinal) => (414, 384),
        ItemType.Dress => (352, 490),
        ItemType.Hat => (700, 440),
        ItemType.Glasses => (640, 330),
        ItemType.Beads => (490, 200),
        ItemType.Earring => (610, 360),
        _ => (44, 150),
    };

    static bool Shows(ItemType type) => type is not (ItemType.Dress or ItemType.Shoes);

    protected override void OnDestroy()
    {
        foreach (var picture in pictures) picture.Dispose();
        camera.Node.Parent?.Destroy();
    }
}
