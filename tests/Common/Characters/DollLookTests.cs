using SkiaSharp;
using Tests.Engine;
using Tests.Engine.Storage;

namespace Tests.Common.Characters;

public sealed class DollLookTests : IDisposable
{
    readonly FreshData data = new();

    public void Dispose() => data.Dispose();

    static DollsSkinController Meet(int id, bool front = false) => Stage.Start().Scene.Root.AddDoll(id, front: front);

    static string Worn(DollsSkinController doll) =>
        string.Join(" ", new[] { "body", "head", "hair", "outfit", "shoes", "hat", "glasses" }.Select(doll.Doll.Worn)
            .Where(name => name != ""));

    [Fact]
    public void A_new_doll_wears_the_usual_look_and_keeps_what_it_puts_on()
    {
        var doll = Meet(7);
        Assert.Equal("white white hair_basic_1 outfit_4 shoes_0", Worn(doll));

        doll.Equip("front_head/front_dark_head", ItemType.Skin);
        doll.Equip("front_hair/front_hair_12", ItemType.Hair);
        doll.Equip("3_4_hats/3_4_hat_4", ItemType.Hat);
        doll.Front(true);
        Assert.Equal("front", doll.Doll.View);
        doll.SaveSkin();

        doll = Meet(7);
        Assert.Equal("dark dark hair_12 outfit_4 shoes_0 hat_4", Worn(doll));
        Assert.Equal("body/dark", doll.GetCurrentSkinByItemType(ItemType.Skin));
        Assert.Equal("3_4_hair/3_4_hair_12", doll.GetCurrentSkinByItemType(ItemType.Hair));
        Assert.Equal(15, SaveManager.GetSkinVariant(7).Skins.Length);
        Assert.Equal(["3_4_hats/3_4_hat_4", "default", "body/dark", "outfit/outfit_4"], doll.GetSkinsList()[..4]);
    }

    [Fact]
    public void Things_that_no_longer_exist_are_replaced_on_the_doll_but_not_in_its_record()
    {
        Stage.Start();
        string[] skins = SkinVariant.Default.Skins;
        (skins[(int)LookEntry.Dress], skins[(int)LookEntry.Hat], skins[(int)LookEntry.Beads]) = ("outfit/pumpkin_3",
            "3_4_hats/3_4_hat_99", "nonsense");
        SaveManager.SetSkinVariant(new(3, skins[..12]));
        var doll = Meet(3);
        Assert.Equal("white white hair_basic_1 outfit_4 shoes_0", Worn(doll));
        doll.SaveSkin();
        Assert.Equal("outfit/pumpkin_3", SaveManager.GetSkinVariant(3).Skins[(int)LookEntry.Dress]);
    }

    [Fact]
    public void A_doll_with_an_empty_record_has_a_whole_face_on_her_buttons()
    {
        var face = Stage.Start().Scene.Root.AddCanvas().Node.AddFrame("Portrait", default, new(100)).Node.Add<AvatarVisualComponent>();
        face.SetParams(new SkinVariant(3, []));
        var doll = face.Node.Find("Face")!.Require<Skeleton>();
        Assert.Equal(("white", "hair_basic_1", "mouth_basic"), (doll.Worn("head"), doll.Worn("hair"), doll.Worn("mouth")));
    }

    [Fact]
    public void A_game_can_take_hat_and_glasses_off_for_its_time()
    {
        Stage.Start();
        SaveManager.SetSkinVariant(ReadyDolls.Look(3));
        var doll = Meet(3);
        int[] hidden = [(int)LookEntry.Glasses, (int)LookEntry.Hat];
        Assert.Equal("hat_4", doll.Doll.Worn("hat"));
        doll.HideSkin(hidden, hide: true);
        Assert.Equal("", doll.Doll.Worn("hat"));
        doll.HideSkin(hidden, hide: false);
        Assert.Equal("", doll.Doll.Worn("hat"));
        doll.SaveSkin();
        doll.HideSkin(hidden, hide: true);
        Assert.Equal("hat_4", Meet(3).Doll.Worn("hat"));
    }

    [Theory]
    [InlineData("outfit_5", "idle_0", "torso", 48, -150, false)]
    [InlineData("swimsuit_0", "idle_0", "torso", 48, -150, false)]
    [InlineData("outfit_5", "cheer", "arm_upper_far", 0, 55, true)]
    public void From_the_front_arms_hang_beside_the_clothes_and_rise_before_long_hair(string outfit, string move, string bone, float x,
        float y, bool isSkin)
    {
        Assert.Equal(isSkin, Seen("white") != Seen("dark"));

        SKColor Seen(string tone)
        {
            var host = Stage.Start();
            var camera = host.Scene.Root.Add("Camera").Add<Camera>();
            var doll = host.Scene.Root.Add("Doll", new(0, -5)).Add(new Skeleton("doll", "front"));
            foreach (var (part, name) in new[] { ("body", tone), ("outfit", outfit), ("hair", "hair_17") }) doll.Wear(part, name);
            doll.Play(move, speed: 0);
            var place = camera.ToScreen(doll.BoneToWorld(bone, new(x, y)));
            using var pixels = host.Picture().PeekPixels();
            return pixels.GetPixelColor((int)place.X, Screen.Height - 1 - (int)place.Y);
        }
    }

    [Fact]
    public void A_copied_doll_dresses_and_moves_by_itself()
    {
        var doll = Meet(7);
        var twin = doll.Node.Copy().Require<DollsSkinController>();
        twin.Equip("outfit/outfit_10", ItemType.Dress);
        twin.Node.Require<PersonageAnimationController>().FunAnimation(0, loop: true);
        Assert.Equal(("outfit_4", "idle_0"), (doll.Doll.Worn("outfit"), doll.Doll.Playing()!.Animation));
        Assert.Equal(("outfit_10", "cheer"), (twin.Doll.Worn("outfit"), twin.Doll.Playing()!.Animation));
        Assert.Equal("outfit/outfit_4", doll.GetCurrentSkinByItemType(ItemType.Dress));
    }

    [Fact]
    public void Every_ready_made_doll_finds_all_its_clothes()
    {
        var root = Stage.Start().Scene.Root;
        var warnings = new List<string>();
        var output = Log.Output;
        Log.Output = warnings.Add;
        for (var id = 0; id < ReadyDolls.Count; id++) root.AddDoll(ReadyDolls.Look(id), front: id % 2 == 0);
        Log.Output = output;
        Assert.DoesNotContain(warnings, line => line.StartsWith("warning"));
        Assert.Equal(30, ReadyDolls.Count);
    }
}
