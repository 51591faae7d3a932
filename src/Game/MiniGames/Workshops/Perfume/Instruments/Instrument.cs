namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>
/// Something that stands on the bench: it pops up, is carried by the child or glides by itself, and goes when it is done with. Its node is
/// its foot; the shadow stays on the bench and fades while it is in the air.
/// </summary>
abstract class Instrument : Component
{
    public const float MoveTime = 0.8f;

    const float ShadowTime = 0.2f;

    protected static readonly StageArt Art = PerfumesCreationScene.Art;

    AppearAnimator appearing = null!;
    SortingGroup group = null!;
    Sprite? shadow;
    Tween? fading;

    public DragToZone DragToZone { get; private set; } = null!;

    /// <summary>The way from the foot to where the helping hand takes it.</summary>
    public Vector2 Grip { get; private set; }

    /// <param name="size">What the child can take hold of, above the foot.</param>
    protected static T Put<T>(Node bench, string name, Vector2 size, Vector2 at = default) where T : Instrument, new()
    {
        var node = bench.Add(name, at);
        var instrument = new T { Grip = new(0, size.Y / 2), group = node.Add(new SortingGroup { SortingOrder = PerfumeDepth.Things }) };
        node.Add(new BoxCollider(size.X, size.Y) { Offset = new(0, size.Y / 2) });
        instrument.DragToZone = DragToZone.AddTo(node);
        instrument.DragToZone.DragNDrop.KeepsGrip = true;
        instrument.DragToZone.DragNDrop.OnStartDrag += () => instrument.ShowShadow(false);
        instrument.DragToZone.DragNDrop.OnEndDrag += () => instrument.ShowShadow(true);
        var shadow = name.ToLowerInvariant() + "-shadow";
        if (Picture.Exists(Art[shadow])) instrument.shadow = Art.Put(node, shadow);
        instrument.appearing = node.Add<AppearAnimator>();
        node.Add(instrument);
        instrument.Build();
        return instrument;
    }

    protected abstract void Build();

    public void SetSortingOrder(int order) => group.SortingOrder = order;

    public Task Show(Vector2 at)
    {
        AudioLauncher.PlaySound(PerfumeSounds.InstrumentAppear);
        (Node.WorldPosition, Node.Active) = (at, true);
        return appearing.AppearEffect().AsTask();
    }

    public async Task Hide()
    {
        if (await appearing.DisappearEffect()) Node.Active = false;
    }

    /// <param name="lands">False: it stays in the air there.</param>
    public async Task MoveTo(Vector2 place, bool lands = true)
    {
        AudioLauncher.PlaySound(PerfumeSounds.InstrumentMove);
        if (!lands) ShowShadow(false);
        await Node.MoveTo(place, MoveTime).With(Ease.InOutSine);
        if (lands) ShowShadow(true);
    }

    public void ShowShadow(bool show)
    {
        fading?.Kill();
        fading = shadow?.FadeTo(show ? 1 : 0, ShadowTime).With(Ease.InSine);
    }
}
