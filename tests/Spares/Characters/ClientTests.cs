using Tests.Engine;

namespace Tests.Spares.Characters;

public class ClientTests
{
    static T Client<T>(HeadlessHost host) where T : SkeletalClientClothAndMakeUpStateController, new()
    {
        var node = host.Scene.Root.Add("Client");
        node.Add(new Skeleton("doll", "front"));
        var client = node.Add(new T());
        host.Step();
        return client;
    }

    [Theory]
    [InlineData(TypeSetOnPersItems.Hair, 3, "hair", true, true)]
    [InlineData(TypeSetOnPersItems.Eyeslashes, 0, "eyes", true, true)]
    [InlineData(TypeSetOnPersItems.Skin, 2, "head", true, true)]
    [InlineData(TypeSetOnPersItems.Eyes, 2, "iris", false, true)]
    [InlineData(TypeSetOnPersItems.Clothes, 7, "outfit", true, false)]
    [InlineData(TypeSetOnPersItems.Bags, 0, "bag", true, false)]
    [InlineData(TypeSetOnPersItems.Bows, 1, "bow", true, false)]
    [InlineData(TypeSetOnPersItems.Hoops, 2, "hoop", true, false)]
    [InlineData(TypeSetOnPersItems.Bracelets, 2, "bracelet", true, false)]
    [InlineData(TypeSetOnPersItems.Lips, 999, "mouth", false, false)]
    public void A_client_wears_things_by_their_number(TypeSetOnPersItems type, int id, string part, bool onBody, bool onHead)
    {
        var host = Stage.Start();
        Wears<SkeletalClientClothAndMakeUpStateController>(onBody);
        Wears<SkeletalClientClothAndMakeUpStateControllerHead>(onHead);

        void Wears<T>(bool changes) where T : SkeletalClientClothAndMakeUpStateController, new()
        {
            var client = Client<T>(host);
            var before = client.SkeletonAnimator.Worn(part);
            client.PutOn(type, id);
            Assert.Equal(changes, client.SkeletonAnimator.Worn(part) != before);
            client.SkeletonAnimator.Play("idle_0");
            host.Picture().Dispose(); // checks that all pictures exist
        }
    }

    [Fact]
    public void A_whole_client_comes_with_full_lashes()
    {
        var host = Stage.Start();
        var node = host.Scene.Root.Add("Client");
        var doll = node.Add(new Skeleton("doll", "front"));
        doll.Wear("eyes", "plain");
        var client = node.Add(new SkeletalClientClothAndMakeUpStateController());
        host.Step();
        Assert.Equal(("lashes", 27), (doll.Worn("eyes"), client.GetId(TypeSetOnPersItems.Eyeslashes)));
    }

    [Fact]
    public void Only_a_head_takes_things_off_by_a_negative_number()
    {
        var host = Stage.Start();
        var (body, head) = (Client<SkeletalClientClothAndMakeUpStateController>(host),
            Client<SkeletalClientClothAndMakeUpStateControllerHead>(host));
        foreach (var client in new[] { body, head })
        {
            client.PutOn(TypeSetOnPersItems.Hair, 3);
            client.PutOn(TypeSetOnPersItems.Hair, -1);
        }
        Assert.Equal((3, -1), (body.GetId(TypeSetOnPersItems.Hair), head.GetHairsId()));
        Assert.NotEqual("", body.SkeletonAnimator.Worn("hair"));
        Assert.Equal("", head.SkeletonAnimator.Worn("hair"));
    }

    [Fact]
    public void A_client_of_plain_pictures_gets_each_from_its_folder()
    {
        var host = Stage.Start();
        var shown = new List<string?>();
        ClientPart Part(string path) => new(path, picture => shown.Add(picture?.Name));
        var client = host.Scene.Root.Add("Client").Add(new PlainClientClothAndMakeUpStateController
        {
            Parts = new Dictionary<TypeSetOnPersItems, ClientPart[]>
            {
                [TypeSetOnPersItems.Skin] = [Part("floor1/cup-coffe-*"),
                Part("floor1/no-such-*")]
            },
        });
        client.PutOn(TypeSetOnPersItems.Skin, -1);
        client.PutOn(TypeSetOnPersItems.Shoes, 1);
        client.PutOn(TypeSetOnPersItems.Skin, 2);
        Assert.Equal(["floor1/cup-coffe-2", null], shown);
        Assert.Equal((2, -1), (client.GetId(TypeSetOnPersItems.Skin), client.GetId(TypeSetOnPersItems.Shoes)));
    }

