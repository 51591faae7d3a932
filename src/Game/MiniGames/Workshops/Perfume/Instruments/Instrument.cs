namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>
/// A thing on the bench. It pops up, is carried by the child or glides by itself, and leaves when it isn't needed any more. Its node is at
/// its foot; the shadow stays on the bench and fades while the thing is in the air.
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

    /// <param name="size">The size of the area above the foot where the child can take the thing.</param>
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

    /// <param name="lands">Whether the thing lands on the bench; otherwise it stays in the air.</param>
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
