namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>The thing that is made, in one of several forms, with the mixture in it. Its node is at its foot.</summary>
/// <param name="name">The beginning of the names of the thing's pictures.</param>
/// <param name="parts">The pictures that change with the form, with their sorting orders.</param>
abstract class CosmeticStuff(string name, params (string Part, int Order)[] parts) : Component
{
    /// <summary>The number of forms of every thing.</summary>
    public const int Forms = 6;

    /// <summary>The node layer on which the thing is photographed alone.</summary>
    const int PhotoLayer = 5;
    const float ShowTime = 0.6f;

    /// <summary>The photo's width as a share of its height.</summary>
    const float PhotoShape = 1.3f;

    protected static readonly StageArt art = CosmeticsCreationScene.Art;

    readonly Dictionary<string, Sprite> looks = [];
    Particles change = null!;

    /// <summary>The sorting order of the stream, between the thing's content and its front.</summary>
    public int StreamOrder => CosmeticsDepth.Cosmetic + 7;

    /// <summary>The place where the stream ends, in the world.</summary>
    public Vector2 PourTo => Node.PointToWorld(Opening);

    /// <summary>The place of the bowl's lip while it pours.</summary>
    public Vector2 PourFrom => PourTo + new Vector2(0, StreamLength);

    /// <summary>The place into which the mixture runs, from the foot.</summary>
    protected abstract Vector2 Opening { get; }
    protected virtual float StreamLength => 1.6f;

    /// <summary>The number of the chosen form.</summary>
    public int Form { get; private set; }

    /// <summary>The colour of the mixture inside; null while the thing is empty.</summary>
    public Color? Holds { get; private set; }

    /// <summary>Adds the pictures of the content, still invisible.</summary>
    protected abstract void AddContent();

    protected override void OnPlaced()
    {
        if (looks.Count > 0) return;
        art.Put(Node, name + "-shadow", order: CosmeticsDepth.Cosmetic);
        foreach (var (part, order) in parts) looks[part] = art.Put(Node, $"{name}-{part}-0", order: CosmeticsDepth.Cosmetic + order);
        AddContent();
        var stars = Effects.Stars with { Area = new(3), Burst = 22 };
        change = Node.Add("Change", new(0, 1.8f)).Add(new Particles(stars, CosmeticsDepth.Effects) { StartsByItself = false });
        Node.Scale = default;
        Node.Active = false;
    }

    public Task Show(Vector2 place)
    {
        Node.WorldPosition = place;
        Node.Active = true;
        AudioLauncher.PlaySound(CosmeticsSounds.InstrumentAppear);
        return Node.ScaleTo(1, ShowTime).With(Ease.OutBack).AsTask();
    }

    public virtual void SetForm(int form)
    {
        Form = form;
        AudioController.PlaySound("cosmetics-form");
        change.Play();
        foreach (var (part, sprite) in looks) sprite.Picture = Picture.Load(art[$"{name}-{part}-{form}"]);
        Node.DoJelly();
    }

    /// <summary>Fills the thing with the mixture.</summary>
    /// <param name="glitter">The picture of the glitter in the mixture; null if there is none.</param>
    public virtual void Fill(Color color, string? glitter, float duration) => Holds = color;

    /// <summary>
    /// Takes a picture of the thing alone, a little wider than high. The thing stands on the lower edge, and is as large as fits.
    /// </summary>
    /// <param name="camera">A camera that is switched off.</param>
    public Task<Picture> Photograph(Camera camera, int size)
    {
        var all = Node.AllBelow<Sprite>(inactiveToo: false).Where(sprite => sprite.Picture != null).ToArray();
        foreach (var sprite in all) sprite.Node.Layer = PhotoLayer;
        var low = all.Select(sprite => sprite.WorldBounds.Min).Aggregate(Vector2.Min);
        var high = all.Select(sprite => sprite.WorldBounds.Max).Aggregate(Vector2.Max);
        camera.Size = MathF.Max((high.X - low.X) / PhotoShape, high.Y - low.Y) / 2;
        camera.Node.WorldPosition = new((low.X + high.X) / 2, low.Y + camera.Size);
        camera.Layers = 1 << PhotoLayer;
        return camera.CaptureAsync((int)(size * PhotoShape), size, Color.Clear);
    }
}
