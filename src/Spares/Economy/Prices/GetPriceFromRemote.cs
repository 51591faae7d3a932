namespace Spares.Economy.Prices;

/// <summary>Holds a new price for the thing on its node. Code that sets the price has to call <see cref="OnChangePrice"/>.</summary>
public sealed class GetPriceFromRemote : Component
{
    public int NewPrice { get; set; }
    public Action? OnChangePrice { get; set; }
}
