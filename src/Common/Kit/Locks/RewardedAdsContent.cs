namespace Common.Kit.Locks;

/// <summary>
/// Opens an item that a rewarded film would open. As there are no adverts, it opens one frame after the first tap, and is locked again at
/// the next visit.
/// </summary>
public sealed class RewardedAdsContent : Component
{
    bool isUnlockedByAds;

    public event Action? OnUnlock, OnSucceededClick, OnFailed;

    /// <summary>Whether the tap that opens the item also counts as a click.</summary>
    public bool IsAutoSucceededClick { get; init; }

    /// <summary>Whether the item stays open; otherwise it is locked again after each click.</summary>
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
