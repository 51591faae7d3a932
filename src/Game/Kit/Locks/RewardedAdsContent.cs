using Game.Services;

namespace Game.Kit.Locks;

/// <summary>
/// Something that a film would open; without adverts it opens one frame after the first tap. It is locked again in the next visit.
/// </summary>
public sealed class RewardedAdsContent : Component
{
    bool isUnlockedByAds;

    public event Action? OnUnlock, OnSucceededClick, OnFailed;

    /// <summary>The tap that opens it also counts.</summary>
    public bool IsAutoSucceededClick { get; init; }

    /// <summary>False: each tap has to open it anew.</summary>
    public bool IsUnlockedAfterRewarded { get; init; } = true;

    public void OnClick()
    {
        if (isUnlockedByAds) OnSucceededClick?.Invoke();
        else AdsManager.ShowRewardedAd(Open, () => OnFailed?.Invoke());
    }

    void Open()
    {
        if (!IsAlive) return;
        if (IsUnlockedAfterRewarded)
        {
            isUnlockedByAds = true;
            OnUnlock?.Invoke();
        }
        if (IsAutoSucceededClick) OnSucceededClick?.Invoke();
    }
}
