namespace Common.Economy.Prices;

/// <summary>Returns what something costs or pays; 0 if the list has no entry for it.</summary>
public class PriceListGetter
{
    Price? priceList;

    /// <summary>Takes the game's price list, if it exists by now. Later changes of that list are seen, too.</summary>
    public void Awake() => priceList ??= ApplyRemoteConfig.Instance?.PriceList;

    public virtual int GetDeilyRewardPrice() => priceList?.DailyReward ?? 0;
    public virtual int GetWishesPrise() => priceList?.Wishes ?? 0;
    public virtual int GetFirstEntryPrise() => priceList?.FirstEntry ?? 0;

    public virtual int GetPrice(BallPriceType type) => Find("balls", type.ToString());
    public virtual int GetPrice(MasterBallType type) => Find("masterBalls", type.ToString());
    public virtual int GetPrice(DollPriceType type) => Find("dollCreatePrice", type.ToString().Replace("Doll", ""));
    public virtual int GetPrice(FirstFloorType type) => Find("firstFloorGamesPrice", type.ToString());
    public virtual int GetPrice(SecondFloorType type) => Find("secondFloorGamesPrice", type.ToString());
    public virtual int GetPrice(ThirdFloorType type) => Find("thirdFloorGamesPrice", type.ToString());

    int Find(string group, string name) => priceList?[$"{group}.{name}"] ?? 0;
}
