using Tests.Engine;

namespace Tests.Spares.Characters;

public class LookTests
{
    readonly Node doll;

    public LookTests()
    {
        doll = Stage.Start().Scene.Root.Add("Doll");
        doll.Add(new Skeleton("doll", "3_4"));
    }

    [Theory]
    [InlineData("front", InitializationParts.FrontStanding, InitializationParts.EquipItemTypes, InitializationParts.ApplySkin)]
    [InlineData("3_4", InitializationParts.ApplySkin, InitializationParts.EquipItemTypes, InitializationParts.FrontStanding)]
    public void A_look_is_seen_as_it_was_when_it_was_applied(string view, params InitializationParts[] steps)
    {
        var look = doll.Add(new SkinController { Equipments = [(ItemType.Dress, "outfit/outfit_7")] });
        doll.Add(new SkinControllerInitializer { Parts = steps, StartsByItself = false }).Initialization();
        var skeleton = doll.Require<Skeleton>();
        Assert.Equal((view, view == "front" ? "outfit_7" : "outfit_4"), (skeleton.View, skeleton.Worn("outfit")));
        Assert.Equal("outfit/outfit_7", look.Look.Skins[(int)LookEntry.Dress]);
        Assert.Equal(0, SaveManager.GetSkinCount());
    }

    [Fact]
    public void A_look_that_was_put_together_becomes_a_new_doll()
    {
        var editor = doll.Add<CreateAvatarEdtor>();
        editor.SetEquip((ItemType.Dress, "outfit/outfit_7"), (ItemType.Shoes, SkinVariant.Nothing));
        editor.SetHair(3);
        var (first, hair) = (editor.Save(), doll.Require<Skeleton>().Worn("hair"));
        editor.Reset();
        Assert.NotEqual(first, editor.Save());
        var saved = SaveManager.GetSkinVariant(first).Skins;
        Assert.Equal(("outfit/outfit_7", SkinVariant.Nothing), (saved[(int)LookEntry.Dress], saved[(int)LookEntry.Shoes]));
        Assert.EndsWith(hair, saved[(int)LookEntry.Hair]);
        Assert.Equal("outfit_4", doll.Require<Skeleton>().Worn("outfit"));
    }

    /// <summary>A picture of any size must take exactly the place of the one that it replaces.</summary>
    [Fact]
    public void A_painted_picture_covers_the_part_of_the_dress_for_which_it_is_meant()
    {
        var skeleton = doll.Require<Skeleton>();
        skeleton.Wear("outfit", "outfit_0");
        var before = skeleton.WorldBounds;
        doll.Add<TestSkeletalAttach>().ChangePathByIndex(0, Picture.Load("doll/parts/3_4/outfit/outfit_0.torso"));
        Assert.Equal(before, skeleton.WorldBounds);
        Assert.Throws<ArgumentOutOfRangeException>(() => doll.Require<TestSkeletalAttach>().ChangePathByIndex(9, null));
    }
}
