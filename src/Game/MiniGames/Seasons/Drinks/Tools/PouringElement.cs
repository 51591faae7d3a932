namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A jug, a pot, a bottle or a tin. It tips over its target, pours, and returns.</summary>
sealed class PouringElement(PourStyle style) : Element
{
    const float TipSeconds = 1, BackSeconds = 2;

    static readonly Vector2 shown = new(4.8f, -2.4f), hidden = new(15, -2.4f);

    Vector2 opening;

    public required Spout Spout { get; init; }

    /// <summary>The liquid into which the stream falls.</summary>
    public Liquid? Into { get; set; }

    /// <summary>The final level of that liquid.</summary>
    public float Level { get; set; }

    /// <summary>The final colour of that liquid, if it isn't the mixture of both.</summary>
    public Color? Becomes { get; set; }

    /// <summary>
    /// The end of a stream that falls onto something else than a liquid: the node, the sorting order, and the height in the world.
    /// </summary>
    public (Node Behind, int Order, Func<float> Surface) Onto { get; set; }

    public static PouringElement AddTo(Node stage, PourStyle style)
    {
        var art = WinterDrinksScene.Art;
        var place = MoveSettings.AddTo(stage, style.Picture, shown, hidden);
        var shadow = art.Put(place.Node, style.Picture + "-shadow", order: DrinkDepth.Station);
        var tool = place.Node.Add("Tool");
        tool.Add(new SortingGroup { SortingOrder = DrinkDepth.Tool });
        art.Put(tool, style.Picture);
        tool.Add(new BoxCollider(3.5f, 3.2f) { Offset = new(0.25f, 0) }); // with the handle at the right
        var mouth = tool.Add("Mouth", art.Point(style.Picture, "spout"));
        return tool.Add(new PouringElement(style)
        {
            Settings = place, Shadow = shadow,
            Spout = mouth.Add(new Spout
            {
                Color = style.Color, Width = style.Width, Sound = style.Sound, Splashes = style != PourStyle.Cream,
            }),
        });
    }

    /// <summary>The place of the whole vessel from which its stream falls into an opening.</summary>
    public Vector2 Above(Vector2 opening)
    {
        this.opening = opening;
        return opening + new Vector2(0.15f, 0.55f) - Mouth.Turned(style.Angle);
    }

    /// <summary>The way from the vessel's middle to its mouth, in the world.</summary>
    Vector2 Mouth => Spout.Node.WorldPosition - Node.WorldPosition;

    protected override Vector2 Mark => opening;

    /// <summary>Whether the vessel has arrived. It is enough to bring its mouth to the opening.</summary>
    protected override bool IsTarget(Vector2 place) =>
        base.IsTarget(place) || Vector2.Distance(place + Mouth, opening) <= Reach;

    protected override async Task DoAction()
    {
        Node.MoveTo(AnimationPosition, TipSeconds).With(Ease.OutSine);
        await Node.TurnTo(style.Angle, TipSeconds).With(Ease.Linear);
        var pouring = Pour(style.Time - TipSeconds);
        ProcessAction();
        await pouring;
        await Delay.Seconds(style.Rest);
        Node.TurnTo(0, BackSeconds).With(Ease.InOutSine);
        await GoHome(BackSeconds);
        CompleteElement();
    }

    async Task Pour(float seconds)
    {
        if (style.IsPowder) await Strew(seconds);
        else if (Into != null) await Spout.Pour(Into, Level, seconds, Becomes);
        else
        {
            Spout.Open(Onto.Behind, Onto.Order, Onto.Surface);
            await Delay.Seconds(seconds);
            Spout.Close();
        }
    }

    async Task Strew(float seconds)
    {
        var sound = AudioController.PlaySound(style.Sound);
        var grains = Spout.Node.Get<Particles>()
            ?? Spout.Node.Add(new Particles(KitchenEffects.Grains with { Seconds = seconds }, 2) { Tint = style.Color });
        grains.Play();
        await Delay.Seconds(seconds);
        sound?.Stop(0.25f);
    }
}
