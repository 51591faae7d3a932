using Common.Characters.Fitting;
using Tests.Engine;

namespace Tests.Common.Characters;

public class ItemDataTests
{
    [Fact]
    public void Only_hats_that_fit_the_hair_are_offered()
    {
        var root = Stage.Start().Scene.Root;
        var doll = root.Add("Doll");
        doll.Add(new Skeleton("doll", "3_4"));
        var look = doll.Add(new DollsSkinController());
        var holder = root.AddCanvas().Node;
        SkinItemButton Offer(ItemType type, string skin) =>
            holder.AddButton("ui/panels/slot-normal", name: skin).Node.Add(new SkinItemButton { ItemType = type, Skin = skin });
        var (cap, crown, dress) = (Offer(ItemType.Hat, "3_4_hats/3_4_hat_0"), Offer(ItemType.Hat, "3_4_hats/3_4_hat_1"),
            Offer(ItemType.Dress, "outfit/outfit_3"));
        var items = holder.Add(new ItemData { SkinsController = look, ItemsHolder = holder });
        items.HideItems(ItemType.Hat, [crown.Skin]);
        items.ActivateItems(ItemType.Hat);
        Assert.Equal((false, true, false), (cap.Node.Active, crown.Node.Active, dress.Node.Active));
        crown.Node.Require<Button>().Click();
        Assert.Equal(crown.Skin, look.GetCurrentSkinByItemType(ItemType.Hat));
    }
}
