using Game.MiniGames.Fashion.Clothes;
using Walks;
using Walks.Fashion;

namespace Tests.Game.MiniGames.Fashion;

public class ClothesTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public ClothesTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
        child.Start(Scenes.ReceptionFloor_1); // the first dolls are created here
        child.Start(Scenes.CreateCloth);
    }

    static Node Root => World.Scene!.Root;

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    public static TheoryData<int> Patterns => [.. DressData.AllVariants.Select(dress => dress.ID)];

    [Fact]
    public void The_hints_lead_through_the_whole_work()
    {
        var before = Diamonds;
        child.PlayAlong();
        Assert.Equal(before + 20, Diamonds);
    }

    [Theory, MemberData(nameof(Patterns))]
    public void Every_part_of_a_dress_can_be_pressed_wherever_it_is_seen_takes_the_same_number_of_pixels_and_is_done_when_it_looks_so(
        int pattern)
    {
        var dress = DressData.AllVariants[pattern];
        var maneken = ManekenController.AddTo(Root, dress);
        for (var piece = 0; piece < dress.Pieces; piece++) maneken.ShowPart(piece);
        host.Run(1);
        Assert.True(maneken.PaintedParts.Count <= Enum.GetValues<DressCreationPaintingParts>().Length);
        Assert.All(maneken.PaintedParts, part =>
        {
            using var shape = new PaintSurface(part.Node.Require<Sprite>().Picture!);
            var touch = part.Node.Require<Collider>();
            var places = Enumerable.Range(0, 900)
                .Select(i => touch.Bounds.Min + touch.Bounds.Size * new Vector2(i % 30 + 0.5f, i / 30 + 0.5f) / 30);
            var seen = places.Where(place => shape.ColorAt(part.Node.FromWorld(place)).A > 0.5f).ToArray();
            Assert.True(seen.Count(touch.Contains) > seen.Length * 0.95f, $"{part.PartType} has holes");
            part.RestartTexture(Print.All[0], Color.White);
            var pixels = 0;
            foreach (var pixel in part.TextureController.Surface.OriginalPixels) pixels += pixel >> 24 > 127 ? 1 : 0;
            Assert.InRange(pixels, 111000, 136000);
            var later = maneken.PaintedParts.Where(other => other.Piece > part.Piece)
                .Select(other => other.Node.Require<Collider>()).ToArray();
            foreach (var place in seen)
            {
                if (later.Any(other => other.Contains(place) || other.Contains(place + new Vector2(0, 0.3f)))) continue;
                part.TextureController.ChangeTextureForPainting(place);
                part.TextureController.EndStroke();
            }
            Assert.True(part.TextureController.IsFinished, $"{part.PartType} is not done");
        });
    }

    [Theory, InlineData(5, "allPaths[index] == null"), InlineData(10, "sprites.Count > partsPanel.GetListCount()")]
    public void A_pattern_that_lacks_something_is_refused(int pieces, string message) =>
        Assert.StartsWith(message, Assert.Throws<InvalidOperationException>(new DressData(0, pieces).Check).Message);

    [Fact]
    public void The_book_turns_two_patterns_at_a_time_and_only_the_first_tap_on_one_counts()
    {
        host.Run(1.5f);
        var book = Root.GetBelow<BookController>()!;
        child.Tap("PageBack");
        Assert.Equal(0, book.ClothIndex);
        host.Drag(new Vector2(900, 400), new(700, 420)).Run(1); // within one page
        Assert.Equal(2, book.ClothIndex);
        host.Drag(new Vector2(400, 400), new(900, 400)).Run(1);
        Assert.Equal(0, book.ClothIndex);
        var left = HeadlessHost.PlaceOf(child.Find("LeftPattern"));
        host.Tap("PageOn").Run(0.1f).Tap(left).Tap("PageOn"); // nothing can be chosen while the page turns
        host.Run(1);
        Assert.Equal(2, book.ClothIndex);
        for (var i = 0; i < 3; i++) child.Tap("PageOn");
        child.Wait(1);
        Assert.Equal(4, book.ClothIndex);
        host.Tap("RightPattern").Tap("LeftPattern").Run(3);
        Assert.Single(Root.AllBelow<ManekenController>());
        Assert.Contains(Root.Find("Maneken")!.AllBelow<Sprite>(),
            sprite => sprite.Picture?.Name.EndsWith("dress-5-0", StringComparison.Ordinal) == true);
    }

    [Fact]
    public void Scissors_that_miss_the_line_fly_back_and_come_when_the_cloth_is_touched()
    {
        Clothes.ChoosePattern(child, DressData.AllVariants[0]);
        var cutting = Root.GetBelow<CutPathController>()!;
        child.Await(() => cutting.Scissors.IsReady, "scissors");
        var scissors = cutting.Scissors.Node;
        var (before, at) = (scissors.Position, HeadlessHost.PlaceOf(scissors));
        host.Drag(at, at + new Vector2(-20, 60)).Run(0.3f);
        Assert.Equal((before, false), (scissors.Position, cutting.Scissors.PartReached));
        var finger = new Vector2(960, 230); // the cloth's far corner
        host.Tap(finger).Run(0.7f);
        Assert.True(cutting.Scissors.PartReached);
        var nearest = cutting.CurrentPart!.Path.WayAhead(200).MinBy(point => Vector2.Distance(point, Camera.Main!.ToWorld(finger)));
        Assert.InRange(Vector2.Distance(scissors.WorldPosition, nearest), 0, 0.3f);
        host.Run(2.6f); // who has only called the scissors hasn't seen yet that they are to be led
        Assert.NotEmpty(Root.AllBelow<Finger>(inactiveToo: false));
    }

    /// <summary>The finger stays 45 pixels inside the line, so it never comes to a corner.</summary>
    [Theory, InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void A_piece_is_cut_out_inside_its_line_either_way_round_and_from_both_ends(bool isClockwise, bool turnsHalfWay)
    {
        Clothes.ChoosePattern(child, DressData.AllVariants[2]);
        var cutting = Root.GetBelow<CutPathController>()!;
        child.Await(() => cutting.Scissors.IsReady, "scissors");
        var path = cutting.CurrentPart!.Path;
        var line = path.WayAhead(200).Select(Camera.Main!.ToScreen).ToArray();
        Vector2[] way = [.. line.Select((point, i) =>
        {
            var along = Vector2.Normalize(line[(i + 1) % (line.Length - 1)] - line[(i + line.Length - 2) % (line.Length - 1)]);
            return point + new Vector2(-along.Y, along.X) * 45;
        })];
        if (isClockwise) Array.Reverse(way);
        Follow(turnsHalfWay ? way[..(way.Length / 2)] : way);
        Assert.Equal(!turnsHalfWay, path.IsFinished);
        Array.Reverse(way);
        if (turnsHalfWay) Follow(way);
        Assert.True(path.IsFinished);

        void Follow(Vector2[] places)
        {
            host.Press(places[0]).Run(0.3f);
            foreach (var place in places)
                for (var i = 0; i < 6; i++) host.Move(Vector2.Lerp(Pointer.Position, place, 0.4f));
            host.Release(Pointer.Position).Run(0.3f);
        }
    }

    [Fact]
    public void A_dress_is_painted_part_by_part_photographed_once_and_stays_only_in_the_box()
    {
        new MiniGameTaskData(1, Scenes.CreateCloth).BeginTask();
        child.AwaitScene(Scenes.CreateCloth);
        var diamonds = Diamonds;
        var maneken = Clothes.Sew(child, DressData.AllVariants[1]);
        var paint = Root.GetBelow<PaintProcessController>()!;
        var (top, skirt) = (maneken.PaintedParts[3], maneken.PaintedParts[0]);

        child.Tap(skirt.Node); // the first part can be painted, too
        Assert.Equal(0, skirt.TextureController.Progress); // a tap only chooses the part
        child.Rub(skirt.Node, new(0.4f), 0.5f); // the spray comes to the finger
        Assert.InRange(skirt.TextureController.Progress, 0.01f, 0.95f);
        child.Rub(skirt.Node, new(2, 1), 1, tool: child.Find("Spray"));
        Assert.InRange(skirt.TextureController.Progress, 0.05f, 0.95f);
        var color = Color.Hex("#54BDF5");
        child.Tap("Colour5");
        child.Wait(0.5f);
        Assert.Equal(color, child.Find("Spray").Find("Ground")!.Require<Sprite>().Tint);
        Assert.True(child.Find("Colour5").X < child.Find("Colour4").X);
        child.Tap(top.Node);
        Assert.Equal(top, paint.TargetPart);
        child.Rub(top.Node, new(2, 3), 3, tool: child.Find("Spray"));
        Assert.True(top.TextureController.IsFinished);
        Assert.Contains(color, Enumerable.Range(-9, 19)
            .Select(i => top.TextureController.GetColor(top.Node.WorldPosition + new Vector2(0, i * 0.1f))));

        host.Tap("FinishDress").Tap("FinishDress");
        child.Await(() => Root.Find("FinalDress") is { IsLive: true }, "dress to pack");
        Assert.Equal(1, SpritesRepository.GetTextureCount(CollectionType.Dresses));
        child.Wait(1.5f);
        var dress = child.Find("FinalDress");
        var home = dress.Position;
        child.Drag(dress, Root.Find("Recipe") ?? maneken.Dummy);
        host.Run(0.5f);
        Assert.Equal((home, true), (dress.Position, maneken.Dress.Active));
        host.Press(HeadlessHost.PlaceOf(dress)).Release(HeadlessHost.PlaceOf(child.Find("PresentBox"))); // within two frames
        child.Wait(1.5f);
        Assert.NotNull(dress.GetInParents<GiftPacking>());
        child.Tap("PresentBox");
        child.PlayAlong();
        Assert.Equal(diamonds + 35, Diamonds);
    }

    [Fact]
    public void A_stroke_from_beside_the_dress_sprays_the_parts_that_it_crosses_and_stays_on_the_chosen_one()
    {
        var maneken = Clothes.Sew(child, DressData.AllVariants[1]);
        var (top, skirt) = (maneken.PaintedParts[3], maneken.PaintedParts[0]);
        Vector2 At(DressPartController part, float x) => Camera.Main!.ToScreen(maneken.SeenMiddleOf(part) + new Vector2(x, 0));
        float[] Painted() => [skirt.TextureController.Progress, top.TextureController.Progress];
        child.Tap(skirt.Node);
        child.Wait(0.5f);
        host.Drag(HeadlessHost.PlaceOf(child.Find("Colour5")), At(skirt, 0));
        Assert.Equal([0, 0], Painted());
        Assert.Equal(Color.Hex("#54BDF5"), child.Find("Spray").Find("Ground")!.Require<Sprite>().Tint); // but it was chosen
        host.Drag(At(skirt, -3), At(skirt, 0));
        Assert.InRange(Painted()[0], 0.1f, 0.6f);
        host.Run(0.5f).Press(At(top, -2)).Release(At(top, 2)).Run(0.5f); // within two frames
        Assert.InRange(Painted()[1], 0.1f, 0.9f);
        var before = Painted()[0];
        host.Press(At(top, 2)).Move(At(top, 0)).Move(At(skirt, 0)).Release(At(skirt, 0)).Run(0.1f);
        Assert.Equal((top, before), (Root.GetBelow<PaintProcessController>()!.TargetPart, Painted()[0]));
        host.Run(0.5f).Press(At(skirt, -3)).Move(At(skirt, 0)).Release(At(skirt, 0)).Run(0.1f); // it was only begun, so it goes on
        Assert.Equal(skirt, Root.GetBelow<PaintProcessController>()!.TargetPart);
        Clothes.Spray(child, top, 3);
        for (var i = 0; i < 2; i++) // the finished top takes nothing, be it the chosen part or not
        {
            host.Run(0.5f).Press(At(top, 2)).Move(At(top, 0)).Move(At(skirt, 0)).Release(At(skirt, 0)).Run(0.1f);
            Assert.Equal((skirt, 1), (Root.GetBelow<PaintProcessController>()!.TargetPart, Painted()[1]));
        }
    }

    [Fact]
    public void Who_takes_the_can_to_the_next_part_sprays_it_as_soon_as_the_chosen_one_is_done()
    {
        var maneken = Clothes.Sew(child, DressData.AllVariants[1]);
        var (top, skirt) = (maneken.PaintedParts[3], maneken.PaintedParts[0]);
        var paint = Root.GetBelow<PaintProcessController>()!;
        void Spray(float seconds)
        {
            var place = Camera.Main!.ToScreen(maneken.SeenMiddleOf(top));
            host.Run(0.5f).Press(HeadlessHost.PlaceOf(child.Find("Spray"))).Run(0.1f).Move(place).Run(seconds).Release(place);
        }

        child.Tap(skirt.Node);
        Spray(1);
        Assert.Equal(skirt, paint.TargetPart);
        Clothes.Spray(child, skirt, 3);
        Spray(0.2f); // a slip
        Assert.Equal(skirt, paint.TargetPart);
        Spray(1);
        Assert.Equal((top, true), (paint.TargetPart, top.TextureController.Progress > 0));
    }

    [Fact]
    public void Who_goes_on_spraying_an_unfinished_part_or_pulls_a_print_onto_it_means_that_part()
    {
        var maneken = Clothes.Sew(child, DressData.AllVariants[1]);
        var (top, skirt) = (maneken.PaintedParts[3], maneken.PaintedParts[0]);
        var paint = Root.GetBelow<PaintProcessController>()!;
        Vector2 At(DressPartController part) => Camera.Main!.ToScreen(maneken.SeenMiddleOf(part));
        child.Tap(skirt.Node);
        child.Rub(skirt.Node, new(3, 2), 1.5f, tool: child.Find("Spray"));
        Assert.Equal((true, false), (skirt.IsCovered, skirt.IsDone));
        foreach (var part in (DressPartController[])[top, skirt, top])
        {
            child.Wait(0.5f);
            host.Press(HeadlessHost.PlaceOf(child.Find("Spray"))).Run(0.1f).Move(At(part)).Run(2).Release(At(part));
            Assert.Equal((part, true), (paint.TargetPart, part.TextureController.Progress > 0));
        }
        child.Wait(0.5f);
        host.Drag(HeadlessHost.PlaceOf(child.Find("Prints4")), At(skirt)).Run(0.5f);
        Assert.Equal((skirt, Print.All[4]), (paint.TargetPart, paint.LastPrint));
        host.Drag(HeadlessHost.PlaceOf(child.Find("Colour5")), At(top));
        Assert.Equal(top, paint.TargetPart);
    }

    [Fact]
    public void Who_taps_a_part_and_right_after_it_the_one_beside_it_means_the_second()
    {
        var maneken = Clothes.Sew(child, DressData.AllVariants[1]);
        DressPartController? PartAt(Vector2 screen) =>
            Physics.At(Camera.Main!.ToWorld(screen)).Select(hit => hit.Node.Get<DressPartController>()).FirstOrDefault(part => part != null);
        var (waist, way) = (HeadlessHost.PlaceOf(maneken.Node), new Vector2(0, 85) * Screen.Height / 1080);
        var first = Enumerable.Range(0, Screen.Height).Select(y => waist with { Y = y })
            .First(place => PartAt(place) is { } part && PartAt(place + way) is { } next && next != part);
        var second = PartAt(first + way);
        host.Tap(first).Run(0.2f).Tap(first + way).Run(0.5f);
        Assert.Equal(second, Root.GetBelow<PaintProcessController>()!.TargetPart);
    }

    /// <summary>The spray works on the part that was touched last, so the hand must not go on with the one before.</summary>
    [Fact]
    public void Who_touches_a_finished_part_is_still_led_to_the_next_one()
    {
        var parts = Clothes.Sew(child, DressData.AllVariants[1]).PaintedParts;
        var (top, skirt) = (parts[3], parts[0]);
        Clothes.Spray(child, top, 1);
        child.Tap(skirt.Node);
        child.Tap("Prints4");
        child.Tap(top.Node);
        child.FollowsOnlyHand = true;
        child.PlayAlong(() => skirt.TextureController.IsFinished);
    }

    [Fact]
    public void Who_made_a_dress_once_gets_help_only_after_a_long_pause_and_a_full_collection_can_stay_as_it_is()
    {
        for (var i = 0; i < 30; i++) SpritesRepository.AddToRepository(CollectionType.Dresses, Picture.Load("ui/symbols/ok"));
        Preferences.SetInt("createClothTutorialStep", 7);
        child.Start(Scenes.CreateCloth);
        child.Wait(6);
        Assert.Null(Root.GetBelow<Finger>(inactiveToo: false));
        child.Wait(4);
        Assert.NotNull(Root.GetBelow<Finger>(inactiveToo: false));
        Clothes.Sew(child, DressData.AllVariants[3]);
        child.Await(() => Root.GetBelow<CompleteStepButton>()!.IsShown, "button for who paints nothing");
        child.Tap("FinishDress");
        child.Find("AlbumPage");
        child.Tap("NewPrint");
        child.Tap("Discard");
        child.Await(() => Root.Find("FinalDress") is { IsLive: true }, "dress to pack");
        Assert.Equal(30, SpritesRepository.GetTextureCount(CollectionType.Dresses));
    }
}
