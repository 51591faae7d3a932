namespace Common.Economy;

/// <summary>Keeps the tag behind a price golden as long as the player can pay it, and pale otherwise.</summary>
public sealed class PriceTag(ResourceBilling billing) : Component
{
    Resource Purse => ResourceSystem.GetResource(billing.ResourceType);

    /// <summary>Something else may have been bought while the tag was hidden.</summary>
    protected override void OnEnable()
    {
        Purse.OnCountUpdate += Show;
        billing.OnPriceChanged += Show;
        Show(billing.Price);
    }

    protected override void OnDisable()
    {
        Purse.OnCountUpdate -= Show;
        billing.OnPriceChanged -= Show;
    }

    void Show(int before, int now) => Show(billing.Price);

    void Show(int price) =>
        Node.Require<Image>().Picture = Picture.Load(billing.IsCanConsume ? "ui/buttons/price-tag" : "ui/buttons/price-tag-off");
}
