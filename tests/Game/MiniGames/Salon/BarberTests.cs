using Game.MiniGames.Salon.Barber;
using Game.MiniGames.Salon.Barber.Hair;
using Game.MiniGames.Salon.Barber.Tools;
using Spares.MiniGames.Salon.Barber.Paint;
using Spares.MiniGames.Salon.Barber.Tools;
using Walks;

namespace Tests.Game.MiniGames.Salon;

public class BarberTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public BarberTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
    }

    static MainGameController Visit => MainGameController.Instance!;

    static Guest Guest => World.Scene!.Root.GetBelow<Guest>()!;

    static string[] Saved => SaveManager.GetSkinVariant(Visit.currentDollSkin).Skins;

    [Fact]
    public void The_catalogue_is_complete_when_all_feasts_have_reported()
    {
        static HairsData[] Hairs(int count, int from = 0) => [.. Enumerable.Range(from, count).Select(i => new HairsData(i, $"hair_{i}"))];
        var completed = 0;
        var catalogue = new HairsVariantsController(Hairs(10), Hairs(4, from: 50),
            [new(Event.Easter), new(Event.Halloween)]);
        catalogue.dataLoaded += () => completed++;
        catalogue.OnDataHairsLoaded(Hairs(3, from: 10));
        Assert.False(catalogue.Loaded);
        catalogue.OnDataHairsLoaded(Hairs(2, from: 13));
        catalogue.OnDataHairsLoaded(Hairs(2, from: 13));
        Assert.Equal((1, 14), (completed, catalogue.MainHairsCount));
        Assert.Equal([15, 16, 17, 18], catalogue.All.TakeLast(4).Select(hair => hair.HairIndex));
        Assert.Equal("hair_0", catalogue.GetHairsData(99).Name);

        Assert.Equal(7, catalogue.IndexOf("3_4_hair/3_4_hair_7~ABC"));
        Assert.Equal(202, catalogue.IndexOf("front_hair/front_hair_hw_2"));
        Assert.Equal(3 + 14, catalogue.IndexOf("front_hair/front_hair_basic_3"));
    }

    /// <summary>The number of a feast's hairstyle must never be that of a usual one, whichever feasts a doll has been to.</summary>
    [Theory, InlineData(Event.None, 0), InlineData(Event.Halloween, 2)]
    public void A_feasts_hairstyles_can_be_had_while_it_lasts(Event today, int count)
    {
        Feasts.Begin(today);
        child.Start(Scenes.ReceptionFloor_1);
        var catalogue = World.Scene!.Root.Add("Hairs");
        var hairs = HairsVariantsController.AddTo(catalogue);
        host.Step();
        Assert.True(hairs.Loaded);
        Assert.Equal(count, hairs.All.Count(hair => hair.Name.Contains("_hw_")));
        Assert.Equal(hairs.All.Count, hairs.All.Select(hair => hair.HairIndex).Distinct().Count());
        Assert.All(hairs.All, hair => Assert.Equal(hair.HairIndex, hairs.IndexOf(hair.SkinName)));
        Assert.Equal(201, hairs.IndexOf("3_4_hair/3_4_hair_hw_1~ABC"));
    }

    [Fact]
    public void The_barbers_shower_finds_foam_to_wash_away()
    {
        child.Start(Scenes.ReceptionFloor_1);
        Visit.barberIterationIndex = BarberIteration.Washed;
        host.Start(nameof(Scenes.IterationBarber)).Run(0.2f);
        var foam = World.Scene!.Root.GetBelow<FoamController>()!;
        Assert.All(foam.AllBubbles, bubble => Assert.True(bubble.Node.Scale.X > 0));
        host.Run(2.5f);
        Assert.All(foam.AllBubbles, bubble => Assert.Equal(0, bubble.Node.Scale.X));
    }

    [Fact]
    public void Who_takes_the_shower_while_it_slides_in_has_water()
    {
        child.Start(Scenes.ReceptionFloor_1);
        Visit.barberIterationIndex = BarberIteration.Foamed;
        host.Start(nameof(Scenes.Barber)).RunUntil(() => World.Scene!.Root.GetBelow<Sponge>(inactiveToo: false) != null);
        var foam = World.Scene!.Root.GetBelow<FoamController>()!;
        host.Press(HeadlessHost.PlaceOf(foam.AllBubbles[0].Node)).Run(2);
        Assert.InRange(foam.ActiveCount, 0, foam.GetAllBubblesCount - 1);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("mask_2", false)]
    public void Wet_hair_throws_a_shadow_on_a_face_without_a_mask(string mask, bool hasShadow)
    {
        child.Start(Scenes.Barber);
        Guest.Doll.Wear("mask", mask);
        var before = Guest.Doll.Shown("mask")?.Picture;
        Guest.WearWetHair();
        Assert.Equal(hasShadow, Guest.Doll.Shown("mask")?.Picture != before);
    }

    [Theory]
    [InlineData("hair_5", "wet_0", 7)] // ginger braids
    [InlineData("hair_23", "wet_0", 12)] // black, tied up high with a broad pink band
    [InlineData("hair_19", "wet_1", 10)] // brown stubble, through which the skin shows
    [InlineData("hair_5~D", "wet_0", 3)]
    public void Washing_leaves_hair_its_length_and_colour(string hair, string wet, int dye)
    {
        child.Start(Scenes.ReceptionFloor_1);
        var look = SaveManager.GetSkinVariant(Visit.currentDollSkin);
        look.Skins[(int)LookEntry.Hair] = "3_4_hair/3_4_" + hair;
        SaveManager.SetSkinVariant(look);
        child.Start(Scenes.Barber);
        Guest.WearWetHair();
        Assert.Equal((wet, dye), (Guest.Doll.Worn("hair"), HairDye.Nearest(Guest.Doll)));
    }

    [Theory]
    [InlineData("3_4_hair/3_4_hair_9~B", "B")]
    [InlineData("3_4_hair/3_4_hair_9~?", "A")] // from another version of the game
    [InlineData("3_4_hair/3_4_hair_9~", null)]
    [InlineData("3_4_hair/3_4_hair_9", null)]
    public void A_dye_is_read_from_the_hairs_name(string saved, string? dye)
    {
        var (hair, read) = HairDye.Split(saved);
        Assert.Equal(("3_4_hair/3_4_hair_9", dye), (hair, read?.ToString()));
    }

    [Fact]
    public void Hair_keeps_its_dyes_until_the_doll_wears_another()
    {
        child.Start(Scenes.ReceptionFloor_1);
        var doll = World.Scene!.Root.AddDoll(Visit.currentDollSkin, front: true);
        var dye = new HairDye(1);
        dye[0] = 3;
        doll.Equip(dye.NameFor("3_4_hair/3_4_hair_9"), ItemType.Hair);
        var colour = HairDye.Nearest(doll.Doll);
        doll.Equip(doll.GetCurrentSkinByItemType(ItemType.Hair), ItemType.Hair);
        Assert.Equal((1, 1), (colour, HairDye.Nearest(doll.Doll)));
        doll.Equip("3_4_hair/3_4_hair_1", ItemType.Hair);
        Assert.Equal(HairDye.Count - 1, HairDye.Nearest(doll.Doll)); // the doll's natural colour is black
    }

    [Fact]
    public void A_cape_that_was_put_on_at_the_start_needs_no_second_one()
    {
        child.Start(Scenes.BarberStart);
        child.Wait(2);
        child.Drag(child.Find("cape-folded"), Guest.On(new(0, 60)));
        child.AwaitScene(Scenes.Barber);
        child.Find("HairsApply");
    }

    [Fact]
    public void The_hand_alone_leads_to_new_hair()
    {
        child.Start(Scenes.ReceptionFloor_1);
        child.Start(Scenes.Barber);
        child.FollowsOnlyHand = true;
        child.PlayAlong();
        Assert.Contains('~', Saved[(int)LookEntry.Hair]);
    }

    [Theory]
    [InlineData(BarberIteration.Dyed, 1)] // the new hair was paid in the last scene
    [InlineData(BarberIteration.Foamed, 2.6f)] // just before the next scene begins
    public void Who_leaves_while_the_barber_works_is_paid_nothing(int step, float seconds)
    {
        child.Start(Scenes.ReceptionFloor_1);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        Visit.barberIterationIndex = step;
        host.Start(nameof(Scenes.IterationBarber)).Run(seconds).Tap("Home");
        child.AwaitScene(Scenes.ReceptionFloor_1);
        child.Wait(12);
        Assert.Equal(before, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
        Assert.False(AudioController.IsSoundPlaying("sfx_washing_far"));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void New_hair_is_paid_once_also_to_who_leaves_while_it_is_admired(bool leaves)
    {
        child.Start(Scenes.ReceptionFloor_1);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        (Visit.barberIterationIndex, Visit.hairNewIndex) = (BarberIteration.Curled, 4);
        child.Start(Scenes.Barber);
        child.PlayAlong(until: () => Saved[(int)LookEntry.Hair].Contains("hair_4~"));
        Assert.Equal(before + 20, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
        if (leaves)
        {
            host.Tap("Home");
            child.AwaitScene(Scenes.ReceptionFloor_1);
        }
        else child.AwaitWinPanel();
        child.Wait(2);
        Assert.Equal(before + 20, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    [Fact]
    public void A_brush_that_passes_over_the_face_leaves_no_blot_in_the_hair_behind_it()
    {
        child.Start(Scenes.ReceptionFloor_1);
        (Visit.barberIterationIndex, Visit.hairNewIndex) = (BarberIteration.Curled, 9);
        child.Start(Scenes.Barber);
        child.Tap("Dyes3");
        var brush = child.Find("brush");
        var face = Guest.Doll.BoneToWorld("head", new(0, -60)) - brush.Require<Sponge>().Grip;
        child.Rub(World.Scene!.Root.Add("Hand", face), new(0.6f, 0.2f), 1, brush);
        child.Tap("Dyes1");
        child.PlayAlong(until: () => Saved[(int)LookEntry.Hair].Contains('~'));
        Assert.EndsWith("~B", Saved[(int)LookEntry.Hair]); // pink all over
    }

    /// <summary>Only the strand beside the right shoulder is left out.</summary>
    [Theory, InlineData(90, true), InlineData(210, false)]
    public void Who_has_left_a_strand_white_gets_time_to_dye_it(float right, bool isLeft)
    {
        child.Start(Scenes.ReceptionFloor_1);
        (Visit.barberIterationIndex, Visit.hairNewIndex) = (BarberIteration.Curled, 9);
        child.Start(Scenes.Barber);
        child.Tap("Dyes3");
        var brush = child.Find("brush");
        Vector2 At(float x, float y) =>
            Camera.Main!.ToScreen(Guest.Doll.BoneToWorld("head", new(x, y)) - brush.Require<Sponge>().Grip);
        for (var y = -330; y < 160; y += 35) host.Drag(At(-210, y), At(right, y), 0.2f);
        host.Run(3.5f);
        Assert.Equal(isLeft, brush.IsLive);
        host.Run(5);
        Assert.False(brush.IsLive);
    }

    [Fact]
    public void New_hair_is_saved_with_the_glasses_and_without_the_hat()
    {
        child.Start(Scenes.ReceptionFloor_1);
        var look = SaveManager.GetSkinVariant(Visit.currentDollSkin);
        (look.Skins[(int)LookEntry.Glasses], look.Skins[(int)LookEntry.Hat]) = ("3_4_glasses/3_4_glasses_1", "3_4_hats/3_4_hat_1");
        SaveManager.SetSkinVariant(look);
        (Visit.barberIterationIndex, Visit.hairNewIndex) = (BarberIteration.Curled, 4);
        child.Start(Scenes.Barber);
        Guest.SaveChanges(new(4, "hair_4"), new(2));
        Assert.Equal("3_4_hair/3_4_hair_4~C", Saved[(int)LookEntry.Hair]);
        Assert.Equal("3_4_glasses/3_4_glasses_1", Saved[(int)LookEntry.Glasses]);
        Assert.Equal(SkinVariant.Nothing, Saved[(int)LookEntry.Hat]);
    }

    [Fact]
    public void Every_tool_paints_on_the_hair_only_and_the_work_is_there_again()
    {
        child.Start(Scenes.ReceptionFloor_1);
        host.Start("HairPaintYard").Run(1.5f);
        var paint = World.Scene!.Root.Find("Paint")!.Require<PaintingTexture>();
        var share = 0f;
        for (var tool = 0; tool < PaintProcessesController.Cleaner; tool++)
        {
            child.Tap($"HairPaint0-{tool}");
            child.Rub(Guest.On(new(-80 + 40 * tool, -190), "Stroke"), new(1.2f, 1), 1);
            Assert.True(paint.Surface.ShareVisible > share, $"tool {tool} paints nothing");
            share = paint.Surface.ShareVisible;
        }
        Assert.Equal(0, paint.GetColor(Guest.Doll.BoneToWorld("head", new(0, -60))).A);

        host.Start("HairPaintYard").Run(1.5f);
        paint = World.Scene!.Root.Find("Paint")!.Require<PaintingTexture>();
        Assert.Equal(share, paint.Surface.ShareVisible, 0.02f);
        child.Tap($"HairPaint0-{PaintProcessesController.Cleaner}");
        child.Rub(Guest.On(new(0, -195), "Stroke"), new(4.4f, 1.2f), 4);
        Assert.True(paint.Surface.ShareVisible < share / 2);
    }

    [Fact]
    public void The_game_can_end_at_the_mirror_and_pays_once()
    {
        child.Start(Scenes.Barber);
        var barber = World.Scene!.Root.GetBelow<BarberController>()!;
        var (before, size) = (ResourceSystem.GetResource(ResourceType.Diamonds).Count, Camera.Main!.Size);
        barber.SetMainCameraSize(9, delay: true);
        barber.SetMainCameraSize(13, delay: false);
        host.Run(1.5f);
        Assert.Equal(1.5f * size, Camera.Main.Size, 0.01f);
        barber.ShowWinPanel();
        barber.ShowWinPanel();
        child.Await(() => World.Scene!.Root.Find("OK") is { IsLive: true }, "win panel");
        Assert.Equal(20, ResourceSystem.GetResource(ResourceType.Diamonds).Count - before);
    }

    [Theory, InlineData(9, 5), InlineData(4, 1)]
    public void The_photo_camera_takes_the_last_framing_for_the_chosen_hairstyle(int hair, float size)
    {
        child.Start(Scenes.ReceptionFloor_1);
        Visit.hairNewIndex = hair;
        var camera = World.Scene!.Root.Add("Photo").Add(new Camera { Enabled = false, Size = 1 });
        CameraParametrs[] framings = [new(9, new(1, 1), 3), new(9, new(2, 2), 5), new(8, new(3, 3), 7)];
        camera.Node.Add(new PhotoCameraParametrs { photoCamera = camera, parametrs = framings }).SetParametrs();
        Assert.Equal((size, size > 1 ? new(2, 2) : default), (camera.Size, camera.Node.WorldPosition));
    }

    [Fact]
    public void A_burst_bubble_leaves_one_drop_in_its_place()
    {
        child.Start(Scenes.Barber);
        var places = World.Scene!.Root.Add("Places", new(1, 2));
        places.Add("Place", new(1, 0));
        var build = places.Add(new CreateDrops(place =>
        {
            var node = place.Add("Bubble");
            (node.Layer, node.Tag) = (APaintProcessController.Layer, BubbleWash.Tag);
            node.Add(new CircleCollider(0.5f) { IsTrigger = true });
            node.Add<Bubble>();
        }));
        build.BuildObject();
        host.Run(0.1f);
        Assert.True(FoamController.IsOnBubble(new(2, 2)));
        var bubble = places.GetBelow<Bubble>()!;
        bubble.Burst();
        bubble.Burst();
        host.Run(0.5f);
        Assert.False(FoamController.IsOnBubble(new(2, 2)));
        Assert.Equal(new Vector2(2, 2), Assert.Single(places.AllBelow<WetDrops>()).Node.WorldPosition);
        build.DestroyObject();
        host.Run(0.1f);
        Assert.Null(places.GetBelow<Bubble>());
    }
}
