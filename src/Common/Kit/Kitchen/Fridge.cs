namespace Common.Kit.Kitchen;

/// <summary>
/// A freezer on the table, with a door that swings open, a window in it and a clock above. Its node is at its foot. What is put in stands
/// on its <see cref="Shelf"/> and is drawn with an order between <see cref="Inside"/> and <see cref="Closed"/>.
/// </summary>
public sealed class Fridge : Component
{
    public const int Inside = -9, Closed = 10;

    const float SwingSeconds = 0.16f, ClockSeconds = 0.35f, PulseSeconds = 0.5f, ClockGrowth = 1.2f, SoundFade = 0.25f, LowThing = 1.65f,
    UpperShelf = 2.02f;

    static readonly StageArt art = KitchenEffects.Art;
    static readonly SoundData working = new("SFX_freezer_loop", AllowMultiple: false, IsLooped: true);

    Sprite openDoor = null!, closedDoor = null!, frost = null!;
    Particles snow = null!;
    SectorTimer clock = null!;

    /// <summary>The seconds that <see cref="Work"/> takes.</summary>
    public float WorkSeconds { get; init; } = 3;

    public bool IsOpen { get; private set; }

    /// <summary>The place on the shelf for the foot of a thing, in the world.</summary>
    public Vector2 Shelf => Node.PointToWorld(art.Point("fridge", "shelf"));

    /// <summary>
    /// Returns the place on the shelf for a thing of that height, in the world. Low things stand on the upper shelf, where they can be seen
    /// through the window.
    /// </summary>
    public Vector2 ShelfFor(float height) => height < LowThing ? Shelf + new Vector2(0, UpperShelf) : Shelf;

    /// <summary>The middle of the inside, to which things are carried, in the world.</summary>
    public Vector2 Middle => Node.PointToWorld(art.Point("fridge", "inside"));

    public static Fridge AddTo(Node parent, Vector2 at) => parent.Add("Fridge", at).Add<Fridge>();

    protected override void OnCreate()
    {
        art.Put(Node, "fridge", order: Inside - 1).Node.Add(new LargeThing());
        var hinge = art.Point("fridge", "hinge");
        openDoor = art.Put(Node, "fridge-door-open", hinge, Inside);
        closedDoor = art.Put(Node, "fridge-door", hinge, Closed);
        var window = art.Point("fridge-door", "window");
        frost = art.Put(closedDoor.Node, "frost", window, Closed);
        frost.Tint = Color.Clear;
        snow = Node.Add("Snow", hinge + window).Add(new Particles(KitchenEffects.Snow, Closed - 1) { StartsByItself = false });
        snow.Mask = snow.Node.Add("Window").Add(Mask.Circle(art.Number("fridge-door", "radius") / 100));
        clock = SectorTimer.AddTo(Node, art.Point("fridge", "clock"), Closed + 1);
        clock.Node.Scale = Vector2.Zero;
        Node.Add(new BoxCollider(4.6f, 5.4f) { Offset = new(0, 2.9f) });
        openDoor.Node.Scale = new(0, 1);
    }

    /// <summary>Swings the door open, towards the child, so that its inner side shows.</summary>
    public Task Open() => Swing(true, "SFX_freezer_open", closedDoor, openDoor);

    public Task Close() => Swing(false, "SFX_freezer_close", openDoor, closedDoor);

    async Task Swing(bool open, string sound, Sprite from, Sprite to)
    {
        if (IsOpen == open) return;
        IsOpen = open;
        AudioController.PlaySound(sound);
        from.Node.KillTweens();
        to.Node.KillTweens();
        if (!await from.Node.ScaleTo(new Vector2(0, 1), SwingSeconds).With(Ease.InSine)) return;
        await to.Node.ScaleTo(new Vector2(1, 1), SwingSeconds).With(Ease.OutBack);
    }

    /// <summary>
    /// Freezes what is inside: the freezer hums and trembles, snow falls, ice flowers grow on the window, and the clock runs.
    /// </summary>
    public async Task Work()
    {
        await clock.Node.ScaleTo(1, ClockSeconds).With(Ease.OutBack);
        clock.HideAllVisualTimeSectors();
        clock.SetTimer(WorkSeconds);
        var pulse = clock.Node.ScaleTo(ClockGrowth, PulseSeconds).BackAndForth();
        var hum = AudioLauncher.PlaySound(working);
        snow.Play();
        frost.FadeTo(1, WorkSeconds).With(Ease.InOutSine);
        await Node.SwayAlong(WorkSeconds, share =>
            new(new Vector2(0.014f * MathF.Sin(share * WorkSeconds * 70), 0), 0.25f * MathF.Sin(share * WorkSeconds * 9), default));
        hum?.Stop(SoundFade);
        snow.Stop();
        pulse.Kill();
        await clock.Node.ScaleTo(0, ClockSeconds).With(Ease.InBack);
    }
}
