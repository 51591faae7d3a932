/*
 * Turns pointer input on the masher into fill progress and moves the masher with the finger.
 * Pointer events and OnUpdate both lead to Hold, which reports start, taps and release to
 * FillProcess and leaves sound, particles and the press loop to Push. isPushing is the state they
 * share, and only Push changes it. The press animation runs on the child picture, so it doesn't
 * disturb the sideways movement of the node.
 */
namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>
/// The masher. It presses up and down while it is held. Progress comes while the finger moves, sideways or up and down, and with each tap.
/// </summary>
sealed class SorbetPusher(PointerEventsObserver handle, SorbetTray tray) : FillProcess(PushPercentIncome), IQuickTaps
{
    const float PushPercentIncome = 0.35f, PusherMoveTime = 0.5f, PressDepth = -1.5f, Reach = 1.35f, Standstill = 1e-4f, TapSeconds = 0.3f;

    public static readonly ParticleEffect Splats = new("effects/drop", "effects/crumb")
    {
        Rate = 22, Loops = true, Life = (0.35f, 0.6f), Source = ParticleSource.Rectangle, Area = new(3, 0.4f), Speed = (1.6f, 3.4f),
        Fan = 80, Gravity = new(0, -10), Size = (0.25f, 0.55f), Rotation = (0, 360), SizeOverLife = [1, 1, 0.5f],
    };

    static readonly StageArt art = SorbetRecipe.Art;
    static readonly Vector2 place = new(0, 2.5f);

    Node graphics = null!;
    PlayingSound? sound;
    bool isPushing;
    Vector2 last;
    /// <summary>
    /// When the current hold began; Hold uses it to tell a tap from a longer press.
    /// </summary>
    double pushedAt;

    protected override float Enough => 0.95f;

    public static SorbetPusher AddTo(SorbetTray tray)
    {
        var node = tray.Node.Parent!.Add("Pusher");
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Carried });
        node.Add(new BoxCollider(2.2f, 4.6f) { Offset = new(0, 1.9f) });
        node.Add(new BoxCollider(7.6f, 3.6f) { Offset = new(0, -2.4f) }); // the bowl below it: many children rub the fruit itself
        node.Active = false;
        return node.Add(new SorbetPusher(node.Add<PointerEventsObserver>(), tray));
    }

    protected override void OnPlaced() => graphics ??= art.Put(Node, "pusher").Node;

    /// <summary>Shows a hand that moves the masher to and fro, because holding it still does nothing.</summary>
    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartPathHint(() =>
    {
        var grip = Node.WorldPosition + art.Point("pusher", "grip") - new Vector2(0, 1);
        var middle = tray.Node.WorldPosition.X;
        Vector2 left = grip with { X = middle - Reach }, right = grip with { X = middle + Reach };
        return [grip, right, left, right, left, grip];
    }, 2.6f);

    /// <summary>
    /// Ceasing to listen also ends a hold, since no Up event would arrive to stop the looped sound
    /// and the particles.
    /// </summary>
    protected override void Listen(bool listen)
    {
        if (listen) handle.OnPointerEvent += Handle;
        else handle.OnPointerEvent -= Handle;
        if (!listen) Push(false);
    }

    void Handle(PointerEventKind kind, PointerEvent e)
    {
        if (kind is PointerEventKind.Down or PointerEventKind.Up) Hold(kind == PointerEventKind.Down);
    }

    void Hold(bool hold)
    {
        Push(hold);
        if (isPushing)
        {
            pushedAt = Time.Now;
            Begin();
            return;
        }
        // A short press is credited as a tap: one of 0.1 s passes 0.3 to GoOn, in addition to what
        // movement has earned.
        if (Time.Now - pushedAt < TapSeconds) GoOn(TapSeconds);
        LetGo();
    }

    void Push(bool push)
    {
        // A repeated call with the same state must not start a second sound or press loop.
        if (push == isPushing) return;
        isPushing = push;
        tray.PlayPushingParticles(push);
        sound?.Stop(0.25f);
        sound = push ? AudioLauncher.PlaySound(new("sorbet-mash", IsLooped: true)) : null;
        if (push) Run(Press);
    }

    /// <summary>Repeats presses while the masher is held. A press that has begun goes to its end.</summary>
    async Task Press()
    {
        // A height other than 0 means that an earlier press is still moving. Its loop checks
        // isPushing again at the top and goes on, so a second loop would only compete for the same
        // node.
        if (graphics.Y != 0) return;
        while (isPushing)
        {
            await graphics.MoveYTo(PressDepth, PusherMoveTime / 2);
            tray.Node.PunchScale(0.015f, 0.2f, vibrato: 2);
            await graphics.MoveYTo(0, PusherMoveTime / 2);
        }
    }

    protected override void OnUpdate()
    {
        if (!isPushing && IsReached(Node)) Hold(Pointer.IsHolding = true);
        // Ends the hold even if the Up event never reached the handle.
        if (isPushing && !Pointer.IsDown) Hold(false);
        if (!isPushing) return;
        var middle = tray.Node.WorldPosition.X;
        var now = Camera.Main!.ToWorld(Pointer.Position);
        // Clamped before the comparison, so moving further out beyond the reach counts as standing
        // still. With the tray at 0, a finger going from x = 2 to 3 stays at 1.35, and only its
        // vertical movement earns progress.
        now.X = Math.Clamp(now.X, middle - Reach, middle + Reach);
        if (Vector2.Distance(now, last) < Standstill) return;
        last = now;
        Node.WorldPosition = Node.WorldPosition with { X = now.X };
        // Progress depends on the time spent moving, not on the distance.
        GoOn(Time.Delta);
    }

    public async Task Show()
    {
        Node.WorldPosition = tray.Node.WorldPosition + place;
        last = Node.WorldPosition;
        Node.Active = true;
        AudioController.PlaySound("SFX_pop_3");
        await Node.ScaleTo(1, 1).From(Vector2.Zero).With(Ease.InOutSine);
    }

    public Task Hide() => Node.PopAway();

    protected override void OnDisable() => Push(false);
}
