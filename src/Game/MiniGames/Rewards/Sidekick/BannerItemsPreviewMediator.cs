namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>Shows a purchase: the cards slip into a ball, the ball rolls out, wobbles and bursts, and the cards are shown.</summary>
sealed class BannerItemsPreviewMediator : Component
{
    const float DelayForShowItems = 1.5f, CardsLeave = 0.25f;

    Banner? currentBanner;

    public required BannersController Controller { get; init; }
    public required ItemsPanel Panel { get; init; }

    protected override void OnCreate()
    {
        Controller.OnBannerPurchased += banner => Run(() => Preview(banner));
        Panel.OnAnimationItemsCompleted += () => currentBanner?.LoadItems();
    }

    async Task Preview(Banner banner)
    {
        currentBanner = banner;
        ItemView[] cards = [.. banner.ItemViews];
        banner.GenerateNewItems();
        foreach (var card in cards) card.Node.ScaleTo(0, CardsLeave).With(Ease.InBack);
        Panel.LetBallOut(banner);
        await Delay.Seconds(DelayForShowItems);
        Panel.ShowItems(cards);
        AudioController.PlaySound("sfx_well_done_panel");
        VoicePlayer.Play(VoiceType.ON_CASE_OPEN);
    }
}
