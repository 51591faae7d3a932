using SkiaSharp;

namespace Tests.Engine.Drawing;

public sealed class PictureShelfTests : IDisposable
{
    sealed class Hall : Scene
    {
        protected override void Build()
        {
            Root.Add("Camera").Add(new Camera());
            Root.Add("Sofa").Add(new Sprite("room/sofa-back"));
            Root.Add("Plant").Add(new Sprite("room/plant"));
        }
    }

    sealed class Garden : Scene
    {
        protected override void Build() => Root.Add("Plant").Add(new Sprite("room/plant"));
    }

    readonly HeadlessHost host = new();

    public PictureShelfTests()
    {
        SceneList.Add("Hall", typeof(Hall));
        SceneList.Add("Garden", typeof(Garden));
    }

    public void Dispose() => PictureShelf.Reset();

    /// <summary>Keeps all workers busy until it is disposed, so that no picture is made.</summary>
    sealed class BusyWorkers : IDisposable
    {
        readonly ManualResetEventSlim end = new();
        readonly Task[] all;

        public BusyWorkers() =>
            all = [.. Enumerable.Range(0, Environment.ProcessorCount).Select(_ => SvgFile.Work(() => end.Wait(60_000)))];

        public void Dispose()
        {
            end.Set();
            Task.WaitAll(all);
        }
    }

    static void AwaitWorkers() => Await(() => !HeadlessHost.AreWorkersBusy);

    /// <summary>Waits in real time: a large picture takes a minute where many programs share the processors.</summary>
    static void Await(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(condition, 300_000));

    [Fact]
    public void A_scene_starts_with_its_pictures_made_and_gives_them_back()
    {
        PictureShelf.WorksAhead = true;
        host.Start("Hall");
        Assert.Equal(1, PictureShelf.Progress(host.Scene));
        var sofa = host.Find("Sofa").Get<Sprite>()!.Picture!;
        var plant = host.Find("Plant").Get<Sprite>()!.Picture!;
        host.Picture().Dispose();
        Assert.True(sofa.Scale > 0);

        host.Start("Garden");
        Assert.Equal(0, sofa.Scale);
        Assert.Same(plant, host.Find("Plant").Get<Sprite>()!.Picture);
        Assert.True(plant.Scale > 0);
        Assert.True(sofa.Pixels(0.5f).Width > 1); // a node that outlives scenes may still show the sofa
    }

    [Fact]
    public void A_part_of_a_live_scene_shows_only_when_its_pictures_are_made()
    {
        host.Start("Garden").Step();
        PictureShelf.WorksAhead = true;
        Task adding;
        Node sofa;
        using (new BusyWorkers())
        {
            adding = host.Scene.Root.AddPart("Corner", corner => corner.Add("Sofa").Add(new Sprite("room/sofa-back")));
            sofa = host.Run(0.1f).Find("Sofa");
            Assert.False(sofa.IsLive || sofa.Require<Sprite>().Picture!.IsReady);
        }
        Await(() =>
        {
            host.Step();
            return adding.IsCompleted;
        });
        Assert.True(sofa.IsLive && sofa.Require<Sprite>().Picture!.IsReady);
    }

    [Fact]
    public void The_game_does_not_stop_for_what_is_new_but_a_photograph_shows_all()
    {
        host.Start("Hall").Step();
        PictureShelf.WorksAhead = true;
        Picture room;
        using (new BusyWorkers())
        {
            room = host.Scene.Root.Add("Room").Add(new Sprite("minigames/fashion/clothes/atelier-room")).Picture!;
            host.Picture().Dispose();
            Assert.True(room.Scale == 0 && !Camera.Main!.IsReadyFor(64, 36));
        }
        Camera.Main.Capture(64, 36).Dispose();
        Assert.True(room.Scale > 0 && Camera.Main.IsReadyFor(64, 36));
    }

