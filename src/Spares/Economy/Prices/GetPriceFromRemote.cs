namespace Spares.Economy.Prices;

/// <summary>A new price for the thing on whose node it stands. Whoever sets it calls what depends on it.</summary>
public sealed class GetPriceFromRemote : Component
{
    public int NewPrice { get; set; }
    public Action? OnChangePrice { get; set; }
}
