using SkiaSharp;

namespace Tests.Engine.Drawing;

/// <summary>Tests of drawing, with plain coloured squares of one unit and the colours that a player sees.</summary>
public class DrawingTests
{
    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1), black = new(0, 0, 0);

    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera = Root.Add("Camera").Add(new Camera());

    static Node Root => World.Scene!.Root;

    static Sprite Square(Node parent, Color color, int order = 0, int layer = 0, float x = 0) =>
        parent.Add("Square", new(x, 0)).Add(new Sprite(Filled(100, 100)) { Tint = color, SortingOrder = order, SortingLayer = layer });

    static Picture Filled(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear(SKColors.White);
        return Picture.From(surface.Snapshot());
    }

    Color At(float x, float y = 0)
    {
        using var image = host.Picture();
        using var pixels = image.PeekPixels();
        var place = camera.ToScreen(new(x, y));
        return pixels.GetPixelColor((int)place.X, Screen.Height - 1 - (int)place.Y);
    }

    [Fact]
    public void What_lies_in_front_follows_camera_then_layer_then_order_then_tree()
    {
        Square(Root, red);
        var later = Square(Root, green);
        Assert.Equal(green, At(0));
        later.Node.SiblingIndex = 0;
        Assert.Equal(red, At(0));
        later.SortingOrder = 1;
        Assert.Equal(green, At(0));
        Square(Root, blue, order: -5, layer: 1);
        Square(Root, red, order: 5, layer: -1);
        Assert.Equal(blue, At(0));

        var front = Square(Root, red, order: -9, layer: -9);
        front.Node.Layer = 3;
        camera.Layers = ~(1 << 3);
        Root.Add("Front").Add(new Camera { DrawOrder = 1, Background = null, Layers = 1 << 3 });
        Assert.Equal(red, At(0));
    }

    [Fact]
    public void A_sorting_group_is_in_front_or_behind_as_a_whole()
    {
        var doll = Root.Add("Doll");
        var group = doll.Add(new SortingGroup());
        Square(doll, red, order: 50);
        Square(Root, green, order: 1);
        Assert.Equal(green, At(0));
        group.SortingOrder = 2;
        Assert.Equal(red, At(0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Masks_cut_sprites_and_groups_by_path_and_by_picture(bool byPicture)
    {
        var hole = Root.Add("Hole", new(0.25f, 0)).Add(byPicture ? new Mask { Picture = Filled(50, 100) } : Mask.Rectangle(new(0.5f, 1)));
        var square = Square(Root, red);
        square.Mask = hole;
        Assert.Equal((black, red), (At(-0.25f), At(0.25f)));
        square.MaskMode = MaskMode.Outside;
        Assert.Equal((red, black), (At(-0.25f), At(0.25f)));
        hole.Node.X = -0.25f;
        Assert.Equal((black, red), (At(-0.25f), At(0.25f)));

        var doll = Root.Add("Doll");
        doll.Add(new SortingGroup { Mask = hole });
        var inner = Square(doll, blue);
        (inner.Mask, inner.MaskMode) = (hole, MaskMode.Outside);
        Assert.Equal((black, red), (At(-0.25f), At(0.25f)));
        inner.Mask = null;
        Assert.Equal((blue, red), (At(-0.25f), At(0.25f)));
        hole.Enabled = false;
        Assert.Equal((red, red), (At(-0.25f), At(0.25f)));
    }

    /// <summary>The mask's border also lies between two pixels of the screen here.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void Nothing_shows_around_what_a_picture_cuts_out(float degrees)
    {
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        surface.Canvas.DrawCircle(50, 50, 10, new() { Color = SKColors.White });
        var hole = Root.Add("Hole").Add(new Mask { Picture = Picture.From(surface.Snapshot()) });
        hole.Node.Rotation = degrees;
        var square = Square(Root, red);
        (square.Node.Scale, square.Mask) = (new(3), hole);
        for (var step = 0; step < 12; step++)
        {
            hole.Node.Position = new Vector2(0.0023f, 0.0037f) * step;
            hole.Node.Scale = new(1 + 0.013f * step);
            using var image = host.Picture();
            using var pixels = image.PeekPixels();
            var around = from x in Enumerable.Range(-80, 161)
                         from y in Enumerable.Range(-80, 161)
                         where x * x + y * y > 900 && pixels.GetPixelColor(Screen.Width / 2 + x, Screen.Height / 2 + y).Red > 0
                         select (x, y);
            Assert.Empty(around);
        }
    }

    /// <summary>The other pictures must stay in their group's mask, whichever of them is cut off first.</summary>
    [Theory]
    [InlineData(false, MaskMode.Inside)]
    [InlineData(true, MaskMode.Inside)]
    [InlineData(true, MaskMode.Outside)]
    public void A_mask_that_is_switched_off_or_empty_cuts_only_its_own(bool isEmpty, MaskMode mode)
    {
        var doll = Root.Add("Doll");
        doll.Add(new SortingGroup { Mask = Root.Add("Window", new(0.25f, 0)).Add(Mask.Rectangle(new(0.5f, 1))) });
        var hidden = Square(doll, red);
        hidden.Mask = Root.Add("Off").Add(new Mask { Picture = isEmpty ? null : Filled(100, 100), Enabled = isEmpty });
        hidden.MaskMode = mode;
        Assert.Equal((black, mode == MaskMode.Inside ? black : red), (At(-0.25f), At(0.25f)));
        Square(doll, blue);
        Square(doll, green);
        Assert.Equal((black, green), (At(-0.25f), At(0.25f)));
    }

    /// <summary>
    /// A wall of several pieces, nine-slice panels and tiles must each show one colour throughout, at any size of the window.
    /// </summary>
    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1279, 719)]
    [InlineData(1013, 571)]
    [InlineData(803, 601)]
    public void Neighbours_meet_without_a_seam(int width, int height)
    {
        Screen.Resize(width, height);
        camera.Background = black;
        camera.Node.X = 0.37f;
        for (var i = -12; i < 12; i++) Root.Add("Wall", new(i * 0.96f, 0)).Add(new Sprite(Filled(96, 100)));
        Root.Add("Panel", new(0, 2)).Add(new Sprite(Filled(90, 90)) { Mode = SpriteMode.Sliced, Slices = new(31), Size = new(19.3f, 1) });
        Root.Add("Tiles", new(0, -2)).Add(new Sprite(Filled(33, 33)) { Mode = SpriteMode.Tiled, Size = new(19.3f, 1) });
        using var image = host.Picture();
        using var pixels = image.PeekPixels();
        foreach (var y in (float[])[0, 2, -2])
            for (var x = width / 10; x < width * 9 / 10; x++)
                Assert.Equal(SKColors.White, pixels.GetPixelColor(x, (int)(height - camera.ToScreen(new(0, y)).Y)));
    }

    [Fact]
    public void A_photograph_shows_what_the_camera_sees_and_a_mirror_keeps_up()
    {
        var square = Square(Root, red);
        var photographer = Root.Add("Photographer").Add(new Camera { Size = 0.5f, Enabled = false });
        using var mirror = new CameraPicture(64, 64);
        var photo = Picture.From(photographer.Capture(100, 100).ToPng(), "photo")!;
        Root.Add("Photo", new(3, 0)).Add(new Sprite(photo));
        Root.Add("Mirror", new(-3, 0)).Add(new Sprite(mirror.Picture));
        mirror.Take(photographer);
        Assert.Equal((red, red), (At(3), At(-3)));
        square.Tint = green;
        mirror.Take(photographer);
        Assert.Equal((red, green), (At(3), At(-3)));
    }

    sealed class Broken : Renderer
    {
        public override Box Bounds => Box.Around(default, Vector2.One);

        protected internal override void Draw(SKCanvas canvas, float scale)
        {
            canvas.Save();
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidDataException("no picture");
        }
    }

    [Fact, ExpectError("Broken on \"World\", draw: no picture"), ExpectError("Broken on \"Panel\", draw: no picture")]
    public void What_can_not_be_drawn_stops_nothing_else()
    {
        Root.Add("World").Add(new Broken());
        Square(Root, red);
        var canvas = Root.AddCanvas().Node;
        canvas.Add("Panel").Add(new Broken());
        canvas.AddFrame("Plate", size: new(100), at: new(0, 0.5f)).Node.Add(new Image { Tint = green });
        Assert.Equal((red, green), (At(0), At(-9.5f)));
    }

    [Fact]
    public void A_veil_darkens_every_kind_of_line_and_picture()
    {
        Renderer[] all =
        [
            Square(Root, Color.White, x: -2),
            Root.Add("Plain").Add(new Line(new(-0.5f, 0), new(0.5f, 0)) { Width = 0.5f }),
            Root.Add("Narrowing", new(2, 0)).Add(new Line(new(-0.5f, 0), new(0.5f, 0)) { Width = 0.5f, EndWidth = 0.4f }),
        ];
        foreach (var one in all) one.Veil = red;
        Assert.Equal((red, red, red), (At(-2), At(0), At(2)));
    }

    [Fact]
    public void Shadings_mix_pictures_and_colours_and_bend_a_plant()
    {
        using var dark = SKSurface.Create(new SKImageInfo(100, 100));
        dark.Canvas.Clear(new SKColor(0, 0, 0));
        var square = Square(Root, Color.White);
        square.Shading = new CrossFade(Picture.From(dark.Snapshot())) { Share = 0.4f };
        Assert.Equal(0.6f, At(0).G, 0.01f);
        square.Shading = new OverlayShading { Color = red, Share = 0.5f };
        Assert.Equal(Color.White, At(0));
        square.Picture = Picture.From(dark.Snapshot());
        Assert.Equal(black, At(0));

        camera.Background = blue;
        square.Shading = new Bend { Push = 60, Foot = 0.2f };
        Assert.Equal((blue, black, black, blue), (At(-0.3f, 0.45f), At(0.9f, 0.45f), At(-0.3f, -0.45f), At(0.6f, -0.45f)));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.5f)]
    [InlineData(0.1f)]
    public void The_background_shines_through_a_fading_picture_as_before(float alpha)
    {
        using var glass = SKSurface.Create(new SKImageInfo(100, 100));
        glass.Canvas.Clear(Color.White.WithAlpha(alpha));
        camera.Background = red;
        var square = Root.Add("Glass").Add(new Sprite(Picture.From(glass.Snapshot())) { Tint = new(1, 1, 0.5f) });
        var before = At(0);
        var fade = new CrossFade(Picture.From(glass.Snapshot()));
        square.Shading = fade;
        for (; fade.Share <= 1; fade.Share += 0.05f)
        {
            var now = At(0);
            Assert.Equal(1, now.R);
            Assert.Equal(before.G, now.G, 0.01f);
            Assert.Equal(before.B, now.B, 0.01f);
        }
    }
}
