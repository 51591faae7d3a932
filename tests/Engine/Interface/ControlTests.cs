namespace Tests.Engine.Interface;

public class ControlTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Node canvas = World.Scene!.Root.AddCanvas().Node;

    [Theory]
    [InlineData(1280, 720, 1920, 1080)]
    [InlineData(1024, 768, 1920, 1440)]
    [InlineData(2400, 1080, 2400, 1080)]
    public void Frames_follow_the_screen(int width, int height, float layoutWidth, float layoutHeight)
    {
        var corner = canvas.AddFrame("Corner", new(-100, -50), new(40, 40), At.TopRight);
        var inner = canvas.AddFilling("Filling", rim: 10).Node.AddFrame("Inner", at: At.BottomLeft);
        Screen.Resize(width, height);
        var scale = width / layoutWidth;
        AssertNear(new(layoutWidth, layoutHeight), canvas.Frame.FullSize);
        AssertNear(new Vector2(width, height) - new Vector2(100, 50) * scale, HeadlessHost.PlaceOf(corner.Node));
        AssertNear(new Vector2(10) * scale, HeadlessHost.PlaceOf(inner.Node));
        corner.Node.Position += new Vector2(30, 0);
        Screen.Resize(1920, 1080);
        AssertNear(new(-70, -50), corner.Position);
    }

    static void AssertNear(Vector2 expected, Vector2 actual) => Assert.InRange(Vector2.Distance(expected, actual), 0, 0.01f);

    [Fact]
    public void Only_one_toggle_of_a_group_is_on()
    {
        canvas.Add(new ToggleGroup());
        var sound = canvas.AddToggle("ui/buttons/round-neutral", "ui/symbols/sound-on", "ui/symbols/sound-off",
            new(-200, 0), name: "Sound");
        var music = canvas.AddToggle("ui/buttons/round-neutral", "ui/symbols/music-on", "ui/symbols/music-off", new(200, 0),
            name: "Music", on: false);
        host.Tap("Music");
        Assert.Equal((false, true), (sound.On, music.On));
        host.Tap("Music");
        Assert.True(music.On);
    }

    [Fact]
    public void A_slider_follows_the_finger_to_its_ends()
    {
        var slider = canvas.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", length: 800);
        var middle = HeadlessHost.PlaceOf(slider.Node);
        host.Tap(middle);
        Assert.Equal(0.5f, slider.Value, 0.01f);
        host.Drag(middle, middle + new Vector2(600, 100));
        Assert.Equal(1, slider.Value);
        Assert.Equal(slider.Track!.FullSize.X, slider.Bar!.FullSize.X, 0.5f);
    }

    [Fact]
    public void A_field_takes_typed_text_while_it_is_chosen()
    {
        var submitted = "";
        var field = canvas.AddInput("ui/counters/pill", "Name", size: new(500, 100));
        field.Submitted += text => submitted = text;
        Keys.Type("lost");
        host.Step();
        host.Tap("Input");
        Keys.Type("Мишка😀<b>");
        host.Step();
        host.Press(Key.Home).Press(Key.Delete).Press(Key.End);
        for (var i = 0; i < 4; i++) host.Press(Key.Backspace);
        host.Press(Key.Enter);
        Assert.Equal(("ишка", null), (submitted, InputField.Focused));
    }

    [Fact]
    public void A_field_for_a_code_takes_digits_and_hides_them()
    {
        var field = canvas.AddFrame("Code", size: new(500, 100)).Node.Add(new Image())
            .Node.Add(new InputField { Label = canvas.Find("Code")!.AddLabel(""), IsPin = true });
        host.Tap("Code");
        Keys.Type("8a35b27");
        host.Step();
        host.Press(Key.Backspace).Press(Key.Backspace);
        Keys.Type("2");
        host.Step();
        Assert.Equal(("8352", "••••"), (field.Text, field.Label.Text));
    }

    [Fact]
    public void A_circular_list_has_no_end()
    {
        var frame = canvas.AddFrame("Ring", size: new(600, 200));
        for (var i = 0; i < 5; i++) frame.Node.AddFrame($"Box{i}", size: new(100, 100));
        frame.Node.Add(new Image { Tint = Color.Clear });
        var list = frame.Node.Add(new CircularList { Step = 150 });
        Assert.Equal((0, -150f), (list.Chosen, list.Boxes[4].Node.X));
        var middle = HeadlessHost.PlaceOf(frame.Node);
        host.Drag(middle, middle + new Vector2(110, 0), 1).Run(1);
        Assert.Equal((4, 0f), (list.Chosen, list.Boxes[4].Node.X));
    }

    [Fact]
    public void A_tap_that_slips_on_a_ring_leads_where_a_tap_does()
    {
        var frame = canvas.AddFrame("Ring", size: new(600, 200));
        CircularList list = null!;
        for (var i = 0; i < 5; i++)
        {
            var box = i;
            frame.Node.AddButton("ui/buttons/round-primary", size: new(140, 140), name: $"Box{i}", clicked: () =>
            {
                if (box != list.Chosen) list.ScrollTo(box);
            });
        }
        list = frame.Node.Add(new CircularList { Step = 150 });
        host.Run(0.5f);
        foreach (var (way, box) in new[] { (35, 1), (-35, 2), (-35, 2) })
        {
            var place = HeadlessHost.PlaceOf(host.Find($"Box{box}"));
            host.Drag(place, place + new Vector2(way, 0), 0.1f).Run(1);
            Assert.Equal(box, list.Place);
        }
    }

    [Fact]
    public void A_finger_that_rests_before_it_leaves_gives_a_ring_no_swing()
    {
        var frame = canvas.AddFrame("Ring", size: new(600, 200));
        for (var i = 0; i < 5; i++) frame.Node.AddFrame($"Box{i}", size: new(100, 100));
        frame.Node.Add(new Image { Tint = Color.Clear });
        var list = frame.Node.Add(new CircularList { Step = 150 });
        var from = HeadlessHost.PlaceOf(frame.Node);
        host.Press(from).Move(from - new Vector2(40, 0)).Run(0.5f).Release(from - new Vector2(40, 0)).Run(1);
        Assert.Equal(0, list.Chosen);
    }

    /// <summary>The finger is read sixty times a second, at every frame rate.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_flung_list_glides_as_far_at_any_frame_rate(int framesPerSecond)
    {
        host.FrameSeconds = 1f / framesPerSecond;
        var list = canvas.AddList("List", new(400, 600));
        list.Content.Node.AddFrame("Long", size: new(400, 6000));
        host.Step();
        var from = HeadlessHost.PlaceOf(list.Node);
        host.Press(from);
        for (var (start, read) = (Time.RealNow, 0); read < 12; host.Step())
            if ((int)((Time.RealNow - start) * 60 + 0.01) is var now && now > read) Pointer.Move(from + new Vector2(0, 10 * (read = now)));
        host.Release(from + new Vector2(0, 120)).Run(3);
        Assert.Equal(630, list.Content.Position.Y, 70f);
    }

    [Fact]
    public void Text_shrinks_and_wraps_into_its_box_and_hides_its_tags()
    {
        var plain = canvas.AddLabel("one two");
        var tagged = canvas.AddLabel("one <color=#FF0000>two</color>");
        Assert.Equal(plain.TextSize.X, tagged.TextSize.X, 1f);
        Assert.Equal(1, canvas.AddLabel("1 < 2 > 1").Text.Count(letter => letter == '<'));
        var boxed = canvas.AddLabel(string.Concat(Enumerable.Repeat("слово ", 20)), box: new(300, 120));
        Assert.InRange(boxed.TextSize.Y, 60, 120);
        Assert.InRange(boxed.TextSize.X, 150, 300);
    }

    [Fact]
    public void A_group_fades_as_one_picture_behind_its_mask()
    {
        var window = canvas.AddFrame("Window", size: new(600, 600)).Node;
        window.Add<FrameMask>();
        window.Add(new AlphaGroup { Alpha = 0.5f });
        window.AddFrame("Stars").Node.Add(new Particles(new ParticleEffect()) { StartsByItself = false });
        foreach (var x in (float[])[-250, 0, 250]) window.AddFrame("Square", new(x, 0), new(400, 400)).Node.Add(new Image());
        using var image = host.Picture();
        using var pixels = image.PeekPixels();
        var shades = new[] { 160, 360, 500, 640, 780, 920, 1060 }.Select(x => pixels.GetPixelColor(x, 360).Red);
        Assert.Equal([0, 0, 128, 128, 128, 0, 0], shades);
    }

    [Fact]
    public void A_copied_panel_works_without_the_original()
    {
        var panel = canvas.AddImage("ui/panels/card", size: new(900, 900), name: "Panel").Node;
        panel.AddLabel("Text", new(0, 350));
        var clicks = 0;
        panel.AddButton("ui/buttons/round-primary", "ui/symbols/play", position: new(-200, 200), clicked: () => clicks++);
        panel.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", length: 600, value: 0.2f);
        panel.AddToggle("ui/buttons/round-neutral", "ui/symbols/sound-on", "ui/symbols/sound-off", new(200, 200), name: "Sound");
        panel.AddInput("ui/counters/pill", "Name", new(0, -200), new(500, 100));
        host.Picture().Dispose();
        var copy = panel.Copy();
        panel.Destroy();
        host.Step();
        host.Tap("play").Tap("Slider").Tap("Sound").Tap("Input");
        Keys.Type("Anna");
        host.Step();
        Assert.Equal((1, 0.5f, false), (clicks, MathF.Round(copy.GetBelow<Slider>()!.Value, 2), copy.GetBelow<Toggle>()!.On));
        Assert.Equal("Anna", copy.GetBelow<InputField>()!.Text);
        host.Picture().Dispose();
    }
}
