namespace Tests.Common.Economy;

public class SidekickTests
{
    public static TheoryData<Scenes> Games => [.. SidekickSystem.GetAllItemsInfo().Select(item => item.Game).Distinct()];

    /// <summary>Every card must open something, and at least two thirds of each panel must be open without cards.</summary>
    [Theory, MemberData(nameof(Games))]
    public void Every_card_opens_its_thing_in_its_game(Scenes game)
    {
        var locks = Visits(game).SelectMany(root => root.AllBelow<ContentItem>()
            .Select(item => (item.SidekickID, item.IsAvailable, Panel: item.Node.Name.TrimEnd([.. "0123456789"])))).ToList();
        Assert.Equal([], SidekickSystem.GetAllItemsInfo()
            .Where(item => item.Game == game && !locks.Exists(one => one.SidekickID == item.ID)));
        Assert.All(locks.GroupBy(one => one.Panel),
            panel => Assert.True(panel.Count(one => one.IsAvailable) * 3 >= panel.Count() * 2, $"{panel.Key} is hardly open"));

        foreach (var id in SidekickSystem.GetAllItems()) SidekickSystem.SetUnlocked(id);
        Assert.DoesNotContain(Visits(game).SelectMany(root => root.AllBelow<ContentItem>()),
            item => item.SidekickID >= 0 && !item.IsAvailable);
    }

    /// <summary>Opens the game and returns its root, once for each choice on which its panels depend.</summary>
    static IEnumerable<Node> Visits(Scenes game)
    {
        var kinds = game switch
        {
            Scenes.MakingIceCream => ["classic", "creamy", "frozen-juice", "sorbet", "shaved-ice"],
            Scenes.AccessoryCreation => SidekickSystem.GetAllItemsInfo().Where(item => item.Game == game)
                .Select(item => item.Thing.Split('/')[1].Split('-')[0]).Distinct(),
            _ => (IEnumerable<string>)[""],
        };
        foreach (var kind in kinds)
        {
            var kept = SidekickSystem.GetAllItems().Where(SidekickSystem.IsUnlocked).ToList();
            var host = new HeadlessHost();
            kept.ForEach(SidekickSystem.SetUnlocked);
            if (game == Scenes.AccessoryCreation) SceneLoaderParams.AccessoryType = Enum.Parse<AccessoryType>(kind, ignoreCase: true);
            host.Start(game.ToString()).Run(1);
            if (game == Scenes.MakingIceCream)
                host.Run(2).Tap(kind).RunUntil(() => host.Scene.Root.GetBelow<MissionController>() != null, 10);
            yield return host.Scene.Root;
        }
    }

    [Fact]
    public void A_won_sidekick_stays_won_and_counts_once()
    {
        _ = new HeadlessHost();
        Assert.Equal(0, SidekickSystem.GetUnlockedNumber());
        SidekickSystem.SetUnlocked(12);
        SidekickSystem.SetUnlocked(12);
        Assert.Equal(1, SidekickSystem.GetUnlockedNumber());
        Assert.DoesNotContain(12, SidekickSystem.GetAllLockedItems());
        Assert.True(SidekickSystem.GetAllItems().Distinct().Count() >= 36);
        Assert.Equal(Rarity.None, SidekickSystem.GetRarity(9999));
    }

    [Fact]
    public void The_stash_refuses_what_makes_no_sense()
    {
        _ = new HeadlessHost();
        Assert.Throws<ArgumentOutOfRangeException>(() => BannersStash.AddToStash(Rarity.Rare, 0));
        Assert.Throws<InvalidOperationException>(() => BannersStash.RemoveOneFromStash(Rarity.Rare));
        BannersStash.AddToStash(Rarity.Rare, 2);
        BannersStash.RemoveOneFromStash(Rarity.Rare);
        Assert.Equal((1, 0), (BannersStash.GetFromStashNumber(Rarity.Rare), BannersStash.GetFromStashNumber(Rarity.Common)));
    }
}
