using SkiaSharp;
using Tests.Engine;

namespace Tests.Common.Kit;

public class PaintingTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;
    readonly PaintingTexture nail;

    public PaintingTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        var node = host.Scene.Root.Add("Nail");
        node.Add<Sprite>();
        node.Add(new BoxCollider(4, 5));
        APaintProcessController.MakeWorkSpace(node);
        nail = node.Add<PaintingTexture>();
        nail.SetTextureTransparent(Picture.Load("minigames/salon/nails/nail-shape"));
    }

    sealed class Painter : APaintProcessController
    {
        public int Saved { get; private set; }

        protected override void Save() => Saved++;
    }

    Vector2 At(float x, float y) => camera.ToScreen(new(x, y));

    [Fact]
    public void One_flick_over_the_nail_is_a_whole_stroke_and_is_kept_wherever_the_finger_lifts()
    {
        var painter = host.Scene.Root.Add(new Painter { PaintingTexture = nail });
        painter.SetProcess(new MattedNailPolishing());
        painter.SetColor(Color.Hex("#FF0000"));
        host.Press(At(-1.8f, 0)).Move(At(6, 0)).Release(At(6, 0)).Run(0.05f);
        for (var x = -1.7f; x < 1.8f; x += 0.1f) Assert.Equal(Color.Hex("#FF0000"), nail.GetColor(new(x, 0)));
        Assert.Equal((Color.Clear, 1), (nail.GetColor(new(-2.2f, 0)), painter.Saved));
        host.Press(At(5, 0)).Move(At(0, 1)).Release(At(0, 1)).Run(0.05f);
        Assert.Equal((Color.Clear, 1), (nail.GetColor(new(0, 1)), painter.Saved));
    }

    [Fact]
    public void A_stroke_of_glitter_has_its_most_pieces_and_the_next_one_counts_anew()
    {
        var painter = host.Scene.Root.Add(new Painter { PaintingTexture = nail });
        var spray = new StarsSpray(["effects/star"]) { Step = 1, MaxCount = 3 };
        var places = new List<Vector2>();
        spray.Stamped += places.Add;
        painter.SetProcess(spray);
        for (var stroke = 1; stroke <= 2; stroke++)
        {
            host.Press(At(-1.5f, 0)).Move(At(1.5f, 0)).Move(At(-1.5f, 0.5f)).Release(At(-1.5f, 0.5f)).Run(0.05f);
            Assert.Equal(3 * stroke, places.Count);
        }
        Assert.Equal(1, Vector2.Distance(places[0], places[1]), 0.01f);
    }

    [Fact]
    public void Rubbing_fills_only_with_what_is_newly_clean_and_ends_once()
    {
        nail.CreateNewTexture(Picture.Load("minigames/salon/nails/nail-shape"));
        var rub = nail.Node.Add(new RubProcessModel(nail, RubKind.Clean, 80, "sfx_grout"));
        int full = 0, finished = 0;
        void Finish(PaintingTexture _) => finished++;
        PaintingTexture.textureFinished += Finish;
        rub.OnFullyMixed += () => full++;
        rub.Enable(true);
        host.Press(At(-2, 0)).Move(At(2, 0)).Run(0.05f);
        var share = rub.Percent.Value;
        Assert.InRange(share, 0.2f, 0.6f);
        host.Move(At(-2, 0)).Move(At(2, 0)).Run(0.05f);
        Assert.Equal(share, rub.Percent.Value, 0.02f);
        for (var y = -3f; y < 3; y += 0.5f) host.Move(At(-2, y)).Move(At(2, y));
        host.Release(default).Run(0.05f);
        PaintingTexture.textureFinished -= Finish;
        Assert.Equal((1, 1, 0f), (full, finished, nail.Surface.ShareVisible));
    }

    /// <summary>On a slow computer, a dab is over after a frame. One beside the nail does nothing.</summary>
    [Theory]
    [InlineData(60, true)]
    [InlineData(60, false)]
    [InlineData(10, true)]
    [InlineData(10, false)]
    public void Who_dabs_never_meets_the_helping_hand_at_work(int framesPerSecond, bool rubs)
    {
        nail.CreateNewTexture(Picture.Load("minigames/salon/nails/nail-shape"));
        if (rubs) nail.Node.Add(new RubProcessModel(nail, RubKind.Clean, 30)).Enable(true);
        else host.Scene.Root.Add(new Painter { PaintingTexture = nail }).SetProcess(new MattedNailPolishing());
        DefaultHintService.Of(nail.Node).StartTapHint(default(Vector2));
        host.FrameSeconds = 1f / framesPerSecond;
        bool IsHandShown() => host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any();
        for (var y = -1.5f; y < 1.6f; y += 0.5f)
        {
            host.Press(At(0, y)).Release(At(0, y)).Run(1.6f);
            Assert.False(IsHandShown());
        }
        host.Press(At(5, 0)).Release(At(5, 0)).Run(0.6f);
        Assert.True(IsHandShown());
    }

    [Fact]
    public void New_lips_come_out_under_the_brush_and_move_with_the_doll()
    {
        var doll = host.Scene.Root.Add("Doll", new(0, -3)).Add(new Skeleton("doll", "front"));
        var lips = WornPart.Uncover(doll, "mouth", "mouth_3", ["mouth"])[0];
        host.Step();
        var place = lips.Node.WorldPosition;
        Assert.Equal(0, lips.Progress);
        lips.Radius = 30;
        lips.ChangeTextureForPainting(place);
        Assert.InRange(lips.Progress, 0.1f, 1);
        doll.Node.X += 2;
        host.Run(0.05f);
        Assert.Equal(place.X + 2, lips.Node.WorldPosition.X, 0.01f);
        WornPart.Finish(doll, "mouth");
        Assert.Equal("mouth_3", doll.Worn("mouth"));
    }

    /// <summary>The looks of brows differ in size and place, and each new one is covered by what was there before.</summary>
    [Fact]
    public void However_many_colours_are_tried_what_is_on_the_face_stays_sharp_and_in_its_place()
    {
        var doll = host.Scene.Root.Add("Doll").Add(new Skeleton("doll", "front"));
        doll.Node.Scale = new(3);
        doll.Node.Position -= doll.BoneToWorld("head", new(0, -150));
        PaintingTexture Try(int colour) => WornPart.Uncover(doll, "brows", $"brows_{colour % 6}", ["brow_near", "brow_far"], density: 5)[0];
        Try(1);
        var brow = Try(4);
        host.Step();
        brow.Radius = 8;
        brow.ChangeTextureForPainting(brow.Node.WorldPosition);
        using var before = SKBitmap.FromImage(host.Picture());
        for (var colour = 5; colour <= 64; colour++) brow = Try(colour);
        host.Step();
        using var after = SKBitmap.FromImage(host.Picture());
        var changed = before.Pixels.Zip(after.Pixels).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) > 24);
        Assert.InRange(changed, 0, 20);
        Assert.InRange(brow.Surface.Width * brow.Surface.Height, 1, 60_000);
    }

    [Fact]
    public void Soap_lets_foam_grow_where_it_passes_and_water_washes_it_away()
    {
        nail.Node.Active = false;
        var foam = FoamController.AddTo(host.Scene.Root.Add("Head"), [new(0, 0), new(2, 0), new(4, 0)], "effects/bubble");
        host.Run(0.05f);
        foam.Soap(new(0.5f, -5), new(0.5f, 5), 1);
        host.Run(1);
        Assert.Equal(1, foam.ActiveCount);
        foam.Fill();
        host.Run(1);
        var shower = host.Scene.Root.Add("Shower", new(0, 2)).Add(new Particles(new("effects/drop")
        {
            Rate = 60, Loops = true, Speed = 6, Direction = -90, Fan = 0, CollidesWith = 1 << APaintProcessController.Layer,
        }));
        foam.WashWith(shower);
        host.Run(1);
        Assert.Equal(2, foam.ActiveCount);
    }
}
