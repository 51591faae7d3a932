using Game.MiniGames.Salon.Nails.Hand;
using Game.MiniGames.Salon.Nails.Paint;
using Walks;

namespace Tests.Game.MiniGames.Salon;

public class NailsTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public NailsTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    PaintSceneController OpenPaint()
    {
        child.Start(Scenes.Paint);
        var painting = World.Scene!.Root.GetBelow<PaintSceneController>()!;
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "nail");
        child.Wait(1);
        return painting;
    }

    [Fact]
    public void The_blob_of_cream_stays_until_its_film_covers_the_hand()
    {
        host.StartAt("Prepare", 3);
        child.Tap("CremaSplash");
        host.RunUntil(() =>
        {
            var (blob, film) = (host.Scene.Root.Find("CremaSplash"), host.Scene.Root.Find("CremaSmudge"));
            Assert.NotEqual(blob == null, film == null);
            return film != null;
        }, 1);
    }

    /// <summary>A child that taps where it should rub sees the hand again after each pause, until the step is done.</summary>
    [Theory, InlineData(1, "file", 3), InlineData(4, "CremaSmudge", 5)]
    public void The_hand_shows_rubbing_again_after_each_tap(int step, string thing, int taps)
    {
        host.StartAt("Prepare", step);
        for (var i = 0; i < taps; i++)
        {
            child.Tap(thing);
            child.Await(() => IsShown, "hand", 4);
        }
    }

    bool IsShown => host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any();

    [Theory, InlineData("Nails0", 3, true), InlineData("Nails1", 2, true), InlineData("Nails0", NailKit.Palette, false)]
    public void Who_pulls_a_colour_over_the_nail_paints_it_but_the_palette_only_opens(string shelf, int colour, bool paints)
    {
        var painting = OpenPaint();
        child.Tap(shelf);
        child.Wait(1);
        var nail = HeadlessHost.PlaceOf(painting.CurrentNail!.Paint.Node);
        host.Press(HeadlessHost.PlaceOf(child.Find($"{shelf}-{colour}")));
        foreach (var x in (float[])[300, 150, 50, 0, -50]) host.Run(0.1f).Move(nail + new Vector2(x, 0));
        host.Run(0.1f).Release(nail).Run(0.5f);
        Assert.InRange(painting.CurrentNail.Paint.Surface.ShareVisible, paints ? 0.02f : 0, paints ? 0.9f : 0);
    }

    [Fact]
    public void Whoever_copies_the_hand_gets_five_painted_nails_and_loses_none()
    {
        var painting = OpenPaint();
        for (var nail = 0; nail < 4; nail++)
        {
            if (nail > 0) child.Tap($"Nail_{nail + 1}");
            child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "nail");
            child.Tap($"Nails0-{nail}");
            child.Rub(painting.CurrentNail!.Paint.Node, new(4, 5));
            child.Tap("NailsApply");
            child.Await(() => painting.ApplyForAll.Node.Active, "question");
            if (nail < 3) child.Tap("No");
        }
        Picture?[] own = [.. painting.Painted];
        child.FollowsOnlyHand = true;
        child.PlayAlong();
        Assert.Equal(own[..4], painting.Painted.Take(4));
        Assert.NotNull(painting.Painted[4]);
    }

    [Fact]
    public void A_look_goes_to_bare_nails_only_as_the_question_shows_and_without_one_nobody_asks()
    {
        var painting = OpenPaint();
        Picture?[] Paint(int nail, int colour)
        {
            if (painting.CurrentNail == null) child.Tap($"Nail_{nail + 1}");
            child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "nail");
            child.Tap($"Nails0-{colour}");
            child.Rub(painting.CurrentNail!.Paint.Node, new(2, 2));
            child.Tap("NailsApply");
            child.Wait(4);
            return [.. painting.ApplyForAll.Node.AllBelow<Image>().Where(image => image.Node.Parent!.Name.StartsWith("Nail", StringComparison.Ordinal)
                && image.Picture?.Name == "painted").Select(image => image.Picture)];
        }
        Paint(0, 1);
        child.Tap("No");
        var shown = Paint(3, 2);
        var (first, second) = (painting.Painted[0], painting.Painted[3]);
        child.Tap("Yes");
        Assert.Equal([first, second, second, second, second], painting.Painted);
        Assert.Equal(shown, painting.Painted);
        Paint(1, 3);
        Assert.False(painting.ApplyForAll.Node.Active);
        Assert.Equal(4, painting.Painted.Count(look => look == first || look == second));
    }

    /// <summary>A nail holds six stickers and stones, which can only be moved while their category is open.</summary>
    [Theory]
    [InlineData("Nails5", "Nails5-0")]
    [InlineData("Nails5 Nails5-0", "Nails4")]
    [InlineData("Nails4 Nails4-0 Nails0", "NailsApply")]
    [InlineData("Nails5 Nails5-0 Nails5-0 Nails5-0 Nails5-0 Nails5-0 Nails5-0 Nails4", "NailsApply")]
    [InlineData("Nails3", "Nails3-0")]
    [InlineData("Nails3 Nails3-0", "Nails4")]
    [InlineData("Nails6", "Nails0")] // there is nothing to wipe
    public void The_hand_points_at_something_untried_and_then_at_the_green_button(string taps, string next)
    {
        OpenPaint();
        foreach (var thing in taps.Split(' ')) child.Tap(thing);
        child.Await(() => host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any(finger => finger.IsPressed
            && Vector2.Distance(finger.Tip, HeadlessHost.PlaceOf(host.Find(next))) < 20), $"hand at {next}", 8);
    }

    [Fact]
    public void The_hand_leads_back_from_the_question_that_wipes_all_nails()
    {
        var painting = OpenPaint();
        child.Rub(painting.CurrentNail!.Paint.Node, new(4, 5));
        child.Tap("NailsApply");
        child.Tap("No");
        child.Tap("ClearAll");
        child.FollowsOnlyHand = true;
        child.PlayAlong(() => !painting.ClearAll.Node.Active);
        Assert.NotNull(painting.Painted[0]);
        child.Tap("ClearAll");
        child.Tap(painting.ClearAll.Yes);
        Assert.All(painting.Painted, Assert.Null);
    }

    [Fact]
    public void Nobody_is_asked_whether_all_nails_shall_be_as_bare_as_an_untouched_one()
    {
        var painting = OpenPaint();
        child.Rub(painting.CurrentNail!.Paint.Node, new(4, 5));
        child.Tap("NailsApply");
        child.Tap("No");
        child.Tap("Nail_2");
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "next nail");
        child.Tap("NailsApply");
        child.Wait(4);
        Assert.False(painting.ClearAll.Node.Active || painting.ApplyForAll.Node.Active);
        child.Tap("Nail_3"); // and the next nail can be opened
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "third nail");
    }

    [Fact]
    public void Six_stickers_find_room_and_one_that_is_thrown_away_makes_some()
    {
        var frames = OpenPaint().Frames;
        child.Tap("Nails4");
        for (var i = 0; i < 7; i++) child.Tap("Nails4-0");
        Assert.Equal(6, frames.CountStickers);
        var sticker = frames.TargetItem!.Node;
        host.Drag(HeadlessHost.PlaceOf(sticker), Camera.Main!.ToScreen(new(-3.9f, -4)), 0.4f).Run(0.2f);
        Assert.Equal(5, frames.CountStickers);
        child.Tap("Nails5");
        child.Tap("Nails5-2");
        Assert.Equal((6, NailStyle.STONES), (frames.CountStickers, frames.TargetItem!.Style));
    }

    [Fact]
    public void A_stencil_comes_only_from_its_button_on_each_nail_and_after_it_was_thrown_away()
    {
        var painting = OpenPaint();
        var frames = painting.Frames;
        void Look(int? chosen)
        {
            child.Tap("Nails0");
            child.Tap("Nails3");
            Assert.Equal((chosen != null, chosen), (frames.HasStencil, World.Scene!.Root.GetBelow<CategoryBar>()!.Panels[3].Selected?.Id));
        }
        Look(null);
        child.Tap("Nails3-1");
        Look(1);
        child.Wait(0.5f);
        host.Drag(HeadlessHost.PlaceOf(frames.TargetItem!.Node), Camera.Main!.ToScreen(new(-3.9f, -4)), 0.4f).Run(0.2f);
        Assert.True(painting.CurrentNail!.IsClear);
        Look(null);
        child.Tap("Nails3-1");
        Assert.True(frames.HasStencil);
        var colour = child.Find("Nails3-106");
        colour.GetInParents<ScrollView>()!.ScrollTo(colour);
        child.Tap(colour);
        child.Tap("NailsApply");
        child.Tap("No");
        child.Tap("Nail_2");
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "next nail");
        Look(null);
        child.Wait(0.5f);
        var stencil = child.Find("Nails3-1");
        Assert.True(stencil.GetInParents<FrameMask>()!.Shows(stencil)); // and not the colours below it
    }

    [Fact]
    public void The_panel_shows_the_stencils_in_the_chosen_colour()
    {
        var frames = OpenPaint().Frames;
        child.Tap("Nails3");
        var (stencil, colour) = (child.Find("Nails3-2"), child.Find("Nails3-106"));
        colour.GetInParents<ScrollView>()!.ScrollTo(colour);
        child.Tap(colour);
        Assert.Equal(frames.TargetColor, stencil.Find("Picture")!.Require<Image>().Tint);
        Assert.False(frames.HasStencil);
        child.Tap(stencil); // the colour alone doesn't show on the nail, so the list has gone back
        Assert.Equal(frames.TargetColor, frames.TargetItem!.Colour);
    }

    /// <summary>Polish runs into a gap between strokes, also if the nail is approved at once. What was wiped away stays bare.</summary>
    [Fact]
    public void Narrow_gaps_take_the_colours_beside_them_and_wide_ones_stay()
    {
        var painting = OpenPaint();
        var nail = painting.CurrentNail!.Node;
        void Stroke(params float[] heights)
        {
            foreach (var y in heights)
                host.Drag(Camera.Main!.ToScreen(nail.PointToWorld(new(-2.6f, y))), Camera.Main.ToScreen(nail.PointToWorld(new(2.8f, y))), 0.3f);
        }
        Color Teal = NailKit.ColourOf(NailKit.Shelf.Polish, 6)!.Value, Gold = NailKit.ColourOf(NailKit.Shelf.Polish, 3)!.Value;

        child.Tap("Nails0-6");
        Stroke(1.9f, 0.8f);
        child.Tap("Nails0-3");
        Stroke(-2, -0.95f);
        child.Tap("NailsApply");
        child.Await(() => painting.ApplyForAll.Node.Active, "question");
        using (var made = new PaintSurface(painting.Painted[0]!))
            Assert.Equal((Teal, Gold), (made.ColorAt(new(0, 0.1f)), made.ColorAt(new(0, -0.05f))));

        child.Tap("No");
        child.Tap("Nail_1");
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "nail");
        nail = painting.CurrentNail!.Node;
        child.Tap("Nails6");
        child.Wait(0.6f);
        host.Drag(Camera.Main!.ToScreen(nail.PointToWorld(new(0, 0.5f))), Camera.Main.ToScreen(nail.PointToWorld(new(0.1f, 0.5f))), 0.3f);
        child.Tap("Nails0");
        child.Tap("Nails0-3");
        Stroke(-2);
        child.Wait(1);
        Assert.Equal(Color.Clear, painting.CurrentNail!.Paint.GetColor(nail.PointToWorld(new(0, 0.5f))));
    }

    [Fact]
    public void Polish_does_not_run_into_spray()
    {
        var painting = OpenPaint();
        var surface = painting.CurrentNail!.Paint;
        child.Tap("Nails1");
        child.Tap("Nails1-6");
        for (var i = 0; i < 3; i++) child.Rub(surface.Node, new(4, 5));
        Assert.True(surface.Surface.ShareVisible > 0.9f);
        uint[] UpperHalf() => surface.Surface.Pixels[..(surface.Surface.Pixels.Length / 2)].ToArray();
        var sprayed = UpperHalf();
        child.Tap("Nails0");
        child.Tap("Nails0-1");
        host.Drag(Camera.Main!.ToScreen(new(-2, -1.9f)), Camera.Main.ToScreen(new(2, -1.9f)), 0.3f).Run(1);
        Assert.Equal(sprayed, UpperHalf());
    }

    [Fact]
    public void A_sticker_stays_when_the_polish_below_it_is_wiped_away()
    {
        var painting = OpenPaint();
        host.Drag(Camera.Main!.ToScreen(new(-3, -1.6f)), Camera.Main.ToScreen(new(-1.3f, -0.7f))).Run(0.2f); // from beside the nail
        var paint = painting.CurrentNail!.Paint.Surface;
        Assert.NotEqual(0, paint.ShareVisible);
        child.Tap("Nails4");
        child.Tap("Nails4-0");
        child.Tap("Nails6");
        child.Wait(0.6f);
        host.Drag(Camera.Main.ToScreen(new(-2.8f, -1.5f)), Camera.Main.ToScreen(new(1.4f, 0.75f)), 1).Run(0.2f);
        Assert.Equal(0, paint.ShareVisible);
        child.Tap("NailsApply");
        child.Await(() => !painting.IsBusy, "hand");
        Assert.NotNull(painting.Painted[0]);
    }

    [Fact]
    public void The_mouse_alone_makes_a_sticker_larger_and_turns_it()
    {
        var frames = OpenPaint().Frames;
        child.Tap("Nails4");
        child.Tap("Nails4-1");
        child.Wait(0.5f);
        var sticker = frames.TargetItem!.Node;
        var (size, middle, knob) = (sticker.Scale.X, sticker.WorldPosition, frames.KnobPlace);
        var goal = middle + Vector2.Transform(knob - middle, Matrix3x2.CreateRotation(MathF.PI / 2)) * 2;
        host.Drag(Camera.Main!.ToScreen(knob), Camera.Main.ToScreen(goal), 0.5f).Run(0.1f);
        Assert.Equal((size * 2, 90f), (sticker.Scale.X, sticker.Rotation), new Near(0.1f));
        Assert.Equal(middle, sticker.WorldPosition);
        host.Drag(Camera.Main.ToScreen(frames.KnobPlace), Camera.Main.ToScreen(middle), 0.5f).Run(0.1f);
        Assert.Equal(0.25f, sticker.Scale.X, 0.001f);
    }

    sealed class Near(float by) : IEqualityComparer<(float, float)>
    {
        public bool Equals((float, float) a, (float, float) b) =>
            MathF.Abs(a.Item1 / b.Item1 - 1) < by && MathF.Abs(a.Item2 / b.Item2 - 1) < by;
        public int GetHashCode((float, float) pair) => 0;
    }

    [Fact]
    public void One_nail_pays_ten_and_only_once_however_often_the_button_is_pressed()
    {
        var painting = OpenPaint();
        var before = Diamonds;
        child.Tap("NailsApply");
        child.Await(() => !painting.IsBusy, "hand");
        child.Wait(2);
        Assert.False(painting.ApplyForAll.Node.Active, "the child is asked whether all nails are to be bare");
        child.Tap("Finish");
        var finish = Pointer.Position;
        for (var i = 0; i < 5; i++) host.Tap(finish).Run(0.4f);
        child.Wait(3);
        Assert.Equal(10, Diamonds - before);
    }

    [Fact]
    public void Whoever_leaves_keeps_the_approved_nails_and_is_only_asked_for_the_open_one()
    {
        var doll = MainGameController.Instance!.currentDollSkin;
        NailPolish.Save(doll, [null, Color.White]);
        var painting = OpenPaint();
        var game = World.Scene!.Root.GetBelow<MiniGameController>()!;
        void Paint() => host.Drag(Camera.Main!.ToScreen(new(-3, -1.6f)), Camera.Main.ToScreen(new(1.3f, 0.7f))).Run(0.2f);
        Paint();
        Assert.True(game.IsHalfMade);
        child.Tap("NailsApply");
        child.Await(() => painting.ApplyForAll.Node.Active, "question");
        child.Tap("No");
        Assert.False(game.IsHalfMade);
        Assert.Equal((true, Color.White), (NailPolish.Of(doll)[0] != null, NailPolish.Of(doll)[1]));
        host.Tap(HeadlessHost.PlaceOf(World.Scene.Root.GetBelow<HandAndNailController>()!.listNails[2].Node));
        child.Await(() => painting is { CurrentNail: not null, IsBusy: false }, "next nail");
        Assert.False(game.IsHalfMade);
        Paint();
        Assert.True(game.IsHalfMade);
    }

    [Fact]
    public void A_hasty_child_does_no_harm_and_whoever_leaves_is_paid_nothing()
    {
        child.Start(Scenes.Prepare);
        var before = Diamonds;
        var hand = World.Scene!.Root.GetBelow<HandAndNailController>()!;
        child.Wait(1);
        var nippers = child.Find("Nippers");
        var home = HeadlessHost.PlaceOf(nippers);
        host.Drag(home, HeadlessHost.PlaceOf(hand.listNails[3].Node), 0.6f);
        foreach (var nail in (int[])[4, 4, 3, 1]) host.Tap(HeadlessHost.PlaceOf(hand.listNails[nail].Node)).Run(0.1f);
        int[] Neat() => [.. hand.listNails.Where(nail => nail.CuttingFinished).Select(nail => nail.ID)];
        child.Await(() => Neat().Length > 0, "neat nail");
        Assert.Equal([3], Neat());
        child.Wait(4);
        Assert.Equal([1, 3, 4], Neat());
        host.Drag(home, new(300, 100), 0.3f).Run(1);
        Assert.True(Vector2.Distance(home, HeadlessHost.PlaceOf(nippers)) < 2);
        host.Press(home).Run(0.1f);
        Assert.True(World.Scene.Root.GetBelow<MiniGameController>()!.IsHalfMade, "cut nails would be left without a question");
        host.Press(Key.Escape).Run(3);
        Assert.Equal(0, Diamonds - before);
    }

    [Fact]
    public void All_nails_take_the_look_that_one_has_on_the_doll()
    {
        child.Start(Scenes.Prepare);
        var saver = new PaintScreenSaverController(doll: 3);
        saver.RewriteSpritesDataForSkeletal(2);
        Assert.Null(SavedPicture.Load(saver.ScreenShotName(4)));
        SavedPicture.Save(saver.ScreenShotNameSkeletal(2), Picture.Load("minigames/salon/nails/nail-shape"));
        saver.RewriteSpritesDataForSkeletal(2);
        for (var i = 0; i < 5; i++) SavedPicture.Load($"3_Nail_{i + 1}")!.Dispose();
    }
}
