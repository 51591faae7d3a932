using System.Text.Json.Nodes;

namespace Tests.Common.Economy;

public class PriceListTests
{
    readonly PriceListGetter prices = new();
    readonly ApplyRemoteConfig source;

    public PriceListTests()
    {
        _ = new HeadlessHost();
        World.Persistent.Add("Settings").Add<RemoteConfig>();
        source = ApplyRemoteConfig.Instance!;
        prices.Awake();
    }

    void Deliver(string text) => source.ApplyRemoteSettings(new JsonObject { ["Testing"] = text });

    [Fact]
    public void What_is_delivered_replaces_single_prices()
    {
        var rare = prices.GetPrice(BallPriceType.Rare);
        Deliver("""{ "dollCreatePrice": { "UnCommon": 70 }, "balls": { "Common": -3 }, "Wishes": 4, "Something": 1 }""");
        Assert.Equal((70, 0, 4, rare),
            (prices.GetPrice(DollPriceType.DollUnCommon), prices.GetPrice(BallPriceType.Common), prices.GetWishesPrise(),
            prices.GetPrice(BallPriceType.Rare)));
        Assert.True(rare > 0, "the game's own configuration has no price for a rare ball");
        Assert.Equal(0, prices.GetPrice(ThirdFloorType.Spa));
    }

    [Theory, ExpectError("old")]
    [InlineData("{ \"balls\": ")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"balls\": { \"Rare\": \"cheap\" } }")]
    public void What_cannot_be_read_leaves_the_old_prices(string text)
    {
        var rare = prices.GetPrice(BallPriceType.Rare);
        Deliver(text);
        Assert.Equal(rare, prices.GetPrice(BallPriceType.Rare));
    }

    [Fact]
    public void A_second_list_gives_way_to_the_first()
    {
        var second = new Node("Second");
        second.Add<ApplyRemoteConfig>().Install(new());
        Assert.Same(source, ApplyRemoteConfig.Instance);
    }
}
