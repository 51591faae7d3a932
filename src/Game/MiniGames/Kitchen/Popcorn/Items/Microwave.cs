/*
 * Shows the cooking machine and runs its timed sequence. OnCreate builds the layers, the lamps and
 * the button; a mission then puts a node into the container, slides the machine in, waits for a
 * tap on StartButton and awaits Cook. Cook is paced by TimerDisplay, whose completion ends the
 * hum, the glow and the trembling. Popping the corn is left to the mission.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The microwave, with a big button and four lamps that count the time. Its node is at its foot.</summary>
sealed class Microwave : Component
{
    /// <summary>The scale of the pot inside.</summary>
    const float PotSize = 0.7f;

    const float SoundFade = 0.25f;

    static readonly StageArt art = CookingPopCornScene.Art;
    static readonly SoundData working = new("popcorn/microwave-loop", AllowMultiple: false, IsLooped: true);

    Node container = null!;
    Sprite light = null!, turnState = null!;
    PlayingSound? hum;

    public required RetractableGameObject Retractable { get; init; }

    /// <summary>The button. A tap anywhere on the machine counts for it.</summary>
    public PointerEventsObserver StartButton { get; private set; } = null!;
    public SectorTimer TimerDisplay { get; private set; } = null!;

    public static Microwave AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("Microwave", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Near });
        return node.Add(new Microwave { Retractable = node.WaitOutside(new(-18, 0), 0.9f) });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "microwave-shadow");
        var body = art.Put(Node, "microwave", order: 1);
        body.Node.Add(new LargeThing());
        var machine = body.Bounds;
        light = art.Put(Node, "microwave-light", art.Point("microwave", "light"), 2);
        light.Tint = Color.Clear;
        container = Node.Add("Container", art.Point("microwave", "inside"));
        container.Scale = new(PotSize);
        // Order 10 lies above the body and the light, and the lamps and the button at 11 and 12
        // lie above the glass.
        art.Put(Node, "microwave-glass", art.Point("microwave", "light"), 10);
        var lamps = art.Points("microwave", "lamps");
        foreach (var lamp in lamps) art.Put(Node, "lamp-off", lamp, 11);
        // Each lit lamp covers an unlit one at the same point, so the timer only needs the lit
        // nodes to show the time.
        TimerDisplay = Node.Add(new SectorTimer([.. lamps.Select(lamp => art.Put(Node, "lamp-on", lamp, 12).Node)]));
        turnState = art.Put(Node, "start-off", art.Point("microwave", "button"), 11);
        turnState.Node.Name = "StartButton";
        // The collider belongs to the button's node but has the size of the whole body; the offset
        // moves it from the button to the body's centre.
        turnState.Node.Add(new BoxCollider(machine.Width, machine.Height) { Offset = machine.Center - turnState.Node.Position });
        StartButton = turnState.Node.Add<PointerEventsObserver>();
    }

    public void SetObjectInside(Node cooked)
    {
        // The old place is dropped, and the reset below leaves the container's 0.7 as the scale in
        // here. Active is set because a pot that was slid out by its Retractable has been
        // deactivated.
        cooked.SetParent(container, keepPlace: false);
        (cooked.Position, cooked.Scale, cooked.Active) = (default, Vector2.One, true);
    }

    /// <summary>Lets the microwave hum, glow and tremble until the last lamp has been lit for a moment.</summary>
    public async Task Cook(float seconds)
    {
        var isOver = false;
        // Subscribed before SetTimer starts the count, so that the completion cannot be missed by
        // the wait below.
        TimerDisplay.OnCompleteTimer += () => isOver = true;
        AudioController.PlaySound("kitchen-knob");
        turnState.Picture = Picture.Load(art["start-on"]);
        turnState.Node.PunchScale(-0.12f, 0.3f, 3);
        TimerDisplay.SetTimer(seconds);
        hum = AudioLauncher.PlaySound(working);
        light.FadeTo(1, 0.3f);
        // Both waves make whole turns per second, 9 for the shift and 3 for the tilt, so each loop
        // ends where the next begins, without a jerk.
        var tremble = container.SwayAlong(1, share =>
            new(new Vector2(0.02f * MathF.Sin(share * MathF.Tau * 9), 0), 0.5f * MathF.Sin(share * MathF.Tau * 3), default)).Loop();
        await Delay.Until(() => isOver);
        tremble.Kill();
        hum?.Stop(SoundFade);
        light.FadeTo(0.35f, 0.5f);
        turnState.Picture = Picture.Load(art["start-off"]);
        AudioController.PlaySound("popcorn/microwave-bell");
    }

    /// <summary>
    /// The hum is looped, so it must also be stopped when the machine is disabled before Cook gets
    /// to its end.
    /// </summary>
    protected override void OnDisable() => hum?.Stop(SoundFade);
}
