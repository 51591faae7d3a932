using static Game.MiniGames.Salon.Nails.Hand.HandAndNailController;

namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// The nail under the magnifier, as large as a hand. From back to front it shows the bare nail, the paint, the things on it, and the gloss.
/// Glitter and stones catch the light now and then.
/// </summary>
sealed class BigNail : Component
{
    const float Shown = 0.11f, Hidden = 17, SlideSeconds = 1;

    /// <summary>Seconds between two glints.</summary>
    const float Pause = 0.22f;

    static readonly ParticleEffect glint = new("effects/sparkle")
    {
        Burst = 1, Seconds = 0.1f, Life = 0.5f, Size = (0.5f, 1.1f), Rotation = (0, 45), SizeOverLife = [0, 1, 0],
        AlphaOverLife = [1, 1, 0.6f],
    };

    readonly List<Vector2> glitter = [];
    float wait;

    public PaintingTexture Paint { get; private set; } = null!;

    /// <summary>The parent of the things on the nail, which are cut off at the nail's shape.</summary>
    public Node Items { get; private set; } = null!;
    public Mask Shape { get; private set; } = null!;

    public bool IsColored { get; set; }
    public bool IsClear { get; set; } = true;
    public bool HasChanged { get; set; }

    /// <param name="before">The nail's present look.</param>
    public static BigNail AddTo(Node root, Picture? before)
    {
        var node = root.Add("Loupe", new(0, Hidden));
        var nail = node.Add<BigNail>();
        Art.Put(node, $"lens-{Tone}", order: 50);
        Art.Put(node, "nail", order: 51);
        var paint = node.Add("ColorSprite");
        paint.Add(new Sprite { SortingOrder = 52 });
        paint.Add(new CircleCollider(5) { IsTrigger = true }); // lets a stroke also begin beside the nail, under the magnifier
        APaintProcessController.MakeWorkSpace(paint);
        nail.Paint = paint.Add(new PaintingTexture { Density = 1.25f });
        nail.Paint.SetTextureTransparent(Picture.Load(Art["nail-shape"]));
        if (before != null) nail.Paint.Surface.Cover(before);
        (nail.IsColored, nail.IsClear) = (before != null, before == null);
        nail.Shape = node.Add("Shape").Add(new Mask(Art["nail-shape"]));
        nail.Items = node.Add("Items");
        Art.Put(node, "nail-border", order: 90);
        Art.Put(node, "nail-gloss", order: 91);
        Art.Put(node, "loupe", order: 95);
        return nail;
    }

    public Task ShowLope() => Slide(Shown, Ease.OutBack);

    public async Task HideLope()
    {
        await Slide(Hidden, Ease.InSine);
        Node.Destroy();
    }

    async Task Slide(float y, Ease ease) => await Node.MoveYTo(y, SlideSeconds).With(ease);

    /// <summary>Adds a place that shines now and then.</summary>
    public void AddGlitter(Vector2 world) => glitter.Add(Node.FromWorld(world));

    protected override void OnUpdate()
    {
        if (glitter.Count == 0 || (wait -= Time.Delta) > 0) return;
        wait = Pause * Chance.Range(0.5f, 1.5f);
        var place = Node.PointToWorld(Chance.Pick(glitter));
        if (Paint.GetColor(place).A > 0) Particles.Show(glint, place, order: 92);
    }
}
