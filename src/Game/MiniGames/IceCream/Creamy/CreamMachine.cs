namespace Game.MiniGames.IceCream.Creamy;

/// <summary>
/// The machine for soft ice. Ingredients go into the hopper on top and can be seen behind the round window. The button mixes them, the
/// lever fills the cone. The node is the machine's foot.
/// </summary>
sealed class CreamMachine : Component
{
    const int Body = IceCreamDepth.Things, InWell = IceCreamDepth.Things + 2, Head = IceCreamDepth.Things + 4, Window = Head + 1,
        Whisk = Head + 2, Glass = Head + 4, Hopper = Head + 5;
    const float MixTime = 2.4f, LeverTime = 0.5f, LeverActiveAngle = -50, ConeSize = 0.62f, Full = 0.78f;

    static readonly StageArt art = CreamyRecipe.Art;

    Sprite lever = null!, lid = null!;
    Node whisk = null!;
    Spout nozzle = null!;
    Tween? shine;

    /// <summary>Reports taps anywhere on the machine.</summary>
    public PointerEventsObserver EventsObserver { get; private set; } = null!;

    /// <summary>The drop zone at the hopper for all ingredients.</summary>
    public DragZoneObject Zone { get; private set; } = null!;

    public Node Button { get; private set; } = null!;
    public Node Lever => lever.Node;

    /// <summary>The liquid behind the round window.</summary>
    public Liquid Content { get; private set; } = null!;

    /// <summary>The chosen cone; null before the first choice.</summary>
    public CreamyCone? Cone { get; private set; }

    protected override void OnPlaced()
    {
        if (lid != null) return;
        art.Put(Node, "machine", order: Body).Node.Add(new LargeThing());
        art.Put(Node, "machine-head", order: Head);
        Content = Liquid.AddTo(Node, art, "machine-head", Window);
        Content.Tint = Liquid.Milk;
        var middle = art.Point("machine-head", "window");
        whisk = art.Put(Node, "machine-whisk", middle, Whisk).Node;
        art.Put(Node, "machine-glass", middle, Glass);
        Button = art.Put(Node, "machine-button", art.Point("machine-head", "button"), Head + 1).Node;
        lever = art.Put(Node, "lever-up", art.Point("machine-head", "lever"), Head + 1);
        nozzle = Node.Add("Nozzle", art.Point("machine-head", "nozzle"))
            .Add(new Spout { Width = 0.34f, Color = CreamyCone.Plain, Splashes = false, Sound = "creamy-pour" });
        var hopper = art.Put(Node, "hopper", art.Point("machine-head", "hopper"), Hopper).Node;
        lid = art.Put(hopper, "hopper-lid", art.Point("hopper", "mouth"), Hopper + 3);
        lid.Node.Active = false;
        Zone = DragZoneObject.AddTo(Node, hopper.Position + art.Point("hopper", "mouth"), 1, Hopper + 4);
        Node.Add(new BoxCollider(5.4f, 6.6f) { Offset = new(0, 3.3f) });
        EventsObserver = Node.Add<PointerEventsObserver>();
    }

    /// <summary>Replaces the cone.</summary>
    public void PutCone(int id)
    {
        Choices.Check(id, StandingCone.Kinds, "Cone");
        Cone?.Node.Destroy();
        var place = Node.Add("Cone", art.Point("machine", "cone"));
        place.Scale = new(ConeSize);
        Cone = place.Add(new CreamyCone(id, InWell));
    }

    /// <summary>Pours milk or cream into the machine.</summary>
    /// <param name="level">How full the machine is afterwards, from 0 to 1.</param>
    public async Task Take(Spout from, float level)
    {
        if (Content.Level == 0) Content.Tint = from.Color;
        Content.TintTo(from.Color, 1);
        Content.RiseTo(level * Full, 1);
        await from.Pour(Node, Hopper + 1, Zone.Node.WorldPosition.Y);
    }

    /// <summary>Presses the button: the lid closes the hopper, and the glow ends.</summary>
    public void AnimateButtonPressed()
    {
        EnableShine(null);
        Button.PunchScale(-0.2f, 0.3f, vibrato: 2);
        lid.Node.Active = true;
        new Drop { HeightAdd = new(0, 1.2f), Duration = 0.35f, Ease = Ease.InSine }.Apply(lid.Node);
        AudioController.PlaySound("kitchen-lid");
    }

    /// <summary>Lets a part pulse until it is tapped; null ends that.</summary>
    public void EnableShine(Node? part)
    {
        shine?.Kill();
        shine = part == null ? null : new Pulsing { Strength = 0.1f, Delay = 0.5f }.Apply(part);
    }

    /// <summary>Pulls the lever down. It stays there.</summary>
    public async Task AnimateLeverActivate()
    {
        EnableShine(null);
        await Lever.TurnTo(LeverActiveAngle, LeverTime).With(Ease.InSine);
        (Lever.Rotation, lever.Picture) = (0, Picture.Load(art["lever-down"]));
    }

    /// <summary>Runs the machine: it hums and trembles, and the whisk turns.</summary>
    /// <param name="pour">Whether cream runs into the cone meanwhile, and the level behind the window falls.</param>
    public async Task AnimateMachineWork(bool pour)
    {
        var hum = AudioLauncher.PlaySound(new("creamy-machine", IsLooped: true));
        whisk.TurnBy(pour ? -720 : -1800, MixTime).With(Ease.InOutSine);
        if (pour) Fill(Cone!);
        else Content.TintTo(CreamyCone.Plain, MixTime);
        await Node.SwayAlong(MixTime, Tremble);
        nozzle.Close();
        hum?.Stop(0.25f);
    }

    /// <summary>Moves the machine off the table.</summary>
    public async Task Leave()
    {
        await Node.MoveTo(StageArt.At(-400, 930), 1.2f).With(Ease.InSine);
        Node.Active = false;
    }

    void Fill(CreamyCone cone)
    {
        Content.RiseTo(0.12f, MixTime);
        nozzle.Open(Node, InWell, () => cone.Top.Y);
        cone.Grow(MixTime);
    }

    Sway Tremble(float share)
    {
        Content.Ripple(0.5f + 0.4f * MathF.Sin(share * 37), 0.3f * MathF.Sin(share * 61));
        return new(new Vector2(0.014f * MathF.Sin(share * 170), 0.01f * MathF.Cos(share * 210)), 0, default);
    }
}
