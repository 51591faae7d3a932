namespace Game.Characters.Creation;

/// <summary>Takes pictures of single things as a doll wears them, for the buttons that put them on.</summary>
public sealed class DollPhotographer : Component
{
    const int Layer = 31;
    const float Size = 0.5f;

    /// <summary>Nobody looks here.</summary>
    static readonly Vector2 studio = new(5000, 5000);

    readonly List<Picture> pictures = [];
    Skeleton model = null!;
    Camera camera = null!;

    protected override void OnCreate()
    {
        var room = World.Scene!.Root.Add("Studio", studio);
        (room.Layer, room.Scale) = (Layer, new(Size));
        model = room.Add("Model").Add(new Skeleton("doll", "front") { Speed = 0 });
        camera = room.Add("Camera").Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false });
    }

    /// <param name="pixels">The picture's width and height.</param>
    public Picture Take(ItemType type, string skin, int pixels)
    {
        var (part, name) = SkinNames.Read(skin);
        var (middle, height) = Frame(type);
        foreach (var other in model.Data.DefaultSkin) model.Wear(other.Key, Shows(type, other.Key) ? other.Value : "");
        model.Wear(part, name);
        if (part == "head") model.Wear("body", name);
        (camera.Node.Position, camera.Size) = (new(0, middle / 100), height * Size / 200);
        model.Node.Active = true;
        var picture = camera.Capture(pixels, pixels, Color.Clear);
        model.Node.Active = false;
        pictures.Add(picture);
        return picture;
    }

    /// <summary>What of the doll is in the picture: the height of its middle above the floor, and its size, in pixels of the art.</summary>
    static (float Middle, float Height) Frame(ItemType type) => type switch
    {
        ItemType.Hair => (652, 470),
        ItemType.Eyes => (640, 210),
        ItemType.Skin => (660, 340),
        ItemType.Dress => (300, 430),
        _ => (52, 170),
    };

    static bool Shows(ItemType type, string part) => type switch
    {
        ItemType.Dress or ItemType.Shoes => part is "body",
        _ => true,
    };

    protected override void OnDestroy()
    {
        foreach (var picture in pictures) picture.Dispose();
        camera.Node.Parent?.Destroy();
    }
}
