using Game.MiniGames.Salon.Barber.Hair;
using Game.MiniGames.Salon.MakeUp;
using Game.MiniGames.Salon.MakeUp.Painting;
using Game.MiniGames.Salon.MakeUp.Prepare;
using Game.MiniGames.Salon.Nails.Hand;
using Spares.MiniGames.Salon.MakeUp.Painting;
using Spares.MiniGames.Salon.Nails.Prepare;
using Walks;

namespace Tests.Game.MiniGames.Salon;

public class MakeUpTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public MakeUpTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
    }

    /// <summary>Opens the scene after the care, in which lips, brows and masks are chosen.</summary>
    Client OpenPainting(Action<string[]> dress)
    {
        var client = OpenAt<PaintFace>(dress);
        child.Await(() => World.Scene!.Root.GetBelow<CategoryBar>()!.Current == 0, "lipstick");
        child.Wait(1.5f);
        return client;
    }

    /// <summary>Opens the scene at one of its steps.</summary>
    Client OpenAt<T>(Action<string[]> dress) where T : MissionBase
    {
        child.Start(Scenes.ReceptionFloor_1); // the first dolls are created here
        var look = SaveManager.GetSkinVariant(Served);
        dress(look.Skins);
        SaveManager.SetSkinVariant(look);
        child.Start(Scenes.Makeup);
        var missions = World.Scene!.Root.GetBelow<MissionController>()!;
        foreach (var mission in missions.MissionsSequence) mission.Node.Active = false;
        missions.StartIndex = missions.MissionsSequence.ToList().IndexOf(missions.GetMission<T>()!);
        missions.StartMissionSequence();
        return World.Scene.Root.GetBelow<Client>()!;
    }

    static int Served => MainGameController.Instance!.currentDollSkin;

    static string[] Saved => SaveManager.GetSkinVariant(Served).Skins;

    [Fact]
    public void The_green_mask_is_done_and_wiped_off_though_nobody_touches_the_hair_above_it()
    {
        var client = OpenAt<PaintMask>(skins => skins[(int)LookEntry.Hair] = "3_4_hair/3_4_hair_13");
        var missions = World.Scene!.Root.GetBelow<MissionController>()!;
        Spread("mask-brush");
        child.Await(() => missions.GetCurrentMissionType() == typeof(LayCucumbers), "mask to be done", 2);
        child.Wait(1.5f);
        foreach (var eye in (int[])[-53, 53])
        {
            child.Drag(child.Find("cucumber"), client.On(eye, -92));
            child.Wait(1.5f);
        }
        Spread("pad");
        child.Await(() => client.Doll.Worn("mask") == "", "clean face", 2);

        void Spread(string tool)
        {
            child.Await(() => World.Scene!.Root.Find(tool) is { IsLive: true }, tool);
            child.Wait(1);
            for (var y = -180; y < 10; y += 12)
                for (var x = -100; x <= 100; x += 12)
                    if (HairShape.Where(client.Doll, [new(x, y), new(x - 10, y), new(x + 10, y), new(x, y - 10)]).Length == 0)
                        host.Tap(Camera.Main!.ToScreen(client.Doll.BoneToWorld("head", new(x, y))));
        }
    }

    [Fact]
    public void Who_quickly_taps_nose_and_cheeks_gets_cream_on_all_of_them()
    {
        var client = OpenAt<CreamFace>(_ => { });
        child.Await(() => World.Scene!.Root.Find("cream") is { IsLive: true }, "cream");
        child.Wait(1);
        foreach (var place in (Vector2[])[new(0, -60), new(-74, -44), new(74, -44)])
            host.Tap(HeadlessHost.PlaceOf(client.On(place.X, place.Y))).Run(0.4f);
        child.Await(() => World.Scene!.Root.Find("smear-2") != null, "cream on the second cheek", 6);
    }

    [Fact]
    public void A_colour_counts_only_when_some_of_it_is_on_and_hat_and_glasses_come_back()
    {
        var client = OpenPainting(skins =>
        {
            skins[(int)LookEntry.Mouth] = "3_4_mouth/3_4_mouth_2";
            skins[(int)LookEntry.Hat] = "3_4_hats/3_4_hat_4";
            skins[(int)LookEntry.Glasses] = "3_4_glasses/3_4_glasses_2";
        });
        Assert.Equal(("", ""), (client.Doll.Worn("hat"), client.Doll.Worn("glasses")));
        child.Tap("MakeUp0-5");
        child.Tap("MakeUp1");
        child.Tap("MakeUp1-1");
        child.Wait(1);
        child.Rub(child.Find("Painted brow_near"), new(0.5f, 0.2f), 0.4f);
        child.Tap("MakeUpApply");
        child.Tap("FinishMakeUp");
        child.Await(() => World.Scene!.Root.Find("OK") is { IsLive: true }, "win panel");
        Assert.EndsWith("mouth_2", Saved[(int)LookEntry.Mouth]);
        Assert.EndsWith("brows_1", Saved[(int)LookEntry.Brows]);
        Assert.EndsWith("hat_4", Saved[(int)LookEntry.Hat]);
        Assert.EndsWith("glasses_2", Saved[(int)LookEntry.Glasses]);
    }

    [Fact]
    public void The_old_mask_stays_off_and_can_be_put_on_again_after_its_feast()
    {
        ContentItem.Give(ContentItem.GarmentID("mask_wh_0"));
        OpenPainting(skins => skins[(int)LookEntry.Masks] = "3_4_masks/3_4_mask_hw_0");
        Assert.Equal(["mask_hw_0", "mask_wh_0", "mask_1", "mask_2", "mask_3", "mask_4"], PaintFace.Masks);
        Assert.EndsWith("mask_hw_0", Saved[(int)LookEntry.Masks]); // who leaves before anything is approved keeps it
        child.Tap("MakeUpApply");
        Assert.Equal(SkinVariant.Nothing, Saved[(int)LookEntry.Masks]);
        child.Tap("MakeUp5");
        child.Tap("MakeUp5-1");
        child.Tap("MakeUpApply");
        Assert.EndsWith("mask_hw_0", Saved[(int)LookEntry.Masks]);
    }

    [Fact]
    public void Who_pulls_a_lipstick_over_the_lips_paints_them()
    {
        var client = OpenPainting(_ => { });
        Vector2 At(float x) => Camera.Main!.ToScreen(client.Doll.BoneToWorld("head", new(x, -25)));
        host.Press(HeadlessHost.PlaceOf(child.Find("MakeUp0-4")));
        foreach (var x in (float[])[90, 30, 10, -10, -30]) host.Run(0.1f).Move(At(x));
        host.Run(0.1f).Release(At(-30)).Run(0.5f);
        child.Tap("MakeUpApply");
        Assert.EndsWith("mouth_4", Saved[(int)LookEntry.Mouth]);
    }

    [Fact]
    public void A_new_mask_takes_the_place_of_the_old_one_and_is_paid_once()
    {
        OpenPainting(skins => skins[(int)LookEntry.Masks] = "3_4_masks/3_4_mask_3");
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        child.Tap("MakeUp5");
        child.Tap("MakeUp5-1");
        child.Tap("MakeUpApply");
        child.Tap("FinishMakeUp");
        for (var i = 0; i < 5; i++) host.Tap(Pointer.Position).Run(0.5f);
        child.Await(() => World.Scene!.Root.Find("OK") is { IsLive: true }, "win panel");
        Assert.EndsWith("mask_1", Saved[(int)LookEntry.Masks]);
        Assert.Equal(20, ResourceSystem.GetResource(ResourceType.Diamonds).Count - before);
    }

    [Fact]
    public void Whoever_leaves_keeps_what_was_approved_and_is_only_asked_for_what_was_not()
    {
        OpenPainting(skins => skins[(int)LookEntry.Hat] = "3_4_hats/3_4_hat_4");
        var game = World.Scene!.Root.GetBelow<MiniGameController>()!;
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        foreach (var (button, mask) in (ReadOnlySpan<(string, string)>)[("MakeUp5-1", "mask_1"), ("MakeUp5--1", SkinVariant.Nothing)])
        {
            child.Tap("MakeUp5");
            child.Tap(button);
            Assert.True(game.IsHalfMade);
            child.Tap("MakeUpApply");
            Assert.EndsWith(mask, Saved[(int)LookEntry.Masks]);
            Assert.EndsWith("hat_4", Saved[(int)LookEntry.Hat]);
            Assert.False(game.IsHalfMade);
        }
        child.Tap("Home");
        child.AwaitScene(Scenes.ReceptionFloor_1);
        Assert.Equal(before, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    [Fact]
    public void What_lies_on_the_lids_closes_with_them_is_kept_and_can_be_wiped_off()
    {
        var client = OpenPainting(skins => skins[(int)LookEntry.Iris] = "3_4_iris/3_4_iris_2+shadow_1+liner_3");
        Assert.Equal(("shadow_1", "liner_3", "iris_2"), (client.Doll.Worn("shadow"), client.Doll.Worn("liner"), client.Doll.Worn("iris")));
        client.Look("sleep");
        Assert.EndsWith("shadow_1_closed", client.Doll.Shown("shadow")!.Value.Picture.Name);
        child.Tap("MakeUp2");
        child.Tap("MakeUp2--1");
        child.Wait(1);
        child.Rub(child.Find("Painted shadow"), new(5, 2.4f), 3);
        child.Tap("MakeUp4");
        child.Tap("MakeUp4--1"); // without mascara there is nothing to wipe off
        child.Tap("MakeUpApply");
        child.Tap("FinishMakeUp");
        child.Await(() => World.Scene!.Root.Find("OK") is { IsLive: true }, "win panel");
        Assert.EndsWith("iris_2+liner_3", Saved[(int)LookEntry.Iris]);
    }

    [Fact]
    public void A_cape_that_was_put_on_at_the_start_needs_no_second_one()
    {
        child.Start(Scenes.MakeUpStart);
        child.Wait(2);
        child.Drag(child.Find("cape-folded"), World.Scene!.Root.GetBelow<Client>()!.On(0, 40));
        child.AwaitScene(Scenes.Makeup);
        child.Await(() => World.Scene!.Root.Find("soap") is { IsLive: true }, "soap");
    }

    [Fact]
    public void The_farewell_pays_after_two_phrases()
    {
        child.Start(Scenes.FinishMakeUp);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        child.Wait(4.5f);
        Assert.Equal(0, ResourceSystem.GetResource(ResourceType.Diamonds).Count - before);
        child.Wait(2.5f);
        Assert.Equal(20, ResourceSystem.GetResource(ResourceType.Diamonds).Count - before);
    }

    [Fact]
    public void Cream_is_laid_along_its_line_though_the_finger_strays_and_rests()
    {
        host.Start("CreamYard").Run(0.5f);
        var camera = Camera.Main!;
        var bottles = World.Scene!.Root.GetBelow<CremaBottleController>()!;
        var surface = World.Scene.Root.GetBelow<PaintingTexture>()!;
        var home = bottles.Node.WorldPosition;
        var way = HandAndNailController.Art.Points("cream-line", "way");
        Vector2 Beside(int i) => camera.ToScreen(way[i] + new Vector2(0, 0.3f));
        host.Press(camera.ToScreen(home)).Move(camera.ToScreen(new(-5, 2))).Release(camera.ToScreen(new(-5, 2))).Run(0.4f);
        Assert.Equal((home, 0f), (bottles.Node.WorldPosition, surface.Progress)); // the bottle was let go too early

        host.Press(camera.ToScreen(home)).Move(Beside(0)).Run(0.1f);
        var half = way.Length / 2;
        for (var i = 1; i < half; i++) host.Move(Beside(i)).Run(0.15f);
        host.Release(Beside(half)).Run(0.3f);
        var laid = surface.Progress;
        Assert.InRange(laid, 0.1f, 0.9f);
        Assert.True(bottles.IsPartReached);
        Assert.True(Vector2.Distance(bottles.Node.WorldPosition, way[half - 1]) < 0.5f);
        host.Press(Beside(half));
        for (var i = half; i < way.Length; i++) host.Move(Beside(i)).Run(0.15f);
        host.Move(camera.ToScreen(way[^1] + Vector2.UnitX)).Run(0.5f).Release(default).Run(0.4f);
        Assert.True(surface.Progress > laid + 0.1f);
        Assert.Equal((false, home), (bottles.IsPartReached, bottles.Node.WorldPosition));
        Assert.False(World.Scene.Root.GetBelow<CremaBottle>()!.Node.Require<Sprite>().Enabled);
    }

    [Fact]
    public void An_empty_sprite_has_the_size_and_pivot_that_were_asked_for()
    {
        child.Start(Scenes.MakeUpStart);
        var sprite = World.Scene!.Root.Add("Empty").Add<Sprite>();
        sprite.Node.Add(new EmptySpriteCreator(100, 50, pixelsPerUnit: 50, new(0.5f, 1)));
        host.Run(0.1f);
        Assert.Equal((new Vector2(200, 100), new Vector2(100, 100)), (sprite.Picture!.Size, sprite.Pivot));
    }
}
