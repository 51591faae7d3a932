namespace Game.MainMenu;

/// <summary>
/// Takes pictures of real dolls for the small guests of the building, one in each frame: a picture costs a fortieth of a doll that moves.
/// </summary>
sealed class VisitorPhotos : Component
{
    const int Layer = 30;

    /// <summary>
    /// The part of the studio that is photographed, in pixels of the doll's art; `Below` is how much of it lies below the feet.
    /// </summary>
    const float Width = 640, Height = 960, Below = 60;

    /// <summary>
    /// The highest resolution of a photograph, in its pixels for one of the doll's art: without a limit, the largest screens would need a
    /// hundred megabytes.
    /// </summary>
    const float Finest = 0.42f;

    /// <summary>A photograph has more pixels than the screen needs: the dolls sway, and would be blurred.</summary>
    const float Reserve = 1.65f;

    /// <summary>The studio stands far outside of what the menu's camera sees.</summary>
    static readonly Vector2 studio = new(-5000, 5000);

    readonly List<MenuVisitor> guests = [];
    readonly Queue<MenuVisitor> waiting = [];
    readonly Dictionary<MenuVisitor, Picture[]> pictures = [];

    float sharpness;

    DollsSkinController model = null!;
    Camera camera = null!;

    /// <summary>How near the camera comes, compared with the menu, which shows the whole street.</summary>
    public float Closeness { get; init; } = 1;

    protected override void OnCreate()
    {
        var room = Node.Scene!.Root.Add("Studio", studio);
        model = room.AddDoll(SkinVariant.Default, front: true, size: 1);
        model.Node.Layer = room.Layer = Layer;
        model.Node.Active = false;
        camera = room.Add("Camera", new(0, (Height / 2 - Below) / 100))
            .Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false, Size = Height / 200 });
    }

    protected override void OnEnable()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Screen.Resized -= Fit;

    /// <summary>Takes new photographs when the screen has grown and needs sharper ones.</summary>
    void Fit()
    {
        var needed = Math.Min(Finest, MenuVisitor.Largest * Closeness * Reserve * Screen.Height / (MenuArt.Height * 100));
        if (needed <= sharpness) return;
        sharpness = needed;
        waiting.Clear();
        foreach (var guest in guests) waiting.Enqueue(guest);
    }

    public void Take(MenuVisitor guest) => guests.Add(guest);

    protected override void OnUpdate()
    {
        if (!waiting.TryDequeue(out var guest)) return;
        model.Node.Active = true;
        model.Wear(ReadyDolls.Look(guest.Guest.Look));
        model.Front(true);
        if (guest.Guest.Swims)
        {
            model.Equip(SwimsuitOf(guest), ItemType.Dress);
            model.Equip(SkinVariant.Nothing, ItemType.Shoes);
        }
        var before = pictures.GetValueOrDefault(guest, []);
        guest.Show(pictures[guest] = [.. guest.Guest.Moments.Select(Photograph)], 1 / sharpness);
        foreach (var picture in before) picture.Dispose();
        model.Node.Active = false;

        Picture Photograph(float second)
        {
            model.Doll.Play(guest.Guest.Pose, mix: 0).Time = second;
            var picture = camera.Capture((int)(Width * sharpness), (int)(Height * sharpness), Color.Clear);
            picture.Pivot = new Vector2(Width / 2, Height - Below) * sharpness;
            return picture;
        }
    }

    string SwimsuitOf(MenuVisitor guest)
    {
        MenuVisitor[] swimmers = [.. guests.Where(other => other.Guest.Swims)];
        return Swimwear.ForAll(swimmers.Select(swimmer => ReadyDolls.Look(swimmer.Guest.Look)[LookEntry.Dress]))
            .ElementAt(Array.IndexOf(swimmers, guest));
    }

    protected override void OnDestroy()
    {
        foreach (var picture in pictures.Values.SelectMany(all => all)) picture.Dispose();
    }
}
