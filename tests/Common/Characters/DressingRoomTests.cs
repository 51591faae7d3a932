namespace Tests.Common.Characters;

public class DressingRoomTests
{
    readonly DressingRoomController room =
        new HeadlessHost().Start(nameof(Scenes.CharacterCustomingScene1)).Run(0.1f).Scene.Root.GetBelow<DressingRoomController>()!;

    Cloth Thing(OriginalDollType doll, TypeSetOnPersItems type) =>
        room.AllCreateControllers.First(panel => panel.Type == type).Clothes.First(cloth => cloth.PersonageType == doll);

    void Tap(OriginalDollType doll, params TypeSetOnPersItems[] types)
    {
        foreach (var type in types) Thing(doll, type).Node.Require<Button>().Click();
    }

    bool IsInWardrobe(OriginalDollType doll) => Thing(doll, TypeSetOnPersItems.Shoes).Node.Active;

    [Fact]
    public void Three_different_things_of_a_doll_complete_it_and_another_can_follow()
    {
        Tap(OriginalDollType.VERELLE, TypeSetOnPersItems.Hair, TypeSetOnPersItems.Hair, TypeSetOnPersItems.Hair,
            TypeSetOnPersItems.Clothes);
        Assert.True(IsInWardrobe(OriginalDollType.VERELLE));
        Assert.Equal("hair_33", room.CurrentPerson!.Node.Require<Skeleton>().Worn("hair"));
        Tap(OriginalDollType.VERELLE, TypeSetOnPersItems.Hats);
        Assert.False(IsInWardrobe(OriginalDollType.VERELLE));

        Tap(OriginalDollType.MIRTLE, TypeSetOnPersItems.Hair, TypeSetOnPersItems.Clothes, TypeSetOnPersItems.Glasses);
        Assert.Equal((true, false), (IsInWardrobe(OriginalDollType.VERELLE), IsInWardrobe(OriginalDollType.MIRTLE)));
    }

    [Fact]
    public void A_doll_wears_what_a_saved_look_calls_by_name()
    {
        room.ActivatePersonage(OriginalDollType.PELLIX);
        foreach (var skin in (string[])["outfit/outfit_4", "3_4_hats/3_4_hat_2"]) room.CurrentPerson!.ChangeSkin(skin);
        var doll = room.CurrentPerson!.Node.Require<Skeleton>();
        Assert.Equal(("outfit_4", "hat_2"), (doll.Worn("outfit"), doll.Worn("hat")));
    }

    [Fact]
    public void With_another_doll_the_count_begins_anew()
    {
        Tap(OriginalDollType.PELLIX, TypeSetOnPersItems.Hair, TypeSetOnPersItems.Clothes);
        room.ActivatePersonage(OriginalDollType.GLIMMIT);
        Tap(OriginalDollType.PELLIX, TypeSetOnPersItems.Glasses);
        Assert.True(IsInWardrobe(OriginalDollType.PELLIX));
        Assert.Equal([OriginalDollType.GLIMMIT], room.Persons.Where(person => person.Node.Active).Select(person => person.Data.Type));
    }
}
