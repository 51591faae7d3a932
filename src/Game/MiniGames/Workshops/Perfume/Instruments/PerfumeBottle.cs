/*
 * Builds the chosen bottle out of layered pictures and then dresses it step by step with perfume,
 * colour, sticker and cap. AddTo hands the shape to the component, and OnCreate puts up the layers
 * that the other methods animate. SetPerfumeColor and SetSticker return at once and can be called
 * again to change the choice, while the methods that return a task end with their animation.
 * Colour, Sticker and IsClosed record how far the bottle has come.
 */
namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The bottle of the child's choice, with perfume, sticker and cap. Its node is at its foot.</summary>
sealed class PerfumeBottle(int shape) : Component
{
    const float Full = 0.8f, StickerSize = 0.66f;

    static readonly StageArt art = PerfumesCreationScene.Art;

    static readonly Color[] upLiquidColors =
        [.. new[] { "#FFB3D2", "#C2ECFF", "#FFE1A0", "#C4F7DF", "#B79BF7", "#FFF0A6", "#FFC0D0", "#FFF6FA" }.Select(Color.Hex)];

    /// <summary>
    /// Names both the back picture and the set of points (mouth, label, beside, cap) that belong to
    /// this shape.
    /// </summary>
    readonly string back = $"bottle-{shape}-back";
    Liquid perfume = null!;
    Sprite pattern = null!, sticker = null!, capShadow = null!;
    Node cap = null!, tray = null!;
    AppearAnimator appearing = null!;

    public int Shape => shape;
    /// <summary>
    /// Null until SetPerfumeColor is called; a later choice overwrites it.
    /// </summary>
    public int? Colour { get; private set; }
    public int? Sticker { get; private set; }
    public bool IsClosed { get; private set; }
    public float Level => perfume.Level;

    /// <summary>The place to which the pipette is brought.</summary>
    public DragZoneObject PipetteDragZone { get; private set; } = null!;

    /// <summary>The place from which the pipette lets its drop fall.</summary>
    public Vector2 DropEssencePosition => Node.PointToWorld(art.Point(back, "mouth") + new Vector2(0, 0.7f));

    public static PerfumeBottle AddTo(Node bench, int shape)
    {
        var node = bench.Add("PerfumeBottle", PerfumeInstrumentsPositions.BottleShowPosition);
        node.Add(new SortingGroup { SortingOrder = PerfumeDepth.Things });
        return node.Add(new PerfumeBottle(shape));
    }

    protected override void OnCreate()
    {
        tray = art.Put(Node, "tray", order: -1).Node;
        tray.Scale = Vector2.Zero;
        art.Put(Node, "bottle-shadow");
        art.Put(Node, back, order: PerfumeDepth.Back);
        perfume = Liquid.AddTo(Node, art, back, PerfumeDepth.Liquid, veil: 3, murkiness: 0.1f);
        perfume.Tint = PerfumeEffects.Essence;
        // The mask comes from the perfume, so the liquid has to exist before the pattern. The
        // sprite gets its picture only in SetPerfumeColor.
        pattern = Node.Add("Pattern", new(0, 0.12f)).Add(new Sprite { SortingOrder = PerfumeDepth.Inside, Mask = perfume.Below });
        art.Put(Node, $"bottle-{shape}-front", order: PerfumeDepth.Front);
        var label = Node.Add("Label", art.Point(back, "label"));
        label.Scale = new(StickerSize);
        sticker = label.Add(new Sprite { SortingOrder = PerfumeDepth.Ornament });
        var beside = art.Point(back, "beside");
        // Cap and shadow wait at the same point beside the bottle until AnimateCapOnBottlePlace
        // parts them.
        capShadow = art.Put(Node, "cap-shadow", beside);
        cap = art.Put(Node, $"cap-{shape}", beside, PerfumeDepth.Ornament).Node;
        PipetteDragZone = DragZoneObject.AddTo(Node, art.Point(back, "mouth") + new Vector2(0, 0.3f), 0.85f,
            PerfumeDepth.Ornament + 1, reach: 1.4f);
        appearing = Node.Add<AppearAnimator>();
    }

    public Task Appear()
    {
        AudioLauncher.PlaySound(PerfumeSounds.InstrumentAppear);
        return appearing.AppearEffect().AsTask();
    }

    public float Surface => perfume.Surface.Y;

    public Task AnimateEssenceAppear()
    {
        perfume.Splash(Node.WorldPosition.X, 0.6f);
        return perfume.RiseTo(Full, Instrument.MoveTime).AsTask();
    }

    public void SetPerfumeColor(int id)
    {
        Colour = id;
        // The table has eight colours, so the id must be from 0 to 7.
        perfume.Tint = upLiquidColors[id];
        pattern.Picture = Picture.Load(art[$"colour-{id}"]);
        pattern.Pivot = ArtPoints.Anchor(art[$"colour-{id}"]);
        // A second choice within half a second would otherwise leave two tweens working on the
        // same scale.
        pattern.Node.KillTweens();
        pattern.Node.ScaleTo(1, 0.5f).From(new Vector2(1, 0.2f)).With(Ease.OutBack);
        perfume.Splash(Node.WorldPosition.X);
    }

    /// <summary>Lets the cap vanish beside the bottle and pop up on its neck.</summary>
    public async Task AnimateCapOnBottlePlace(float time)
    {
        // Three steps of half the time run one after the other, so a time of 1 gives 1.5 seconds
        // in all.
        var half = time / 2;
        await capShadow.FadeTo(0, half).With(Ease.OutQuart);
        await cap.ScaleTo(0, half);
        // The cap jumps to the neck while its scale is 0, so the jump can't be seen.
        cap.Position = art.Point(back, "cap");
        AudioLauncher.PlaySound(PerfumeSounds.Cap);
        await cap.ScaleTo(1, half).With(Ease.OutBack);
        IsClosed = true;
    }

    /// <summary>Moves the bottle to the middle, onto a tray with flowers.</summary>
    public Task MoveToPreview(float time)
    {
        // Not awaited, but it lasts as long as the move, whose end is what the caller waits for.
        tray.ScaleTo(1, time).With(Ease.OutBack);
        return Node.MoveTo(PerfumeInstrumentsPositions.BottlePreviewPosition, time).With(Ease.InSine).AsTask();
    }

    public void SetSticker(int id)
    {
        Sticker = id;
        AudioLauncher.PlaySound(PerfumeSounds.Sticker);
        sticker.Picture = Picture.Load(art[$"sticker-{id}"]);
        sticker.Node.KillTweens();
        // Starts at 1.6 * 0.66 = 1.056 and drops to the label's usual 0.66, as if the sticker were
        // pressed on.
        sticker.Node.ScaleTo(StickerSize, 0.4f).From(new Vector2(1.6f * StickerSize)).With(Ease.OutBounce);
    }

    public void Sparkle() =>
        Node.Add("Sparkles", new(0, 2)).Add(new Particles(Effects.Sparkles with { Area = new(4, 4.4f) }, PerfumeDepth.Ornament + 2));
}
