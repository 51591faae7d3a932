namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>What is made, in one of several forms, with the mixture in it. Its node is its foot.</summary>
/// <param name="name">The beginning of the names of its pictures.</param>
/// <param name="parts">The pictures that change with the form, with their sorting orders.</param>
abstract class CosmeticStuff(string name, params (string Part, int Order)[] parts) : Component
{
    /// <summary>The number of forms that there are of everything.</summary>
    public const int Forms = 6;

    /// <summary>Everything of it lies on this layer of nodes, so that it can be photographed alone.</summary>
    const int PhotoLayer = 5;
    const float ShowTime = 0.6f;

    /// <summary>The photo's width as a share of its height.</summary>
    const float PhotoShape = 1.3f;

    protected static readonly StageArt art = CosmeticsCreationScene.Art;

    readonly Dictionary<string, Sprite> looks = [];
    Particles change = null!;

    /// <summary>The stream lies between what is in it and its front.</summary>
    public int StreamOrder => CosmeticsDepth.Cosmetic + 7;

    /// <summary>Where the stream ends, in the world.</summary>
    public Vector2 PourTo => Node.PointToWorld(Opening);

    /// <summary>Where the bowl's lip is while it pours.</summary>
    public Vector2 PourFrom => PourTo + new Vector2(0, StreamLength);

    /// <summary>The place into which the mixture runs, from the foot.</summary>
    protected abstract Vector2 Opening { get; }
    protected virtual float StreamLength => 1.6f;

    /// <summary>The number of its form.</summary>
    public int Form { get; private set; }

    /// <summary>The colour of the mixture in it; null while it is empty.</summary>
    public Color? Holds { get; private set; }

    /// <summary>Adds what comes into it. It can't be seen yet.</summary>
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

    /// <summary>Fills it with the mixture.</summary>
    /// <param name="glitter">The picture of the glitter in the mixture; null if there is none.</param>
    public virtual void Fill(Color color, string? glitter, float duration) => Holds = color;

    /// <summary>Makes a picture of it alone, a little wider than high. It stands on the lower edge, and is as large as fits.</summary>
    /// <param name="camera">One that is switched off.</param>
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
