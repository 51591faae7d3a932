/*
 * Merges the purchase and shuffle events of the machines into two events that pass on the machine
 * concerned, so that listeners subscribe here once instead of at each machine. It also plays a
 * voice line one second after the start.
 */
namespace Game.MiniGames.Rewards.Sidekick;

/// <summary>Raises an event for a purchase at any of the machines.</summary>
sealed class BannersController : Component
{
    const float UntilVoice = 1;

    public event Action<Banner>? OnBannerPurchased, OnShufflePurchased;

    public required IReadOnlyList<Banner> Banners { get; init; }

    protected override void OnCreate()
    {
        foreach (var banner in Banners)
        {
            banner.OnPurchaseSucceeded += bought => OnBannerPurchased?.Invoke(bought);
            banner.OnShufflePurchaseSucceeded += shuffled => OnShufflePurchased?.Invoke(shuffled);
        }
    }

    protected override void OnStart() => Run(Greet());

    static IEnumerator Greet()
    {
        yield return Wait.Seconds(UntilVoice);
        VoicePlayer.Play(VoiceType.ON_MTSTERY_BALL_OPEN);
    }
}
