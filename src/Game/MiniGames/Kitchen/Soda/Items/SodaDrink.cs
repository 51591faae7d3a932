namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The drink in a glass: water that fizzes and takes on the colours of tastes. Its node stands at the foot of the glass.</summary>
/// <param name="glass">The name of the glass's picture, without the name of a part such as "-front".</param>
sealed class SodaDrink(string glass) : Component
{
    const float WaterColorSetDelay = 0.85f, WaterColorChangeTime = 1;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly float full = art.Number(glass + "-front", "full"), width = art.Number(glass + "-front", "wide") / 100;
    Sprite foam = null!;
    Particles bubbles = null!, fizz = null!, syrup = null!;
    Tween? coloring, foaming;

    public Liquid Liquid { get; private set; } = null!;

    protected override void OnCreate()
    {
        Liquid = Liquid.AddTo(Node, art, glass + "-front", SodaDepth.Water, veil: SodaDepth.Bubbles - SodaDepth.Water);
        bubbles = Waiting("Bubbles", DrinkEffects.Bubbles with { Area = new(width * 1.6f, 2) }, SodaDepth.Bubbles);
        syrup = Waiting("Syrup", DrinkEffects.Syrup, SodaDepth.Water);
        bubbles.Mask = syrup.Mask = Liquid.Below;
        fizz = Waiting("Fizz", DrinkEffects.Fizz with { Area = new(width, 0.05f) }, SodaDepth.Bubbles);
        foam = art.Put(Node, "fizz", order: SodaDepth.Bubbles);
        foam.Node.Scale = default;
    }

    Particles Waiting(string name, ParticleEffect effect, int order) =>
        Node.Add(name).Add(new Particles(effect, order) { StartsByItself = false });

    protected override void OnUpdate()
    {
        var surface = Node.FromWorld(Liquid.Surface);
        fizz.Node.Position = syrup.Node.Position = foam.Node.Position = surface;
        bubbles.Node.Position = surface - new Vector2(0, 1);
    }

    public Task Rise(float seconds) => Liquid.RiseTo(full, seconds).AsTask();

    /// <summary>Adds bubbles, which stay in the drink.</summary>
    public void Carbonate()
    {
        bubbles.Play();
        Foam();
    }

    /// <summary>Shows foam on the drink for a moment.</summary>
    public void Foam()
    {
        var size = width * 100 / art.Number("fizz", "wide");
        if (foaming is not { IsOver: false }) AudioController.PlaySound("fizz");
        foaming?.Kill();
        foaming = new Sequence().Append(foam.Node.ScaleTo(size, 0.4f).With(Ease.OutBack)).Pause(1.8f)
            .Append(foam.Node.ScaleTo(new Vector2(size, 0), 1));
        fizz.Play();
    }

    public void ColorTo(Color next)
    {
        coloring?.Kill();
        coloring = Liquid.TintTo(next, WaterColorChangeTime).With(Ease.InOutSine).After(WaterColorSetDelay).OnStart(() =>
        {
            syrup.Tint = next;
            syrup.Play();
        });
    }
}
