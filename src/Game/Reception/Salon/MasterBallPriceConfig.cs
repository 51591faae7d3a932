namespace Game.Reception.Salon;

/// <summary>What it costs to open each cabinet, in diamonds, from <c>data/master-ball-prices.json</c>.</summary>
public static class MasterBallPriceConfig
{
    const int Usual = 10;

    static readonly Lazy<Dictionary<string, int>> prices = new(() =>
        Assets.ReadJson<Dictionary<string, int>>("data/master-ball-prices.json", []));

    public static int GetPrice(CabinetType cabinet) => prices.Value.GetValueOrDefault(cabinet.ToString(), Usual);
}
