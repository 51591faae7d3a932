/*
 * Runs the honey step from the pot's arrival to its departure. Use waits for one tap, and from
 * then on the dipper moves without being dragged: it gathers honey, dips into the drink, drops the
 * honey and returns to the pot. Each move is awaited, so the steps can't overlap. The dipper's
 * sorting order changes on the way, to lie between the pot's back and front pictures or to be that
 * of a held thing.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>The honey pot. After a tap its dipper works by itself: it takes honey and turns in the drink, where the honey melts.</summary>
sealed class Honey : Component
{
    /// <summary>
    /// Lies between the back picture (Station + 1) and the front one (Station + 4), so the pot's
    /// front covers the dipper.
    /// </summary>
    const int InPot = DrinkDepth.Station + 2;

    static readonly StageArt art = WinterDrinksScene.Art;
    /// <summary>
    /// The first is a place in the pot's own space, the second an offset that is added to it.
    /// </summary>
    static readonly Vector2 inPot = new(0.1f, 1), outOfPot = new(0, 1);

    Scoop dipper = null!;
    PointerEventsObserver touch = null!;
    bool inAnimation;

    public required MoveSettings Settings { get; init; }

    public static Honey AddTo(Node stage)
    {
        var settings = MoveSettings.AddTo(stage, "Honey", new(4.8f, -2.9f), new(15, -2.9f));
        return settings.Node.Add(new Honey { Settings = settings });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "honey-shadow", order: DrinkDepth.Station);
        art.Put(Node, "honey-back", order: DrinkDepth.Station + 1);
        dipper = Scoop.AddDipper(Node, Node.PointToWorld(inPot), InPot);
        art.Put(Node, "honey-front", order: DrinkDepth.Station + 4);
        Node.Add(new BoxCollider(3.2f, 4.4f) { Offset = new(0, 1) });
        Node.Add(new BoxCollider(1, 2) { Offset = inPot + new Vector2(0, 1.8f) }); // the dipper's stick
        touch = Node.Add<PointerEventsObserver>();
    }

    /// <param name="process">Called when the honey comes into the drink.</param>
    public async Task Use(Liquid drink, Vector2 target, Action process)
    {
        AudioController.PlaySound("sfx_help_mode");
        await Settings.ShowElement();
        await AwaitTap(target);
        await TakeHoney();
        await dipper.Node.MoveTo(target + new Vector2(0, 1.4f), 1).With(Ease.InOutSine);
        dipper.Node.Require<SortingGroup>().SortingOrder = DrinkDepth.Held;
        process();
        // Goes down, up and down again, so the dipper ends 0.9 lower, at 0.5 above the target, and
        // drops the honey there.
        for (var i = 0; i < 3; i++)
        {
            await dipper.Node.MoveBy(new(0, i % 2 == 0 ? -0.9f : 0.9f), 0.5f).With(Ease.InOutSine);
            drink.Ripple(0.5f, 0.8f);
        }
        await dipper.Drop();
        // Stops one unit above its resting place, so that the order changes before the dipper
        // sinks behind the pot's front.
        await dipper.Node.MoveTo(Node.PointToWorld(inPot + outOfPot), 0.6f).With(Ease.InOutSine);
        dipper.Node.Require<SortingGroup>().SortingOrder = InPot;
        await dipper.Node.MoveTo(Node.PointToWorld(inPot), 0.2f).With(Ease.InOutSine);
        Settings.HideElement();
    }

    /// <summary>Waits for the first tap on the pot or on the glass.</summary>
    async Task AwaitTap(Vector2 glass)
    {
        var (hints, input) = (DefaultHintService.Of(Node), DragNDrop2DInputSystem.Of(Node));
        // The |= keeps an earlier press, because later events of other kinds would otherwise set
        // the flag back to false.
        void Hear(PointerEventKind kind, PointerEvent e) => inAnimation |= kind == PointerEventKind.Down;
        touch.OnPointerEvent += Hear;
        hints.StartTapHint(Node);
        // Presses on the pot arrive as events, while the glass is polled with the same area test
        // that elements use for a vessel.
        await Delay.Until(() => inAnimation || input.IsTouched(place => Element.IsAtVessel(glass, place)));
        hints.CancelHint();
        touch.OnPointerEvent -= Hear;
    }

    async Task TakeHoney()
    {
        var sound = AudioController.PlaySound("sfx_apply_cream");
        for (var i = 0; i < 2; i++)
        {
            await dipper.Node.MoveLocalTo(inPot + new Vector2(0.2f, -0.3f), 0.5f).With(Ease.InOutSine);
            await dipper.Node.MoveLocalTo(inPot + new Vector2(-0.2f, 0), 0.5f).With(Ease.InOutSine);
        }
        await dipper.Take();
        sound?.Stop(0.2f);
        // Rises straight to y = 4 in the pot's space, clear of the pot before Use moves it
        // sideways.
        await dipper.Node.MoveLocalTo(inPot + 3 * outOfPot, 1).With(Ease.OutSine);
    }
}
