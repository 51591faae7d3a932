using Tests.Engine;
using Tests.Engine.Storage;

namespace Tests.Common.Economy;

public class MoneyTests
{
    [Fact]
    public void A_price_equal_to_the_balance_leaves_nothing_and_one_more_is_refused()
    {
        var host = Stage.Start();
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        diamonds.Count = 20;
        var shop = host.Scene.Root.Add(new Node("Shop"));
        var billing = shop.Add(new ResourceBilling(20));
        var heard = new List<string>();
        billing.OnPurchaseSucceeded += () => heard.Add("sold");
        billing.OnPurchaseFailed += () => heard.Add("refused");

        billing.IsActive = false;
        billing.Buy();
        billing.IsActive = true;
        billing.Buy();
        Assert.Equal((0, 20), (diamonds.Count, AnalyticsDataSpentDiamonds.GetDiamonds()));
        billing.Price = 1;
        billing.Buy();
        billing.Price = -50;
        billing.Buy();
        Assert.Equal(0, diamonds.Count);
        Assert.Equal(["sold", "refused", "sold"], heard);
    }

    /// <summary>Puts up a price of 20, in a list or alone, for a player who has 50.</summary>
    static (HeadlessHost Host, Resource Diamonds, Node Price) OpenShop(bool isInList)
    {
        var host = Stage.Start();
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        diamonds.Count = 50;
        var canvas = host.Scene.Root.AddCanvas().Node;
        var button = (isInList ? canvas.AddList("List", new(400, 400)).Content.Node : canvas).AddButton("ui/buttons/pill-positive");
        button.Clicked += button.Node.Add(new ResourceBilling(20)).Buy;
        host.Step();
        return (host, diamonds, button.Node);
    }

    /// <summary>A finger that goes along a list may have meant to scroll. Elsewhere it can only have meant the price.</summary>
    [Theory]
    [InlineData(true, 0, 25, 0)]
    [InlineData(true, 25, 0, 20)]
    [InlineData(false, 0, 25, 20)]
    public void A_finger_that_slips_pays_unless_it_goes_along_a_list(bool isInList, int x, int y, int paid)
    {
        var (host, diamonds, price) = OpenShop(isInList);
        var place = HeadlessHost.PlaceOf(price);
        host.Drag(place, place + new Vector2(x, y), 0.1f).Run(0.5f);
        Assert.Equal(50 - paid, diamonds.Count);
        host.Tap(place);
        Assert.Equal(30 - paid, diamonds.Count);
    }

    /// <summary>A large price that stands alone, as in the doll shop, is also bought by a finger that rolls while it presses firmly.</summary>
    [Theory]
    [InlineData(true, 60, 0, 0)]
    [InlineData(true, 0, 60, 0)]
    [InlineData(false, 60, 0, 20)]
    public void A_stroke_that_comes_back_to_a_price_in_a_list_only_makes_it_jump(bool isInList, int x, int y, int paid)
    {
        var (host, diamonds, price) = OpenShop(isInList);
        var place = HeadlessHost.PlaceOf(price);
        host.Press(place).Move(place + new Vector2(x, y)).Release(place).Run(0.3f);
        Assert.Equal(50 - paid, diamonds.Count);
        if (y == 0) Assert.Equal(paid == 0, price.Sway.Scale != default);
        host.Run(0.5f).Tap(place);
        Assert.Equal(30 - paid, diamonds.Count);
    }

    [Fact]
    public void Event_currency_that_is_earned_meanwhile_can_be_spent_and_outlives_the_game()
    {
        using var data = new FreshData();
        var host = Stage.Start();
        Preferences.SetString("ResourceGUID-Sun", "no guid");
        var billing = host.Scene.Root.Add(new ResourceBilling(130, ResourceType.Sun));
        Assert.False(billing.IsCanConsume);
        ResourceSystem.GetResource(ResourceType.Sun).Count += 50;
        billing.Buy();
        Stage.Start();
        Assert.Equal(20, ResourceSystem.GetResource(ResourceType.Sun).Count);
        Assert.Equal(20, Preferences.GetInt("ResourceCount-Sun"));
    }
}
