namespace Common.Economy;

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

    /// <summary>What the latest purchase has cost. Whoever hears of it may have set the next price already.</summary>
    public int Paid { get; private set; }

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
        Paid = price;
        Resource.Count -= Paid;
        OnPurchaseSucceeded?.Invoke();
        OnPurchaseSuccess?.Invoke();
        AnalyticsDataSpentDiamonds.IncreaseDiamonds(Paid);
    }
}
