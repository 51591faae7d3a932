/*
 * Takes payment for a ball, either from the stash or through billing. AddTo builds the button with
 * its parts, and OnCreate wires the events and reads the stash. A stash ball leads straight from
 * OnClick to Succeed, whereas a price goes through billing, whose outcome arrives in Pay or
 * Refuse. Succeed hands over to the banner, which unlocks the cards. Paleness and pulsing follow
 * the resource count, the stash and the banner's interactable state.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>
/// The button that lets a ball out. Balls that were presents are used first: the button then shows their number. It moves while its ball can
/// be paid, and is pale while the price in diamonds is too high.
/// </summary>
sealed class BuyButtonHandler : Component
{
    const float PaleWhenTooDear = 0.5f;

    static readonly Vector2 place = new(34, 226), size = new(330, 168);

    readonly AlphaGroup look = new();

    Banner banner = null!;
    ResourceBilling billing = null!;
    ResourceViewAnimation counter = null!;
    Node diamond = null!, ball = null!;
    Label text = null!;
    TweenEffectObject pulsing = null!;
    /// <summary>
    /// A copy of the stash count, read in UpdateState alone: at creation and after this button has
    /// used a ball.
    /// </summary>
    int stashNumber;

    public static void AddTo(Node machine, Banner banner, Banner.Settings settings)
    {
        var button = machine.AddButton("ui/buttons/pill-positive", position: place, size: size, name: "Buy" + banner.Rarity);
        var face = button.Face!.Node;
        Node Icon(string picture, float side)
        {
            var icon = face.AddImage(picture, new(-62, 0), new(side));
            icon.TakesTouches = false;
            return icon.Node;
        }
        var handler = button.Node.Add(new BuyButtonHandler
        {
            banner = banner, counter = settings.Counter, billing = button.Node.Add(new ResourceBilling(settings.Price)),
            diamond = Icon("ui/counters/diamond", 88), ball = Icon("ui/balls/" + banner.Rarity.ToString().ToLowerInvariant(), 116),
            text = face.AddLabel("", new(46, 2), 66, Color.White, new(150, 90), name: "Price"),
            pulsing = button.Node.Add(new TweenEffectObject(new Pulsing())),
        });
        button.Node.Add(new BuyItemAnalytics(AnalyticPurchaseType.ball));
        button.Clicked += handler.OnClick;
    }

    protected override void OnCreate()
    {
        Node.Add(look);
        billing.OnPurchaseSuccess += Pay;
        billing.OnPurchaseFailed += Refuse;
        banner.OnInteractableChanged += _ => Stir();
        banner.OnItemsLoaded += Stir;
        UpdateState();
    }

    protected override void OnEnable() => ResourceSystem.GetResource(billing.ResourceType).OnCountUpdate += ShowWhetherAffordable;

    protected override void OnDisable() => ResourceSystem.GetResource(billing.ResourceType).OnCountUpdate -= ShowWhetherAffordable;

    bool CanBePaid => stashNumber > 0 || billing.IsCanConsume;

    /// <summary>
    /// Ignores both counts and asks CanBePaid instead, which is why UpdateState can call it with
    /// zeros.
    /// </summary>
    void ShowWhetherAffordable(int before, int now)
    {
        look.Alpha = CanBePaid ? 1 : PaleWhenTooDear;
        Stir();
    }

    /// <summary>Shows the number of balls, or the price.</summary>
    void UpdateState()
    {
        stashNumber = BannersStash.GetFromStashNumber(banner.Rarity);
        (diamond.Active, ball.Active) = (stashNumber == 0, stashNumber > 0);
        text.Text = stashNumber > 0 ? $"x{stashNumber}" : billing.Price.ToString();
        ShowWhetherAffordable(0, 0);
    }

    /// <summary>
    /// Needs both conditions, so it is called again whenever either may have changed: the count,
    /// the stash or the banner's interactable state.
    /// </summary>
    void Stir()
    {
        if (CanBePaid && banner.IsInteractable) pulsing.Play();
        else pulsing.Stop(immediate: false);
    }

    void OnClick()
    {
        if (!banner.IsInteractable) return;
        if (stashNumber == 0)
        {
            billing.Buy();
            return;
        }
        // With two balls in the stash, this press leaves one and the label turns to "x1"; the
        // press after that leaves none, and the diamond and the price appear. The label is brought
        // up to date before Succeed makes the banner uninteractable, which then stops the pulsing.
        BannersStash.RemoveOneFromStash(banner.Rarity);
        UpdateState();
        Succeed();
    }

    void Pay()
    {
        AudioController.PlaySound("sfx_button_buy_for_crystals");
        counter.OnAnimationComplete += TellEnd;
        counter.Consume(billing.Paid, Interface.PlaceOnScreen(banner.Chute));
        Succeed();

        // A named function, so that the same delegate can be removed again; otherwise each
        // purchase would add one more log line to every later animation.
        void TellEnd()
        {
            counter.OnAnimationComplete -= TellEnd;
            OvraDebug.Game.Log("ANIMATION COMPLETED");
        }
    }

    void Succeed()
    {
        AnalyticsSender.LogSucceeded(AnalyticsSender.Button.Buy, banner.Rarity);
        // Makes the banner uninteractable, so OnClick ignores further presses until the banner has
        // loaded its next cards.
        banner.Button_OnPurchaseSucceeded();
    }

    void Refuse()
    {
        AnalyticsSender.LogFailed(AnalyticsSender.Button.Buy, banner.Rarity);
        ShuffleButton.ShowRefusal(Node);
    }
}
