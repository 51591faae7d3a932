namespace Common.Kit.Locks;

/// <summary>Shows on a slot whether it is locked, and its price; a refused tap makes the price jump, and shakes what is too dear.</summary>
public sealed class LockView : Component
{
    /// <summary>Seconds for which the price stays after a purchase, so that the child sees what it paid.</summary>
    const float PriceLeavesAfter = 1.25f;

    /// <summary>The ball machine's size as a share of the slot, and the seconds for which it shows.</summary>
    const float MachineSize = 0.96f, MachineStays = 1.5f;

    ContentItem item = null!;
    Tween? shaking, jumping;
    Node? price, padlock;

    public required Image Icon { get; init; }
    public required SelectedIconChanger Slot { get; init; }

    protected override void OnPlaced() => item = Node.Require<ContentItem>();

    protected override void OnCreate()
    {
        item.OnLocked += ShowLocked;
        item.OnUnlocked += ShowOpen;
        item.OnRefusedClick += Refuse;
    }

    protected override void OnEnable() => item.UpdateState();

    /// <summary>
    /// Adds a counter that comes in when something is bought, so that the child sees what it has paid and what is left. Most games have no
    /// counter of their own.
    /// </summary>
    protected override void OnStart()
    {
        var currency = item.Billing.ResourceType;
        if (item.IsAvailable || !item.CanBeBought || World.Scene!.Root.AllBelow<ResourceView>().Any(view => view.Type == currency)) return;
        Node.GetInParents<Canvas>()!.Node.AddCounter(currency, staysVisible: false);
    }

    void ShowLocked()
    {
        ShowSlot("ui/panels/slot-locked", 0.8f);
        padlock ??= AddPadlock();
        price ??= item.CanBeBought ? AddPrice() : AddVip();
        if (item.SidekickID >= 0 && price.Find("Ball") == null) AddBall(price);
    }

    void ShowOpen()
    {
        ShowSlot("ui/panels/slot-normal", 1);
        padlock?.Destroy();
        padlock = null;
        if (price is not { } tag) return;
        price = null;
        tag.ScaleTo(0, 0.25f).With(Ease.InBack).After(item.CanBeBought ? PriceLeavesAfter : 0).OnDone(tag.Destroy);
        Node.PunchScale(0.15f, 0.5f, 4);
    }

    void ShowSlot(string picture, float strength)
    {
        Slot.DefaultSprite = Picture.Load(picture);
        Slot.SetSelected(Slot.IsSelected);
        Icon.Tint = Icon.Tint.WithAlpha(strength);
    }

    /// <summary>Adds the padlock in the slot's upper corner, in front of the thing.</summary>
    Node AddPadlock()
    {
        var size = Node.Frame.FullSize.Y;
        var image = Node.AddImage("ui/panels/lock", new Vector2(0.3f, 0.28f) * size, new(0.35f * size), name: "Padlock");
        image.TakesTouches = false;
        return image.Node;
    }

    Node AddPrice()
    {
        var size = Node.Frame.FullSize.Y;
        var tag = Node.AddImage("ui/buttons/price-tag", new(0, -0.36f * size), name: "Price");
        tag.TakesTouches = false;
        tag.Node.Add(new PriceTag(item.Billing));
        tag.Node.Scale = new(0.004f * size);
        tag.Node.AddImage(ResourceItemFactory.PictureOf(item.Billing.ResourceType), new(-52, 4), new(70)).TakesTouches = false;
        tag.Node.AddLabel(item.Billing.Price.ToString(), new(30, 4), 52);
        return tag.Node;
    }

    /// <summary>Adds a crown in place of the price, for an option that can only be won.</summary>
    Node AddVip()
    {
        var size = Node.Frame.FullSize.Y;
        var tag = Node.AddFrame("Vip").Node;
        tag.AddImage("icons/crown", new(0, -0.36f * size), new(0.34f * size), name: "Crown").TakesTouches = false;
        return tag;
    }

    /// <summary>Adds the ball of the machine that opens the option.</summary>
    void AddBall(Node tag)
    {
        var size = Node.Frame.FullSize.Y;
        var ball = tag.AddImage("ui/balls/" + SidekickSystem.GetRarity(item.SidekickID).ToString().ToLowerInvariant(),
            size: new(0.42f * size / tag.Scale.Y), name: "Ball");
        ball.TakesTouches = false;
        ball.Node.Position = (new Vector2(-0.3f, 0.3f) * size - tag.Position) / tag.Scale;
    }

    /// <summary>Lets the price jump. The rest is for who can't pay it: who can has only scrolled, and isn't too poor.</summary>
    void Refuse()
    {
        jumping?.Kill();
        jumping = price?.PunchScale(0.2f, 0.5f, 4);
        if (item.CanBeBought && item.Billing.IsCanConsume) return;
        AudioController.PlaySound("sfx_button_wrong");
        shaking?.Kill();
        shaking = Node.PunchPosition(new(14, 0), 0.4f, 12);
        if (item.SidekickID >= 0) ShowMachine();
    }

    /// <summary>Shows for a moment the ball machine that opens the option.</summary>
    void ShowMachine()
    {
        if (Node.Find("Machine") != null) return;
        var rarity = SidekickSystem.GetRarity(item.SidekickID).ToString().ToLowerInvariant();
        var machine = Node.AddImage($"minigames/rewards/sidekick/machine-{rarity}",
            size: Node.Frame.FullSize * MachineSize, name: "Machine");
        (machine.KeepsShape, machine.TakesTouches) = (true, false);
        machine.Node.ScaleTo(1, 0.3f).From(new(0.2f)).With(Ease.OutBack)
            .OnDone(() => machine.Node.ScaleTo(0, 0.2f).After(MachineStays).OnDone(machine.Node.Destroy));
    }
}
