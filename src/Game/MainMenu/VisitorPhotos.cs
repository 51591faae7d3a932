namespace Game.MainMenu;

/// <summary>
/// Takes pictures of real dolls for the small guests of the building, one in each frame: a picture costs a fortieth of a doll that moves.
/// </summary>
sealed class VisitorPhotos : Component
{
    const int Layer = 30;

    /// <summary>What is seen of the studio, in pixels of the doll's art, and of that how much lies below the feet.</summary>
    const float Width = 640, Height = 960, Below = 60;

    /// <summary>Sharp enough for the story, which comes close.</summary>
    const float Sharpness = 0.42f;

    /// <summary>Nobody looks here.</summary>
    static readonly Vector2 studio = new(-5000, 5000);

    readonly Queue<MenuVisitor> waiting = [];
    readonly List<Picture> pictures = [];
    DollsSkinController model = null!;
    Camera camera = null!;

    protected override void OnCreate()
    {
        var room = Node.Scene!.Root.Add("Studio", studio);
        model = room.AddDoll(SkinVariant.Default, front: true, size: 1);
        model.Node.Layer = room.Layer = Layer;
        model.Node.Active = false;
        camera = room.Add("Camera", new(0, (Height / 2 - Below) / 100))
            .Add(new Camera { Layers = 1 << Layer, Background = null, Enabled = false, Size = Height / 200 });
    }

    public void Take(MenuVisitor guest) => waiting.Enqueue(guest);

    protected override void OnUpdate()
    {
        if (!waiting.TryDequeue(out var guest)) return;
        model.Node.Active = true;
        model.Wear(ReadyDolls.Look(guest.Guest.Look));
        model.Front(true);
        if (guest.Guest.Swims)
        {
            model.Doll.Wear("outfit", $"swimsuit_{guest.Guest.Look % 6}");
            model.Doll.Wear("shoes", "");
        }
        guest.Appear([.. guest.Guest.Moments.Select(Photograph)]);
        model.Node.Active = false;

        Picture Photograph(float second)
        {
            model.Doll.Play(guest.Guest.Pose, mix: 0).Time = second;
            var picture = camera.Capture((int)(Width * Sharpness), (int)(Height * Sharpness), Color.Clear);
            picture.Pivot = new Vector2(Width / 2, Height - Below) * Sharpness;
            pictures.Add(picture);
            return picture;
        }
    }

    /// <summary>From the pictures' pixels to those of the doll's art.</summary>
    public const float Scale = 1 / Sharpness;

    protected override void OnDestroy()
    {
        foreach (var picture in pictures) picture.Dispose();
    }
}
