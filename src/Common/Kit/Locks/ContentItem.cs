namespace Common.Kit.Locks;

/// <summary>
/// The lock of one option. A tap on an open option passes; a tap on a locked one buys it, if it can be bought and the player has enough,
/// and chooses it at once. What was bought stays open for ever.
/// </summary>
public sealed class ContentItem : Component
{
    /// <summary>Players' files have this in all that was bought, with its spaces.</summary>
    const string PREFS_PREFIX = "Content Item - ";

    const int PAID_ITEM_PRICE = 30;

    /// <summary>The prices of sidekicks, by rarity.</summary>
    static readonly int[] sidekickPrices = [20, 30, 50, 100];

    public event Action? OnUnlocked, OnLocked;
    public event Action? OnSucceededClick;

    /// <summary>Called when a tap on the option doesn't buy it, and when a locked one is pulled at.</summary>
    public event Action? OnRefusedClick;

    /// <summary>The option's name in the player's data. It must never change.</summary>
    public string UniqueID { get; init; } = "";

    public LockType Type { get; private set; } = LockType.Free;
    public LockType StartType { init => Type = value; }

    public Event Event { get; init; }
    public int SidekickID { get; init; } = -1;

    /// <summary>The option's price. If the node has no billing, the price follows from the lock and the sidekick's rarity.</summary>
    public ResourceBilling Billing => field ??= Node.Get<ResourceBilling>() ?? Node.Add(new ResourceBilling(UsualPrice));

    int UsualPrice => Type == LockType.SidekickPaid ? sidekickPrices[(int)SidekickSystem.GetRarity(SidekickID)] : PAID_ITEM_PRICE;

    /// <summary>Whether the option is free, bought or won. Hints point only at such options.</summary>
    public bool IsAvailable =>
        Type == LockType.Free || (CanBeBought && IsItemBought(UniqueID)) || (CanBeWon && SidekickSystem.IsUnlocked(SidekickID));

    public bool CanBeBought => Type is LockType.Paid or LockType.SidekickPaid;

    bool CanBeWon => Type is LockType.SidekickPaid or LockType.SidekickLockedVip;

    /// <summary>
    /// Returns the ID of something to wear. It is the same wherever the thing is offered: what was bought in one game is open in all.
    /// </summary>
    /// <param name="name">The skin's name, without its part.</param>
    public static string GarmentID(string name) => "fitting-" + name;

    public static bool IsItemBought(string id) => Preferences.HasKey(PREFS_PREFIX + id);

    /// <summary>Opens the option for good, as if it was bought.</summary>
    public static void Give(string id) => Preferences.SetInt(PREFS_PREFIX + id, 1);

    protected override void OnEnable() => UpdateState();

    public void UpdateState() => (IsAvailable ? OnUnlocked : OnLocked)?.Invoke();

    /// <summary>Changes the lock from outside, as when an event opens its own items.</summary>
    public void SetState(LockType type)
    {
        Type = type;
        UpdateState();
    }

    public void Click()
    {
        if (IsAvailable) OnSucceededClick?.Invoke();
        else if (!TryToBuy()) Refuse();
    }

    /// <summary>Answers a finger that pulls at the locked option, which doesn't come along.</summary>
    public void Refuse() => OnRefusedClick?.Invoke();

    bool TryToBuy()
    {
        if (!CanBeBought || UniqueID == "" || !Billing.Sells || Pointer.WasStroke) return false;
        if (Node.Get<BuyItemAnalytics>() == null) Node.Add(new BuyItemAnalytics(AnalyticPurchaseType.game));
        Billing.Buy();
        Give(UniqueID);
        AnalyticsDataItems.Bought.AddItem(SidekickID, Node.Name);
        AudioController.PlaySound("sfx_button_buy_for_crystals");
        if (Camera.Main is { } camera)
            ResourceViewInteractive.Consume(Billing.Price, Billing.ResourceType, camera.ToWorld(Interface.PlaceOnScreen(Node)));
        OnUnlocked?.Invoke();
        OnSucceededClick?.Invoke();
        return true;
    }
}
