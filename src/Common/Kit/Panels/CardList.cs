namespace Common.Kit.Panels;

/// <summary>
/// A ring of large cards, of which the middle one can be confirmed. A few boxes show any number of cards: each box is filled as it comes
/// into sight. A tap on a card at the side brings it to the middle.
/// </summary>
public sealed class CardList : Component
{
    const int Boxes = 7, FewestCards = 5;
    const float Rim = 40;

    /// <summary>The longest time between two steps of a child that leafs through the cards, in seconds.</summary>
    const float Leafing = 1.1f;

    readonly List<Tween> flights = [];
    CircularList ring = null!;
    Action<Image, int> fill = null!;
    Node? ok;
    Tween? shake;
    bool isFlyingIn, isHurried, isLeafing;
    double steppedAt = double.NegativeInfinity;
    int count;

    /// <summary>Called with the number of the card that has come to the middle.</summary>
    public event Action<int>? OnCentred;

    /// <summary>Called with the number of the card that was confirmed.</summary>
    public event Action<int>? OnConfirmed;

    /// <summary>The number of cards. If there are only few, empty cards fill the ring.</summary>
    public int Count
    {
        get => count;
        set
        {
            count = value;
            Refresh();
        }
    }

    /// <summary>The number of the card in the middle; -1 if it is an empty one.</summary>
    public int Centred => ring.Chosen < count ? ring.Chosen : -1;

    /// <summary>The card that is nearest to the middle.</summary>
    public Node MiddleCard => ring.Boxes.MinBy(box => (box.Node.Position - Node.Frame.Area.Center).LengthSquared())!.Node;

    /// <param name="fill">Shows the thing with this number on a card, by setting the picture or adding nodes below it.</param>
    public static CardList AddTo(Node canvas, int count, Action<Image, int> fill, Vector2 cardSize, Vector2 position = default,
        string name = "Cards")
    {
        var frame = canvas.AddFrame(name, position, new(2600, cardSize.Y)).Node;
        frame.Add(new Image { Tint = Color.Clear });
        var list = frame.Add(new CardList { fill = fill });
        list.Build(cardSize);
        frame.Add<MakesNothing>();
        list.Count = count;
        list.StartShake();
        return list;
    }

    /// <summary>
    /// Adds a ring that turns in a panel at the right edge, hidden at first. Its middle card counts without being confirmed.
    /// </summary>
    public static (CardList Cards, PanelMover Mover) AddColumn(Node canvas, int count, Action<Image, int> fill, Vector2 cardSize,
        string name = "Cards")
    {
        const float height = 960, sides = 60, ends = 42;
        var width = cardSize.X + sides;
        var panel = canvas.AddImage("ui/panels/side-panel", size: new(width, height), at: At.Right, name: name + "Panel").Node;
        panel.Frame.Pivot = At.Right;
        var frame = panel.AddFrame(name, new(10, 0), new(width - sides / 2, height - 2 * ends)).Node;
        frame.Add(new FrameMask());
        frame.Add(new Image { Tint = Color.Clear });
        var list = frame.Add(new CardList { fill = fill });
        list.AddRing(cardSize, isColumn: true);
        list.Count = count;
        return (list, panel.Add(new PanelMover { ShowPosition = default, HidePosition = new(width + 40, 0) }));
    }

    void AddRing(Vector2 size, bool isColumn)
    {
        var boxes = Enumerable.Range(0, Boxes).Select(i => AddCard(i, size)).ToArray();
        var step = 0.96f * (isColumn ? size.Y : size.X);
        ring = Node.Add(new CircularList { Boxes = boxes, Step = step, SideScale = 0.78f, Fill = FillCard, IsVertical = isColumn });
        ring.Changed += _ => Centre();
    }

    void Build(Vector2 size)
    {
        AddRing(size, isColumn: false);
        ok = Node.AddButton("ui/buttons/round-positive", "ui/symbols/ok", position: new(size.X / 2 - 16, 30 - size.Y / 2),
            name: Node.Name + "Apply", clicked: Confirm).Node;
    }

    Frame AddCard(int number, Vector2 size)
    {
        var card = Node.AddImage("ui/panels/card", size: size, name: Node.Name + number);
        card.Node.Add(new Button()).Clicked += () => Tap(card.Frame);
        card.Node.Add(new SideCard(this));
        var picture = card.Node.AddFilling("Picture", Rim).Node.Add(new Image { KeepsShape = true });
        picture.TakesTouches = false;
        return card.Frame;
    }

