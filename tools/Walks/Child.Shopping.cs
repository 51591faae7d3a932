/*
 * Buys salon rooms and a doll by tapping through the reception floor, as a player would. Both
 * public methods start that floor, find the price and hand the tap to Pay, which checks the
 * balance before and after and waits until the save data shows the purchase.
 */
using Game.Reception.Hub.Challenge;
using Game.Reception.Salon;

namespace Walks;

/// <summary>How a child spends its diamonds on the floors.</summary>
public sealed partial class Child
{
    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    /// <summary>Opens all rooms of the salon with the masters' balls, beginning at the hall.</summary>
    public void BuyRooms()
    {
        var meetsRival = !ChallengeButton.IsFirsShow(); // the rival appears once
        Start(Scenes.ReceptionFloor_1);
        // Tap throws if no such live node appears within 30 seconds, so it is tried only when the
        // rival is expected.
        if (meetsRival) Tap("CloseDuel");
        foreach (var room in SalonLayout.Rooms.OrderBy(room => room.Order).Where(room => !SaveManager.ActiveCabinet((int)room.Cabinet)))
        {
            var ball = Root.AllBelow<MasterBallController>().First(ball => ball.Room == room);
            LookAt(ball.Node);
            Pay(MasterBallPriceConfig.GetPrice(room.Cabinet), () => Tap(ball.Node), () => SaveManager.ActiveCabinet((int)room.Cabinet),
                $"way into {room.Cabinet}");
            // The purchase may be saved while the ball is still alive; the next room waits until
            // it has gone.
            Await(() => !ball.IsAlive, $"master in {room.Cabinet}");
        }
    }

    /// <summary>Makes a random doll and buys it.</summary>
    public void BuyDoll()
    {
        Start(Scenes.ReceptionFloor_1);
        Tap("Dolls");
        Tap(Root.GetBelow<TestDollList>()!.Slots.First(slot => slot.IsEmpty).Node);
        Tap("Dice");
        // The count is taken before buying, so that exactly one more proves the purchase.
        var (dolls, price) = (SaveManager.GetSkinCount(), int.Parse(Find("Buy common").GetBelow<Label>()!.Text));
        Pay(price, () => Tap("Buy common"), () => SaveManager.GetSkinCount() == dolls + 1, "new doll");
        Wait(3);
    }

    void Pay(int price, Action buy, Func<bool> isBought, string what)
    {
        var before = Diamonds.Count;
        Expect(before >= price, $"{before} diamonds are too few for a {what}: it costs {price}");
        buy();
        Await(isBought, what);
        // With 500 before and a price of 120, exactly 380 must be left as soon as isBought holds.
        Expect(before - Diamonds.Count == price, $"a {what} has cost {before - Diamonds.Count} diamonds, not {price}");
    }
}
