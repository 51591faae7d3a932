using Jug = Common.Kit.Kitchen.KitchenBlender;

namespace Common.Kit.FreshBar;

/// <summary>
/// Takes pieces until it is full, and blends them. After a drink's last blend, a tap on the jug or on the cup lets the jug pour.
/// </summary>
sealed class Blender : Component
{
    public const float MixSeconds = 5;

    const int Count = 4;
    const float FullDelay = 0.8f, PourAngle = 63, PieceScale = 1.1f, HeldSize = 2, BottleTilt = 115;
    const int Bottle = 9;
    const float WaterLevel = 0.3f, FullLevel = 0.62f, LeastRise = 0.08f;

    static readonly Color defaultWather = Color.Hex("#CFEFFF");

    /// <summary>The place of a bottle that tips over the jug's opening.</summary>
    static readonly Vector2 bottlePlace = new(0.8f, 4.5f);

    readonly List<ItemType> itemsInBlender = [];
    Jug jug = null!;
    Sprite preview = null!;
    Color juicecolor;
    Vector2 jugPlace;

    /// <summary>The touch area of the cup, which may be tapped instead of the jug.</summary>
    Node? glass;
    bool canPour;
    int bottles;

    /// <summary>The level on which the present ingredient builds.</summary>
    float ground = WaterLevel;

    /// <summary>Called when the blender begins to mix. The drink then says whether this is the last time.</summary>
    public event Action? CompleteMix;

    /// <summary>Called when the juice reaches the cup.</summary>
    public event Action<Color>? MovePartOnPosition;

    /// <summary>Whether the next or the present blend is the last one, after which the jug pours.</summary>
    public bool IsFinished { get; set; }

    public bool InProsess { get; private set; }

    public Slot Slot { get; private set; } = null!;

    public required Fresh Cup { get; init; }
    public required Func<ItemType, string> PictureOf { get; init; }

    /// <summary>The colour that an ingredient gives to the drink.</summary>
    public required Func<ItemType, Color> JuiceOf { get; init; }

    /// <summary>Whether an ingredient comes in a bottle, which is poured out over the jug and not blended.</summary>
    public Func<ItemType, bool> IsPoured { get; init; } = _ => false;

    public required Vector2 ShowPosition { get; init; }
    public required Vector2 HidePosition { get; init; }

    public int Pieces => itemsInBlender.Count;

    Lesson Lesson => field ??= new("Blender", DefaultHintService.Of(Node));

    protected override void OnPlaced()
    {
        if (jug != null) return;
        Node.Scale = new(1.2f);
        jug = Jug.AddTo(Node, default, 30);
        (jug.Liquid.Level, jug.Liquid.Tint) = (WaterLevel, defaultWather);
        jugPlace = jug.Jug.Position;
        preview = jug.Jug.Add("Preview", new(0, 1.9f)).Add(new Sprite { SortingOrder = Jug.Pieces, Tint = Color.Clear });
        Slot = jug.Jug.Add("Slot", new(0, 2.6f)).Add(new Slot
        {
            DontRemove = true, CountOfComplete = Count, Offset = 2.6f, Dish = jug.Stand,
        });
        Slot.SetItem += AddItem;
        jug.Button.OnPointerEvent += Touch;
        Node.Position = HidePosition;
    }

    public void ShowMoving() => Move(ShowPosition);

    public void HideMoving() => Move(HidePosition);

    void Move(Vector2 place)
    {
        AudioController.PlaySound("sfx_ingredient_return");
        Node.MoveLocalTo(place, 1).With(Ease.OutSine);
    }

    /// <summary>Shows faintly, after a moment, the ingredient that belongs into the jug.</summary>
    public void SetFadeSprite() => Run(async () =>
    {
        await Delay.Seconds(1);
        if (InProsess || Pieces > 0) return;
        preview.Picture = Picture.Load(PictureOf(Slot.Type));
        preview.Node.Scale = new(180 / preview.Picture.Size.X);
        preview.FadeTo(0.45f, 0.3f).From(0);
    });

