using Game.Kit;
using Game.Kit.Touching;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>One of the machine's two taps: a button, a nozzle that comes down to pour, and what flows out of it.</summary>
/// <param name="name">With which the names of its pictures begin.</param>
sealed class MachineTap(string name, string pouring) : Component
{
    const float ButtonActivationTime = 0.5f;

    /// <summary>What a button's light means.</summary>
    static readonly Color enabled = new(1, 235 / 255f, 4 / 255f), activated = new(0, 1, 0), disabled = new(0.7f, 0.7f, 0.7f);

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly Vector2 nozzleDown = art.Point("water-machine", name + "_nozzle");
    readonly Vector2 nozzleUp = art.Point("water-machine", name + "_nozzle") + new Vector2(0, art.Number("water-machine", "nozzle_up") / 100);
    Node nozzle = null!, opening = null!;
    Sprite glow = null!, light = null!;
    Particles? spray;
    Tween? buttonTween;
    Drink? drink;

    public PointerEventsObserver ButtonEvents { get; private set; } = null!;

    /// <summary>Where the stream meets the drink.</summary>
    public ParticleEffect? Spray { get; init; }

    protected override void OnCreate()
    {
        nozzle = art.Put(Node, name + "-nozzle", nozzleUp, Depth.Machine).Node;
        opening = nozzle.Add("Opening");
        var stream = art.Put(nozzle, pouring, order: Depth.Stream);
        (stream.Mask, stream.MaskMode) = (opening.Add("Window", new(0, -0.5f)).Add(Mask.Rectangle(new(2, 1))), MaskMode.Inside);
        if (Spray != null) spray = Node.Add("Spray").Add(new Particles(Spray, Depth.Stream) { StartsByItself = false });
        opening.Active = false;

        var button = Node.Add("Button", art.Point("water-machine", name + "_button"));
        glow = art.Put(button, "button-glow", order: Depth.MachineButtons);
        light = art.Put(button, "button-light", order: Depth.MachineButtons);
        art.Put(button, name + "-button", order: Depth.MachineButtons);
        button.Add(new CircleCollider(0.75f));
        ButtonEvents = button.Add<PointerEventsObserver>();
        (light.Tint, glow.Tint) = (disabled, disabled.WithAlpha(0));
    }

    /// <summary>It waits to be pressed.</summary>
    public void EnableButton() => Light(enabled, 0.7f, Ease.InSine);

    public Tween ActivateButton()
    {
        Sounds.Effect("tap");
        ButtonEvents.Node.PunchScale(-0.15f, 0.35f, vibrato: 2);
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
        drink = into;
        opening.Scale = new(1, 0);
        opening.Active = true;
        spray?.Play();
    }

    public void Close()
    {
        drink = null;
        opening.Active = false;
        spray?.Stop();
    }

    /// <summary>The stream reaches down to the drink, however high that stands.</summary>
    protected override void OnUpdate()
    {
        if (drink == null) return;
        var surface = nozzle.FromWorld(drink.Surface).Y;
        opening.Scale = new(1, MathF.Min(-surface, opening.Scale.Y + 14 * Time.Delta));
        if (spray != null) spray.Node.WorldPosition = drink.Surface;
    }
}
