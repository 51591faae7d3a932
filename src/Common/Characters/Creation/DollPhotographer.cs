namespace Common.Characters.Creation;

/// <summary>
/// Takes pictures of single things for the buttons that put them on: hair, masks and faces as a doll wears them, brows above eyes, shoes
/// on legs, clothes on a hanger, all others alone. One in each frame while its own node can be seen: first those in sight, and of them the
/// first ones, or in a row that scrolls those nearest to its middle.
/// </summary>
public sealed class DollPhotographer : Component
{
    const int Layer = 31;
    const float Size = 0.5f;
    const int PictureSize = 220, OutOfSight = 1000;

    /// <summary>The radius of a picture's corners, in proportion to its size.</summary>
    const float Radius = 0.22f;

    /// <summary>The shoulders' height above the floor, in pixels of the doll's art.</summary>
    const float ShoulderHeight = 488;

    /// <summary>The studio stands far outside of what the scene's camera sees.</summary>
    static readonly Vector2 studio = new(5000, 5000);

    /// <summary>The distance between the model and its neighbour: a picture taken between them shows an earring of each.</summary>
    const float BesideEar = 302;

    /// <summary>The doll that shows masks and face paint: her hair is out of the way, and white stands out on her skin.</summary>
    static readonly Dictionary<string, string> masked = new() { ["hair"] = "hair_19", ["head"] = "middle", ["body"] = "middle" };

    readonly List<Picture> pictures = [];
    readonly List<(Node Slot, Image Image, ItemType Type, string Skin)> waiting = [];
    (Node Slot, Image Image, ItemType Type, string Skin)? posing;
    Skeleton model = null!, neighbour = null!;
    Sprite hanger = null!;
    Camera camera = null!;
    Mask frame = null!, legs = null!;

    protected override void OnCreate()
    {
        var room = World.Scene!.Root.Add("Studio", studio);
        (room.Layer, room.Scale) = (Layer, new(Size));
        frame = room.Add("Frame").Add(Mask.Rectangle(Vector2.One, Radius));
        legs = frame.Node.Add(new Mask("signs/legs"));
        model = room.Add("Model").Add(new Skeleton("doll", "front") { Speed = 0, Mask = frame });
        neighbour = room.Add("Neighbour", new(BesideEar / 100, 0)).Add(new Skeleton("doll", "front") { Speed = 0, Mask = frame });
        neighbour.Node.Active = false;
        hanger = room.Add("Hanger", new(0, ShoulderHeight / 100)).Add(new Sprite("signs/hanger", -1));
        hanger.Pivot = ArtPoints.Anchor("signs/hanger");
        camera = room.Add("Camera").Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false });
    }

    /// <summary>
    /// Whether pictures of hidden things wait until the things are shown. Otherwise they are taken when nothing else is waiting.
    /// </summary>
    public bool OnlyInSight { get; init; }

    /// <summary>Adds an image to a slot, which pops up when the picture has been taken.</summary>
    public Image AddPicture(Button slot, ItemType type, string skin)
    {
        var size = slot.Node.Frame.FullSize;
        var image = slot.Node.AddFrame("Picture", new(0, 0.02f * size.Y), size * 0.8f).Node.Add(new Image { TakesTouches = false });
        TakePicture(slot.Node, image, type, skin);
        return image;
    }

    /// <summary>Takes a picture for an image that is already there.</summary>
    public void TakePicture(Node slot, Image image, ItemType type, string skin)
    {
        image.Node.Active = false;
        waiting.Add((slot, image, type, skin));
    }

    protected override void OnUpdate()
    {
        if (posing == null && waiting.Count > 0)
        {
            var next = waiting.MinBy(one => (one.Slot.IsLive ? 0 : OutOfSight) + PlaceInRow(one.Slot));
            if (OnlyInSight && !next.Slot.IsLive) return;
            waiting.Remove(next);
            Pose(next.Type, next.Skin);
            posing = next;
        }
        if (posing is not { Image: var image } || !camera.IsReadyFor(PictureSize, PictureSize)) return;
        posing = null;
        image.Picture = Take();
        image.Node.Active = true;
        image.Node.ScaleTo(1, 0.25f).From(Vector2.Zero).With(Ease.OutBack);
    }

    /// <summary>How many slots away it is: from the middle of a row that scrolls, otherwise from the first one.</summary>
    static float PlaceInRow(Node slot) => slot.GetInParents<ScrollView>() is { Horizontal: true } row
        ? MathF.Abs(row.Node.FromWorld(slot.WorldPosition).X) / slot.Frame.FullSize.X : slot.SiblingIndex;

    void Pose(ItemType type, string skin)
    {
        var (part, name) = SkinNames.Read(skin);
        var (middle, height) = Frame(type, name);
        Dress(model, type, part, name);
        if (type == ItemType.Earring) Dress(neighbour, type, part, name);
        camera.Node.Position = frame.Node.Position = new Vector2(type == ItemType.Earring ? BesideEar / 2 : 0, middle) / 100;
        var share = type == ItemType.Masks ? 0.87f : 1; // a face fills the frame, but not the card
        (camera.Size, frame.Node.Scale) = (height * Size / 200, new(height * share / 100));
        (model.Node.Active, neighbour.Node.Active) = (true, type == ItemType.Earring);
        model.Mask = type == ItemType.Shoes ? legs : frame;
        hanger.Enabled = type == ItemType.Dress;
    }

    Picture Take()
    {
        var picture = camera.Capture(PictureSize, PictureSize, Color.Clear);
        model.Node.Active = neighbour.Node.Active = false;
        pictures.Add(picture);
        return picture;
    }

    static void Dress(Skeleton doll, ItemType type, string part, string name)
    {
        foreach (var other in doll.Data.DefaultSkin)
            doll.Wear(other.Key, ShowsFace(type) || other.Key == Beside(type) ? other.Value : "");
        if (type == ItemType.Masks) doll.Wear(masked);
        if (ShowsFace(type) || type == ItemType.Brows) doll.ClearSlot("eyes");
        else doll.SetSlot("eyes", null);
        doll.Wear(part, name);
        if (part == "head") doll.Wear("body", name);
    }

    /// <summary>
    /// The part of the doll that the picture shows: the height of its middle above the floor, and its size, in pixels of the art.
    /// </summary>
    static (float Middle, float Height) Frame(ItemType type, string name) => type switch
    {
        ItemType.Hair => (652, 470),
        ItemType.Eyes => (640, 210),
        ItemType.Skin => (660, 340),
        ItemType.Brows => (652, 206),
        ItemType.Lips => (548, 76),
        ItemType.Dress when name.StartsWith("swimsuit", StringComparison.Ordinal) => (414, 384),
        ItemType.Dress when Picture.Exists($"doll/parts/front/outfit/{name}.leg_lower_near") => (320, 580),
        ItemType.Dress => (352, 490),
        ItemType.Hat => (740, 430),
        ItemType.Glasses => (640, 300),
        ItemType.Masks => (608, 280),
        ItemType.Beads => (486, 130),
        ItemType.Earring => (566, 100),
        _ => (45, 170),
    };

    static bool ShowsFace(ItemType type) => type is ItemType.Hair or ItemType.Eyes or ItemType.Skin or ItemType.Masks;

    /// <summary>The part of the doll that is shown with the thing.</summary>
    static string? Beside(ItemType type) => type switch { ItemType.Brows => "iris", ItemType.Shoes => "body", _ => null };

    protected override void OnDestroy()
    {
        foreach (var picture in pictures) picture.Dispose();
        camera.Node.Parent?.Destroy();
    }
}