    /// <summary>Lets a piece fall into the jug, which holds one more than it needs.</summary>
    public void AddItem(ItemType type)
    {
        if (itemsInBlender.Count > Count) return;
        itemsInBlender.Add(type);
        preview.FadeTo(0, 0.2f);
        AudioController.PlaySound("sfx_put_in_blender");
        var picture = PictureOf(type);
        var place = new Vector2((itemsInBlender.Count % 2 - 0.5f) * 1.1f, 0.25f + 0.2f * itemsInBlender.Count);
        var full = MathF.Max(FullLevel, ground + LeastRise);
        var level = ground + (full - ground) * Math.Min(1, itemsInBlender.Count / (float)Count);
        var unit = 100 / Picture.Load(picture).Size.X;
        var held = HeldSize / Node.Scale.X * unit;
        if (IsPoured(type)) Run(() => PourIn(picture, held, JuiceOf(type), level));
        else
        {
            jug.Liquid.RiseTo(level, 0.6f).After(0.4f);
            jug.Add(picture, PieceScale * unit, place, (Slot.Node.Position, held)).Forget();
        }
        if (itemsInBlender.Count != Count) return;
        juicecolor = JuiceOf(type);
        Run(async () =>
        {
            await Delay.Seconds(FullDelay);
            await Delay.Until(() => bottles == 0);
            await Mix();
        });
    }

    async Task PourIn(string picture, float size, Color colour, float level)
    {
        bottles++;
        var bottle = jug.Jug.Add("Bottle", Slot.Node.Position);
        bottle.Scale = new(size);
        bottle.Add(new Sprite(picture, Bottle));
        var spout = bottle.Add("Spout", new(0, 0.75f)).Add(new Spout { Color = colour, Width = 0.22f });
        await bottle.MoveLocalTo(bottlePlace, 0.3f).With(Ease.OutSine);
        await bottle.TurnTo(BottleTilt, 0.35f).With(Ease.InOutSine);
        await spout.Pour(jug.Liquid, level, 0.8f);
        bottle.TurnTo(0, 0.3f).With(Ease.InOutSine);
        await bottle.PopAway();
        bottles--; // only now is there room for the lid
    }

    public async Task Mix()
    {
        if (InProsess) return;
        InProsess = Slot.IsShow = true;
        jug.PutLidOn().Forget();
        CompleteMix?.Invoke();
        await jug.Blend(juicecolor, MixSeconds);
        InProsess = Slot.IsShow = false;
        jug.TakeLidOff().Forget();
        if (IsFinished) WaitForTap();
    }

    /// <summary>Makes room for the next ingredient. What is blended stays in the jug.</summary>
    public void Clear()
    {
        ground = jug.Liquid.Level;
        jug.TakeOutPieces();
        itemsInBlender.Clear();
        Slot.ResetCount();
    }

    void WaitForTap()
    {
        canPour = true;
        glass = Cup.Node.Add("Glass", Fresh.Middle);
        glass.Add(Fresh.MakeTouchArea());
        glass.Add<PointerEventsObserver>().OnPointerEvent += Touch;
        var middle = jug.Jug.PointToWorld(new(0, 1.8f));
        Lesson.Start(HandGesture.Tap(middle), hints => hints.StartTapHint(middle));
        jug.Jug.PunchScale(0.06f, 0.6f, 4);
    }

    void Touch(PointerEventKind kind, PointerEvent e)
    {
        if (kind != PointerEventKind.Up) return;
        if (InProsess) Wobble();
        if (!canPour) return;
        canPour = false;
        glass?.Destroy();
        AudioController.PlaySound("pick-up");
        Lesson.Finish();
        Run(Pour);
    }

    /// <summary>Answers a touch while the blender mixes.</summary>
    void Wobble()
    {
        AudioController.PlaySound("pop-1");
        jug.Jug.PunchScale(0.06f, 0.4f, 4);
        Particles.Show(Effects.Stars, jug.Jug.PointToWorld(new(0, 2)), order: 40);
    }

    /// <summary>Carries the jug to the cup, tips it over, pours, and puts it back.</summary>
    async Task Pour()
    {
        var (vessel, spout) = (jug.Jug, jug.Spout);
        var beak = (spout.Node.Position * vessel.WorldScale).Turned(PourAngle);
        vessel.MoveTo(Cup.Mouth + new Vector2(0.25f, 0.75f) - beak, 0.5f).With(Ease.InOutSine);
        await vessel.TurnTo(PourAngle, 1.5f).With(Ease.Linear);
        spout.Color = juicecolor;
        spout.Sound = "";
        spout.Open(Cup.Liquid);
        jug.Liquid.RiseTo(0.02f, 3);
        AudioController.PlaySound("sfx_puring_drink");
        await Delay.Seconds(1.2f);
        MovePartOnPosition?.Invoke(juicecolor);
        await Delay.Seconds(1.8f);
        spout.Close();
        await Delay.Seconds(1.6f);
        vessel.MoveLocalTo(jugPlace, 1).With(Ease.InOutSine);
        await vessel.TurnTo(0, 1);
    }
}
