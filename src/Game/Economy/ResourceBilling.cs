using Game.Services;

namespace Game.Economy;

/// <summary>The price of something, on the button that buys it.</summary>
public sealed class ResourceBilling : Component
{
    int price;

    public ResourceBilling() { }

    public ResourceBilling(int price, ResourceType type = ResourceType.Diamonds) => (Price, ResourceType) = (price, type);

    /// <summary>Heard before <see cref="OnPurchaseSuccess"/>.</summary>
    public event Action? OnPurchaseSucceeded;

    public event Action? OnPurchaseSuccess;

    /// <summary>The player can't pay.</summary>
    public event Action? OnPurchaseFailed;

    /// <summary>Also when the same price is set again.</summary>
    public event Action<int>? OnPriceChanged;

    /// <summary>False: nothing is sold and nothing is said.</summary>
    public bool IsActive { get; set; } = true;

    public ResourceType ResourceType { get; init; } = ResourceType.Diamonds;

    /// <summary>Never below 0: nobody is paid for buying.</summary>
    public int Price
    {
        get => price;
        set
        {
            price = Math.Max(0, value);
            OnPriceChanged?.Invoke(price);
        }
    }

    public bool IsCanConsume => Resource.IsCanConsume(price);

    Resource Resource => ResourceSystem.GetResource(ResourceType);

    public void Buy()
    {
        if (!IsActive) return;
        if (!IsCanConsume)
        {
            OnPurchaseFailed?.Invoke();
            return;
        }
        var paid = price; // who hears of the purchase may set the next price
        Resource.Count -= paid;
        OnPurchaseSucceeded?.Invoke();
        OnPurchaseSuccess?.Invoke();
        AnalyticsDataSpentDiamonds.IncreaseDiamonds(paid);
    }
}
