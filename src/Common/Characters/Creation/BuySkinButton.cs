namespace Common.Characters.Creation;

/// <summary>The price of one of the dolls in the shop. What it costs flies from the counter to the button.</summary>
public sealed class BuySkinButton : Component, IPointerClick
{
    const int PriceStep = 50;
    const float PaleWhenTooDear = 0.5f;

    readonly AlphaGroup look = new();
    Routine? reopening;

    public required ResourceBilling Billing { get; init; }
    public required Button Button { get; init; }
    public required ResourceViewAnimation DiamondsAnimation { get; init; }

    public required DollTypeBuy DollTypeBuy { get; init; }

    /// <summary>Tells whether there is a place for another doll. Asked before any money is taken.</summary>
    public required Func<bool> HasRoom { get; init; }

    /// <summary>The buttons of all dolls in the shop, which are locked together: dolls are sold one at a time.</summary>
    public required IReadOnlyList<Button> AllBuyButtons { get; init; }

    protected override void OnCreate()
    {
        Node.Add(look);
        Button.Clicked += () =>
        {
            if (HasRoom()) Billing.Buy();
        };
        Billing.OnPurchaseFailed += Refuse;
    }

    protected override void OnEnable()
    {
        ResourceSystem.GetResource(Billing.ResourceType).OnCountUpdate += ShowWhetherAffordable;
        Billing.OnPriceChanged += ShowWhetherAffordable;
        ShowWhetherAffordable();
    }

    protected override void OnDisable()
    {
        ResourceSystem.GetResource(Billing.ResourceType).OnCountUpdate -= ShowWhetherAffordable;
        Billing.OnPriceChanged -= ShowWhetherAffordable;
    }

    /// <summary>
    /// Called after a purchase. The next doll of this kind costs more until the scene starts anew, and the shop is closed until <see
    /// cref="Reopen"/>.
    /// </summary>
    public void Buy()
    {
        Close();
        Billing.Price += PriceStep;
    }

    /// <summary>Called after a purchase. The price stays, and the shop opens again after the given seconds.</summary>
    public void BuyAndWait(float time)
    {
        Close();
        reopening = Node.Invoke(Reopen, time);
    }

    public void Reopen()
    {
        reopening?.Stop();
        Billing.IsActive = true;
        foreach (var button in AllBuyButtons) button.Interactable = true;
    }

    void Close()
    {
        AnalyticsManager.Log("c_gp_create_avatar",
            new Dictionary<string, object> { ["avatar_name"] = DollTypeBuy.ToString(), ["avatar_price"] = Billing.Price });
        AudioController.PlaySound("sfx_button_buy_for_crystals");
        DiamondsAnimation.Consume(Billing.Price, Interface.PlaceOnScreen(Node));
        Billing.IsActive = false;
        foreach (var button in AllBuyButtons) button.Interactable = false;
    }

    /// <summary>Shakes the price if it can't be paid yet because a lesson keeps it locked.</summary>
    public void OnPointerClick(PointerEvent e)
    {
        if (!Button.Interactable && Billing.IsActive) Shake();
    }

    void Shake()
    {
        AudioController.PlaySound("sfx_button_wrong");
        Node.PunchPosition(new(18, 0), 0.4f, 12);
    }

    void Refuse()
    {
        Shake();
        DiamondsAnimation.Node.PunchScale(0.15f, 0.4f, 4);
    }

    void ShowWhetherAffordable(int before, int now) => ShowWhetherAffordable();

    void ShowWhetherAffordable(int price) => ShowWhetherAffordable();

    void ShowWhetherAffordable() => look.Alpha = Billing.IsCanConsume ? 1 : PaleWhenTooDear;
}
