namespace Yard;

/// <summary>A button that takes diamonds, as long as there are enough.</summary>
sealed class PriceController : Component
{
    readonly Resource resource = ResourceSystem.GetResource(ResourceType.Diamonds);
    int currentPrice;

    public required Label priceText { get; init; }
    public required Button aplay { get; init; }

    protected override void OnCreate() => aplay.Clicked += Aplay;

    /// <summary>Sets the first price. The code that shows the button has to call it.</summary>
    public void Satrt() => ChangePrice(20);

    public void ChangePrice(int price)
    {
        (currentPrice, priceText.Text) = (price, price.ToString());
        aplay.Interactable = resource.IsCanConsume(price);
    }

    void Aplay()
    {
        resource.Count -= currentPrice;
        ChangePrice(currentPrice);
    }
}
