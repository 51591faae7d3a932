/*
 * Puts a shuffle button with its price tag on a machine and ties it to a purchase. A click only
 * starts the billing. The outcome comes back through its two events: success takes the diamonds
 * from the shared counter and tells the banner, while failure shakes the button and leaves the
 * cards alone.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>The button that puts other cards into a machine, for a few diamonds.</summary>
static class ShuffleButton
{
    static readonly Vector2 place = new(258, 240), size = new(120, 128);

    public static void AddTo(Node machine, Banner banner, Banner.Settings settings)
    {
        var button = machine.AddButton("ui/buttons/round-neutral", "ui/symbols/shuffle", position: place, size: size,
            name: "Shuffle" + banner.Rarity);
        var billing = button.Node.Add(new ResourceBilling(settings.ShufflePrice));
        button.Node.Add(new BuyItemAnalytics(AnalyticPurchaseType.ball));
        var tag = button.Node.AddImage("ui/buttons/price-tag", new(0, -70), new(112, 50), name: "Price");
        // The tag and its diamond lie over part of the button, so they let touches through to it.
        tag.TakesTouches = false;
        tag.Node.Add(new PriceTag(billing));
        tag.Node.AddImage("ui/counters/diamond", new(-26, 2), new(34)).TakesTouches = false;
        tag.Node.AddLabel(billing.Price.ToString(), new(16, 2), 30);
        button.Clicked += () =>
        {
            // ScrollSnapping clears this flag on all machines while the row moves and sets it
            // again for the one that comes to rest, so a tap on a sliding or neighbouring machine
            // buys nothing.
            if (banner.IsInteractable) billing.Buy();
        };
        billing.OnPurchaseSuccess += () =>
        {
            AnalyticsSender.LogSucceeded(AnalyticsSender.Button.Shuffle, banner.Rarity);
            AudioController.PlaySound("stir");
            settings.Counter.Consume(billing.Paid, Interface.PlaceOnScreen(button.Node));
            banner.Button_OnShufflePurchaseSucceeded();
        };
        billing.OnPurchaseFailed += () =>
        {
            AnalyticsSender.LogFailed(AnalyticsSender.Button.Shuffle, banner.Rarity);
            ShowRefusal(button.Node);
        };
    }

    /// <summary>Shakes the button, because the player has too few diamonds.</summary>
    public static void ShowRefusal(Node button)
    {
        AudioController.PlaySound("sfx_button_wrong");
        button.PunchRotation(4, 0.4f, 6);
    }
}