    void FillCard(Frame card, int number)
    {
        var picture = card.Node.Children[0];
        picture.Active = number < count;
        if (picture.Active) fill(picture.Require<Image>(), number);
    }

    /// <summary>Fills all visible cards again.</summary>
    public void Refresh()
    {
        ring.SetCount(Math.Max(FewestCards, count));
        ok?.Active = Centred >= 0;
    }

    public Tween ScrollTo(int number) => ring.ScrollTo(number);

    void Centre()
    {
        ok?.Active = Centred >= 0;
        if (Centred < 0) return;
        ok?.ScaleTo(1, 0.25f).From(new(0.5f)).With(Ease.OutBack).InRealTime();
        StartShake();
        AudioController.PlaySound("sfx_plates_appearance");
        OnCentred?.Invoke(Centred);
    }

    /// <summary>Lets the button pulse while there is something to confirm.</summary>
    void StartShake()
    {
        shake?.Kill();
        shake = ok?.PunchScale(0.1f, 2, vibrato: 2, elasticity: 0.5f).After(0.1f).Loop().InRealTime();
    }

    /// <summary>Lets the cards come one by one, pile up in the middle and spread from there. A tap ends the animation at once.</summary>
    public async Task FlyIn()
    {
        const float way = 1600, apart = 0.1f, spreading = 0.5f;
        var middle = Node.Frame.Area.Center;
        (Node Card, Vector2 Place)[] cards = [.. ring.Boxes.Select(box => (box.Node, box.Node.Position))];
        (isFlyingIn, isHurried, ring.Enabled) = (true, false, false);
        ok?.Active = false;
        foreach (var (card, _) in cards) card.Position = middle + new Vector2(way, 0);
        var seconds = 0.4f;
        foreach (var (card, _) in cards)
        {
            AudioController.PlaySound("sfx_plates_appearance");
            flights.Add(card.MoveLocalTo(middle, seconds));
            seconds -= 0.01f;
            await Delay.Seconds(apart);
            if (!isFlyingIn) return;
        }
        await Delay.Seconds(0.4f);
        foreach (var pair in cards.GroupBy(card => MathF.Round((card.Place - middle).Length())).OrderByDescending(pair => pair.Key))
        {
            if (!isFlyingIn) return;
            foreach (var (card, place) in pair) flights.Add(card.MoveLocalTo(place, spreading));
            await Delay.Seconds(apart);
        }
        await Delay.Seconds(spreading);
        Land();
    }

    /// <summary>Ends the animation after a whole tap; releasing a finger that was down before doesn't count.</summary>
    protected override void OnUpdate()
    {
        isHurried |= isFlyingIn && Pointer.WentDown;
        if (isHurried && Pointer.WentUp) Land();
    }

    void Land()
    {
        if (!isFlyingIn) return;
        foreach (var flight in flights) flight.Kill();
        (isFlyingIn, ring.Enabled) = (false, true);
        Refresh();
    }

    void Tap(Frame card)
    {
        if (isFlyingIn) return;
        var from = card.Node.Position - Node.Frame.Area.Center;
        var way = (int)MathF.Round((ring.IsVertical ? -from.Y : from.X) / ring.Step);
        if (way == 0)
        {
            if (!ring.IsDragged) Confirm(); // a short swipe leafs through the cards, and the green button is right here
            return;
        }
        (isLeafing, steppedAt) = (Time.RealNow - steppedAt < Leafing, Time.RealNow);
        ring.ScrollTo(ring.Chosen + way);
    }

    void Confirm()
    {
        if (Centred >= 0) OnConfirmed?.Invoke(Centred);
    }

    /// <summary>
    /// Lets quick taps at the side lead from card to card. Only the second one doesn't: who taps twice on a card wants that card in the
    /// middle, neither the next one nor to confirm it.
    /// </summary>
    sealed class SideCard(CardList list) : Component, IQuickTaps
    {
        bool IQuickTaps.TakesQuickTaps(Vector2 screen) => list.isLeafing && !list.ring.IsSnapping && list.MiddleCard != Node;
    }

    /// <summary>Waits until the child has confirmed a card.</summary>
    public async Task<int> Choose()
    {
        int? chosen = null;
        void Take(int number) => chosen ??= number;
        OnConfirmed += Take;
        try
        {
            await Delay.Until(() => chosen != null);
            return chosen!.Value;
        }
        finally
        {
            OnConfirmed -= Take;
        }
    }
}
