/*
 * Takes one ball from the stash without paying, shuffles the cards, and then buys a second ball
 * with diamonds. Purse and stash are filled before the machine is entered, so the first purchase
 * has a present to use up and the later steps can be paid. After each purchase the show of the
 * cards has to come and go before the next tap.
 */
namespace Walks.Salon;

/// <summary>The ball machines: a ball that was a present, one for diamonds, and other cards. What was won is open in its game.</summary>
sealed class Sidekick : WalkThrough
{
    const int Purse = 500, Price = 30, Shuffle = 5;

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.SIDEKICK;
    /// <summary>
    /// Only the second ball and the shuffle cost something: -30 - 5 makes -35.
    /// </summary>
    public override int Reward => -Price - Shuffle;

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    protected override void Enter(Child child)
    {
        child.Start(Floor);
        GiveBallAndDiamonds();
        var machine = child.Find("balls-automat");
        child.LookAt(machine);
        child.Tap(machine);
    }

    protected override void Play(Child child)
    {
        child.Wait(2.5f);
        var before = Diamonds.Count;
        child.Tap("BuyCommon");
        child.Expect(Diamonds.Count == before, "a present was to be paid for");
        AwaitCards(child);
        child.Expect(SidekickSystem.GetUnlockedNumber() >= 3, "nothing was won");
        child.Tap("ShuffleCommon");
        child.Wait(2);
        child.Tap("BuyCommon");
        AwaitCards(child);
    }

    protected override void Open(Child child)
    {
        GiveBallAndDiamonds();
        base.Open(child);
    }

    static void GiveBallAndDiamonds()
    {
        Diamonds.Count = Purse;
        // Adds a ball only to an empty stash, so a second call before the purchase doesn't make it
        // two, which would leave the second purchase free.
        if (BannersStash.GetFromStashNumber(Rarity.Common) == 0) BannersStash.AddToStash(Rarity.Common, 1);
    }

    static void AwaitCards(Child child)
    {
        // Waiting for the end alone would succeed at once, before the cards have appeared; hence
        // the two waits.
        child.Await(() => World.Scene!.Root.Find("View") is { IsLive: true }, "cards to be shown");
        child.Wait(1.8f);
        child.Do("the cards are there");
        child.Await(() => World.Scene!.Root.Find("View") is not { IsLive: true }, "end of the show");
        child.Wait(0.5f);
    }

    protected override void Leave(Child child)
    {
        if (SceneLoaderBase.GetPreviousSceneName() == Floor.ToString()) child.Tap("Home");
        else child.Start(Floor);
    }
}
