/*
 * While enabled, listens to the ResourceBilling on its node and passes the price paid on to
 * CustomAnalyticsService; a purchase in another resource than diamonds is ignored.
 */
namespace Common.Services;

/// <summary>Logs what is bought for diamonds on its node.</summary>
public sealed class BuyItemAnalytics(AnalyticPurchaseType type) : Component
{
    ResourceBilling billing = null!;

    protected override void OnCreate() => billing = Node.Require<ResourceBilling>();

    protected override void OnEnable() => billing.OnPurchaseSuccess += Send;

    protected override void OnDisable() => billing.OnPurchaseSuccess -= Send;

    void Send()
    {
        if (billing.ResourceType == ResourceType.Diamonds) CustomAnalyticsService.SendCrystalShopItem(type, billing.Paid);
    }
}
