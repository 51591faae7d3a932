using Game.Kit;
using Game.Kit.Touching;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>One of the machine's two taps: a button, a nozzle that comes down to pour, and what flows out of it.</summary>
/// <param name="name">With which the names of its pictures begin.</param>
sealed class MachineTap(string name, string pouring) : Component
{
    const float ButtonActivationTime = 0.5f, FallSpeed = 14, LongestStream = 4;

    /// <summary>What a button's light means.</summary>
    static readonly Color enabled = new(1, 235 / 255f, 4 / 255f), activated = new(0, 1, 0), disabled = new(0.7f, 0.7f, 0.7f);

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 nozzleDown = art.Point("water-machine", name + "_nozzle");
    readonly Vector2 nozzleUp = art.Point("water-machine", name + "_nozzle") + new Vector2(0, art.Number("water-machine", "nozzle_up") / 100);
    Node nozzle = null!, stream = null!, window = null!;
    Sprite glow = null!, light = null!;
    Particles tank = null!;
    Particles? spray;
    Tween? buttonTween;
    Drink? drink;
    float reach;

    public PointerEventsObserver ButtonEvents { get; private set; } = null!;

    /// <summary>A stream that splashes where it meets the drink.</summary>
    public bool IsWet { get; init; }

    protected override void OnCreate()
    {
        nozzle = art.Put(Node, name + "-nozzle", nozzleUp, Depth.Machine).Node;
        window = nozzle.Add("Window");
        var flow = art.Put(nozzle, pouring, order: Depth.Stream);
        (flow.Mask, flow.MaskMode) = (window.Add(Mask.Rectangle(new(IsWet ? 0.24f : 1.2f, LongestStream), 0.12f)), MaskMode.Inside);
        stream = flow.Node;
        stream.Active = false;
        tank = Node.Add("Tank", art.Point("water-machine", name + "_tank")).Add(new Particles(DrinkEffects.Tank, Depth.MachineButtons) { StartsByItself = false });
        if (IsWet) spray = MakeSpray();

        var button = Node.Add("Button", art.Point("water-machine", name + "_button"));
        glow = art.Put(button, "button-glow", order: Depth.MachineButtons);
        light = art.Put(button, "button-light", order: Depth.MachineButtons);
        art.Put(button, name + "-button", order: Depth.MachineButtons);
        button.Add(new CircleCollider(0.75f));
        ButtonEvents = button.Add<PointerEventsObserver>();
        ButtonEvents.OnPointerEvent += AnswerTouch;
        (light.Tint, glow.Tint) = (disabled, disabled.WithAlpha(0));
    }

    Particles MakeSpray()
    {
        var made = Node.Add("Spray").Add(new Particles(DrinkEffects.Spray, Depth.Stream) { StartsByItself = false, Tint = Drink.Foaming });
        made.Node.Add("Churning", new(0, 0.12f)).Add(new Particles(DrinkEffects.Churning, Depth.Stream) { StartsByItself = false, Tint = Drink.Foaming });
        return made;
    }

    /// <summary>Also when it does nothing yet.</summary>
    void AnswerTouch(PointerEventKind kind, PointerEvent e)
    {
        if (kind != PointerEventKind.Down) return;
        Sounds.Effect("tap");
        ButtonEvents.Node.PunchScale(-0.15f, 0.35f, vibrato: 2);
    }

    /// <summary>It waits to be pressed.</summary>
    public void EnableButton() => Light(enabled, 0.7f, Ease.InSine);

    public Tween ActivateButton()
    {
        nozzle.MoveLocalTo(nozzleDown, ButtonActivationTime).With(Ease.InOutSine);
        return Light(activated, 0.9f, Ease.InSine);
    }

    public Tween DeactivateButton()
    {
        nozzle.MoveLocalTo(nozzleUp, ButtonActivationTime).With(Ease.InOutSine);
        return Light(disabled, 0, Ease.OutSine);
    }

    Tween Light(Color color, float glowing, Ease ease)
    {
        buttonTween?.Kill();
        glow.TintTo(color.WithAlpha(glowing), ButtonActivationTime);
        return buttonTween = light.TintTo(color, ButtonActivationTime).With(ease);
    }

    public void Open(Drink into)
    {
        (drink, reach, stream.Position, stream.Active) = (into, 0, default, true);
        tank.Play();
    }

    /// <summary>The last of the stream falls into the drink.</summary>
    public void Close()
    {
        tank.Stop();
        stream.MoveYTo(-reach, reach / FallSpeed).With(Ease.InQuad).OnDone(() =>
        {
            (drink, stream.Active) = (null, false);
            spray?.Stop();
        });
    }

    /// <summary>The stream reaches down to the drink, however high that stands.</summary>
    protected override void OnUpdate()
    {
        if (drink == null) return;
        var depth = -nozzle.FromWorld(drink.Surface).Y;
        reach = MathF.Min(depth, reach + FallSpeed * Time.Delta);
        window.Y = LongestStream / 2 - reach;
        if (spray == null) return;
        spray.Node.WorldPosition = drink.Surface;
        if (reach == depth && !spray.IsRunning) spray.Play();
    }
}
