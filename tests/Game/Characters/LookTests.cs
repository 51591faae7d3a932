using Game.Characters;
using Game.Characters.Looks;
using Tests.Engine;

namespace Tests.Game.Characters;

public class LookTests
{
    readonly Node doll;

    public LookTests()
    {
        SaveManager.ResetSaves();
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

    /// <summary>Whatever its size, a picture takes exactly the place of the one that it replaces.</summary>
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