    /// <summary>The screen soon shows it sharper; paint and photographs would stay coarse.</summary>
    [Fact]
    public void What_was_only_shown_small_is_sharp_in_paint_and_photographs()
    {
        PictureShelf.WorksAhead = true;
        host.Start("Hall");
        var (sofa, plant) = (host.Find("Sofa").Get<Sprite>()!.Picture!, host.Find("Plant").Get<Sprite>()!.Picture!);
        Camera.Main!.Size = 200;
        host.Picture().Dispose();
        host.Run(1).Picture().Dispose();
        AwaitWorkers();
        host.Run(1).Picture().Dispose();
        Assert.True(sofa.Scale < 0.5f && plant.Scale < 0.5f, $"{sofa.Scale} {plant.Scale}");
        new PaintSurface(sofa, density: 2).Dispose();
        Assert.True(sofa.Scale >= 1.8f);
        var lips = Picture.LoadForLater("doll/parts/front/mouth/mouth_3.smile");
        lips.Prepare(0.3f);
        new PaintSurface(lips, density: 5).Dispose();
        Assert.True(lips.Scale >= 4.5f);

        host.Find("Sofa").Active = false;
        Camera.Main.Size = 5;
        var mouth = Picture.LoadForLater("doll/parts/front/mouth/mouth_4.smile");
        mouth.Prepare(0.3f);
        Await(() => mouth.IsReady);
        host.Scene.Root.Add("Never drawn before").Add(new Sprite { Picture = mouth });
        Await(() =>
        {
            host.Step();
            return Camera.Main.IsReadyFor(1280, 720);
        });
        Assert.True(plant.Scale > 0.65f && mouth.Scale > 0.65f, $"{plant.Scale} {mouth.Scale}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Far_things_have_no_pixels_until_the_camera_comes_near_or_sets_out_for_them(bool setsOut)
    {
        PictureShelf.WorksAhead = true;
        host.Start("Hall");
        var (sofa, plant) = (host.Find("Sofa").Get<Sprite>()!.Picture!, host.Find("Plant").Get<Sprite>()!.Picture!);
        host.Picture().Dispose();
        host.Find("Sofa").X = 60;
        LookAround();
        host.Run(4).Picture().Dispose();
        LookAround();
        Assert.True(sofa.Scale == 0 && plant.Scale > 0);
        if (setsOut) Camera.Main!.HeadFor(new(60, 0));
        else
        {
            host.Find("Camera").X = 45; // moves the sofa just out of sight
            LookAround();
        }
        Assert.False(sofa.HasNothing);

        static void LookAround()
        {
            for (var frames = 0; frames < 15; frames++) PictureShelf.BeginFrame();
        }
    }

    /// <summary>A scene would wait for the workers, for as many frames as they need on a busy machine.</summary>
    [Fact]
    public void Where_no_worker_helps_a_picture_that_comes_back_is_made_when_it_is_drawn()
    {
        var plant = Picture.Load("room/plant");
        plant.Pixels(1);
        host.Start("Garden").Run(1);
        plant.GiveBack();
        Assert.Equal(0, plant.Scale);
        plant.Notice(isNear: true);
        Assert.True(plant.HasNothing);
    }

    [Fact]
    public void Growing_pictures_become_sharper_without_a_pause()
    {
        PictureShelf.WorksAhead = true;
        var picture = Picture.Load("room/plant");
        Await(() => picture.IsMade(0.125f));
        var small = picture.Pixels(0.125f);
        var width = small.Width;
        using (new BusyWorkers())
        {
            Assert.Same(small, picture.Pixels(1));
            Assert.True(picture.IsReady); // a scene that needs it begins with the small one
        }
        AwaitWorkers();
        Assert.True(picture.Pixels(1).Width > width * 7);
        Assert.Equal(width, small.Width);
    }

    /// <summary>An icon may fill a frame of the gallery. Made anew without end, it would heat the computer.</summary>
    [Theory]
    [InlineData(9, 1)]
    [InlineData(14, 0.7f)]
    [InlineData(100, 1)]
    public void However_large_a_small_picture_is_shown_it_is_made_once(float scale, float sharpness)
    {
        PictureShelf.WorksAhead = true;
        Picture.Sharpness = sharpness;
        var picture = Picture.Load("icons/dress");
        picture.Pixels(scale);
        AwaitWorkers();
        var made = picture.Pixels(scale);
        Assert.True(made.Width >= picture.Size.X * Math.Min(scale * sharpness, 30));
        Assert.NotNull(picture.Look(scale));
        AwaitWorkers();
        Assert.Same(made, picture.Pixels(scale));
    }

    [Fact]
    public void A_close_look_at_a_background_shows_it_as_if_it_were_drawn_whole()
    {
        PictureShelf.WorksAhead = true;
        var picture = Picture.Load("room/coffee-counter");
        var target = SKRect.Create(picture.Size.X, picture.Size.Y);
        using var art = new SvgFile(Assets.Find("art/room/coffee-counter.svg")!).Draw(picture.Size, 4);
        using var paint = new TintPaint(); // as the interface has it
        var wanted = Look(canvas => canvas.DrawImage(art, target, Sampling.Smooth));
        var differences = 0;
        var isAlike = SpinWait.SpinUntil(() =>
        {
            PictureShelf.BeginFrame();
            var seen = Look(canvas => picture.Draw(canvas, target, 3.5f, paint));
            differences = wanted.Zip(seen)
                .Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Alpha - pair.Second.Alpha) > 24);
            return differences < 200;
        }, 300_000);
        Assert.True(isAlike, $"{differences} pixels differ");

        static SKColor[] Look(Action<SKCanvas> draw)
        {
            using var bitmap = new SKBitmap(1280, 720);
            using var canvas = new SKCanvas(bitmap);
            canvas.Translate(-200.3f, -600.7f);
            canvas.Scale(3.5f);
            draw(canvas);
            return bitmap.Pixels;
        }
    }

    /// <summary>The same moves with the same seed must give the same picture, whatever was played before.</summary>
    [Theory]
    [InlineData("Yard")]
    [InlineData("ReceptionFloor_1")]
    public void Two_runs_give_the_same_picture(string scene)
    {
        byte[] Play()
        {
            var host = new HeadlessHost(640, 360).Start(scene).Run(5).Drag(new Vector2(500, 60), new(200, 60)).Run(1);
            host.Picture().Dispose();
            using var image = host.Tap(new Vector2(320, 150)).Run(3).Picture();
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            return data.ToArray();
        }
        Assert.Equal(Play(), Play());
    }

    [Fact]
    public void A_picture_that_is_shown_large_and_small_at_once_is_made_once()
    {
        var host = Stage.Start().Run(2);
        var picture = Picture.Load("ui/symbols/ok");
        picture.Pixels(0.125f);
        var large = picture.Pixels(1);
        for (var i = 0; i < 60; i++, host.Step())
        {
            Assert.Same(large, picture.Pixels(0.125f));
            Assert.Same(large, picture.Pixels(1));
        }
    }
}
