namespace Common.Economy;

/// <summary>The price of something, on the button that buys it.</summary>
public sealed class ResourceBilling : Component
{
    int price;
    Tween? jumping;

    public ResourceBilling() { }

    public ResourceBilling(int price, ResourceType type = ResourceType.Diamonds) => (Price, ResourceType) = (price, type);

    /// <summary>The purchase has succeeded; raised before <see cref="OnPurchaseSuccess"/>.</summary>
    public event Action? OnPurchaseSucceeded;

    public event Action? OnPurchaseSuccess;

    /// <summary>The player can't pay the price.</summary>
    public event Action? OnPurchaseFailed;

    /// <summary>The price was set, even if to the same value.</summary>
    public event Action<int>? OnPriceChanged;

    /// <summary>Whether the button sells; if not, a press does nothing and raises no event.</summary>
    public bool IsActive { get; set; } = true;

    public ResourceType ResourceType { get; init; } = ResourceType.Diamonds;

    /// <summary>The price, never below 0.</summary>
    public int Price
    {
        get => price;
        set
        {
            price = Math.Max(0, value);
            OnPriceChanged?.Invoke(price);
        }
    }

    /// <summary>
    /// The price of the latest purchase. <see cref="Price"/> may be the next one's already when a listener hears of the purchase.
    /// </summary>
    public int Paid { get; private set; }

    public bool IsCanConsume => Resource.IsCanConsume(price);

    /// <summary>Whether <see cref="Buy"/> sells now. Who gives something for the money asks this first.</summary>
    public bool Sells => IsActive && IsCanConsume && !Pointer.HasSlipped;

    Resource Resource => ResourceSystem.GetResource(ResourceType);

    /// <summary>Sells, or refuses. If the finger may have meant something else, the price jumps, so that the child knows what to tap.</summary>
    public void Buy()
    {
        if (!IsActive) return;
        if (!IsCanConsume)
        {
            OnPurchaseFailed?.Invoke();
            return;
        }
        if (!Sells)
        {
            Jump();
            return;
        }
        Paid = price;
        Resource.Count -= Paid;
        OnPurchaseSucceeded?.Invoke();
        OnPurchaseSuccess?.Invoke();
        AnalyticsDataSpentDiamonds.IncreaseDiamonds(Paid);
    }

    /// <summary>Lets the price jump, for a child that touches what it belongs to.</summary>
    public void Jump()
    {
        jumping?.Kill();
        jumping = Node.PunchScale(0.2f, 0.5f, 4);
    }
}
