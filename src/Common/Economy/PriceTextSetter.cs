namespace Common.Economy;

/// <summary>Keeps a price written on its tag.</summary>
public sealed class PriceTextSetter : Component
{
    public required ResourceBilling Billing { get; init; }
    public required Label Text { get; init; }

    /// <summary>Whether the tag shows the price from the start; otherwise it keeps its own text until the price changes.</summary>
    public bool IsSetPriceOnStart { get; init; } = true;

    public void SetPriceToText() => Text.Text = Billing.Price.ToString();

    protected override void OnCreate() => Billing.OnPriceChanged += ShowNew;

    protected override void OnStart()
    {
        if (IsSetPriceOnStart) SetPriceToText();
    }

    protected override void OnDestroy() => Billing.OnPriceChanged -= ShowNew;

    void ShowNew(int price) => SetPriceToText();
}