    /// <summary>Lids and mouths are named as in the art; "eyes" stands for two different eyes.</summary>
    [Theory]
    [InlineData("close", "lashes_closed", null, null)]
    [InlineData("half", "lashes_happy", "eyes", null)]
    [InlineData("close_Rt", "eyes", "eyes", null)]
    [InlineData("open_Rt", "lashes", "white", null)]
    [InlineData("m_ajar", "lashes", "white", "talk")]
    [InlineData("m_closed", "lashes", "white", "smile")]
    [InlineData("m_smile", "lashes", "white", "laugh")]
    [InlineData("m_surprise", "lashes", "white", "surprised")]
    [InlineData("sneeze", "lashes", "white", null)]
    public void A_head_moves_lids_and_mouth_at_the_moments_of_its_animation(string moment, string lids, string? eyes, string? mouth)
    {
        var host = Stage.Start();
        var client = Client<SkeletalClientClothAndMakeUpStateControllerHead>(host);
        client.SetId(TypeSetOnPersItems.Lips, 2);
        client.SkeletonAnimator.Report(moment);
        string? Shown(string slot) => client.SkeletonAnimator.Shown(slot)?.Picture.Name.Split('/')[^1];
        Assert.Equal((lids, eyes), (Shown("lids"), Shown("eyes")));
        Assert.Equal(mouth == null ? "mouth_basic.smile" : $"mouth_2.{mouth}", Shown("mouth"));
        client.SkeletonAnimator.Report("open");
        Assert.Equal(("lashes", "white"), (Shown("lids"), Shown("eyes")));
    }

    [Fact]
    public void Clients_blink_and_close_their_eyes_and_the_plain_ones_lips_can_be_painted()
    {
        var host = new HeadlessHost();
        host.Start("ClientYard").Run(0.5f);
        var whole = World.Scene!.Root.Find("Whole")!.Require<Skeleton>();
        for (var i = 0; i < 120 && whole.Shown("eyes") != null; i++) host.Step();
        Assert.Null(whole.Shown("eyes"));
        var skeletal = World.Scene.Root.GetBelow<SkeletalBigHeadClientController>()!;
        var plain = World.Scene.Root.GetBelow<BigHeadClientController>()!;
        skeletal.CloseEyes();
        plain.CloseEyes();
        host.Run(0.5f);
        Assert.EndsWith("_closed", skeletal.SkeletonAnimator.Shown("lids")!.Value.Picture.Name);
        Assert.Equal((true, false), (plain.Node.Find("lids_closed")!.Active, plain.Node.Find("iris")!.Active));

        var lips = plain.Pictures.Surfaces[TypeSetOnPersItems.Lips].Single();
        var before = lips.GetColor(lips.Node.WorldPosition);
        lips.PaintColor = Color.Hex("#2040FF");
        lips.ChangeTexture(lips.Node.WorldPosition);
        Assert.NotEqual(before, lips.GetColor(lips.Node.WorldPosition));
        plain.PutOn(TypeSetOnPersItems.Lips, 1);
        Assert.Equal(before, lips.GetColor(lips.Node.WorldPosition));

        skeletal.ShowAllSkeletalElements(false);
        skeletal.StartMoveBlink();
        plain.StartBlink();
        host.Run(2.5f).Picture().Dispose();
        Assert.Equal("face_move_blink", skeletal.SkeletonAnimator.Playing()!.Animation);
    }

    [Fact]
    public void One_slot_can_show_another_item_until_the_client_puts_something_on()
    {
        var client = Client<SkeletalClientClothAndMakeUpStateController>(Stage.Start());
        string? Front() => client.SkeletonAnimator.Shown("hair_front")?.Picture.Name.Split('/')[^1];
        var before = Front();
        client.SetAttachment("hair_front", 999);
        Assert.Equal(before, Front());
        client.SetAttachment(["hair_front"], 3);
        Assert.Equal("hair_3.front", Front());
        client.UnsetAllAttachments(["hair_front"]);
        Assert.Null(Front());
        client.PutOn(TypeSetOnPersItems.Hair, 5);
        Assert.Equal("hair_5.front", Front());
    }
}
