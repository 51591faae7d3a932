using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Hub;
using Game.Reception.Seasons;
using Walks;

namespace Tests.Game.Seasons;

/// <summary>Tests of a floor before, during and after a feast.</summary>
public class FeastFloorTests
{
    static Node Root => World.Scene!.Root;

    static HeadlessHost Begin(DateTime day, bool withContent = true)
    {
        var host = new HeadlessHost(day: day);
        if (!withContent) ContentPack.All = [];
        Player.FinishStartUp();
        Player.FinishLessons();
        return host;
    }

    [Fact]
    public void What_was_found_is_there_again_on_the_next_day()
    {
        _ = new HeadlessHost(day: new(2027, 10, 25, 23, 59, 0));
        ItemSave.Save("a10");
        ItemSave.Save("b");
        Assert.Equal("a10|b", Preferences.GetString("CollectItemKeys"));
        Assert.Equal((true, false, false), (ItemSave.Check("a1"), ItemSave.Check("a10"), ItemSave.Check("b")));
        WallClock.GoTo(new(2027, 10, 26, 0, 1, 0));
        Assert.True(ItemSave.Check("b"));
        ItemSave.Save("b");
        WallClock.GoTo(new(2027, 11, 26));
        Assert.True(ItemSave.Check("b"));
        ItemSave.Save("b");
        Preferences.SetString("ResetTimeKey", "26th of November");
        Assert.True(ItemSave.Check("b"));
    }

    /// <summary>Halloween begins on 15 October at midnight.</summary>
    [Theory]
    [InlineData("2027-09-14T12:00", null, false), InlineData("2027-09-16T18:00", "28 : 6", false),
        InlineData("2027-10-01T00:00", "14 : 0", false)]
    [InlineData("2027-10-01T01:00", "13 : 23", true), InlineData("2027-10-12T19:00", "2 : 5", true),
        InlineData("2027-10-16T00:00", null, false)]
    public void A_feast_is_announced(string now, string? tag, bool isPictured)
    {
        var host = Begin(DateTime.Parse(now).AddSeconds(-1)).Start("ReceptionFloor_1").Run(1);
        Assert.Equal(tag, Root.Find("Timer")?.Require<Label>().Text);
        Assert.Equal(isPictured, Root.Find("Teaser") != null);
        if (!isPictured) return;
        host.Press(Key.Escape).Run(0.5f);
        Assert.Null(Root.Find("Teaser"));
        Assert.Null(host.Start("ReceptionFloor_1").Run(1).Scene.Root.Find("Teaser"));
        host.Run(1850);
        Assert.True(InGameTimer.Instance!.CurrentTime > 1800);
        Assert.NotNull(host.Start("ReceptionFloor_1").Run(1).Scene.Root.Find("Teaser"));
    }

    /// <summary>
    /// Halloween begins or ends at midnight. From the next floor on, a program that stays open must look as if it had been started on the
    /// new day.
    /// </summary>
    [Theory, InlineData("2027-10-14T23:59:50"), InlineData("2027-11-03T23:59:50")]
    public void The_whole_house_changes_its_clothes_together(string evening)
    {
        var night = DateTime.Parse(evening);
        var anew = Tour(Begin(night.AddMinutes(1)).Start("ReceptionFloor_1"));
        Assert.Equal(anew, Tour(Begin(night).Start("ReceptionFloor_1").Run(20)));

        static List<string> Tour(HeadlessHost host)
        {
            var clothes = new List<string>();
            foreach (var scene in (Scenes[])[Scenes.ReceptionFloor_2, Scenes.MainMenu, Scenes.ReceptionFloor_1])
            {
                SceneLoader.SwitchToScene(scene);
                host.RunUntil(() => host.Scene.Name == scene.ToString()).Run(4);
                var pictures = Root.AllBelow<Sprite>().Select(sprite => sprite.Picture)
                    .Concat(World.Persistent.AllBelow<Image>().Concat(Root.AllBelow<Image>()).Select(image => image.Picture));
                var tunes = AudioController.GetGroup(StreamGroup.MUSIC).GetAllPlaying().Select(tune => tune.Clip!.Name);
                clothes.AddRange(pictures.Select(picture => picture?.Name ?? "").Concat(tunes).Where(name => name.StartsWith("halloween"))
                    .CountBy(name => name).Select(piece => $"{scene}: {piece.Value} {piece.Key}").Order());
            }
            return clothes;
        }
    }

    /// <summary>The card is chosen a moment after midnight, and the cupcake still belongs to the feast.</summary>
    [Fact]
    public void Who_has_gone_into_a_feasts_game_is_paid_for_it_after_the_feast()
    {
        var walk = WalkThrough.Of("cupcake");
        var child = walk.Begin(day: new(2027, 11, 3, 23, 30, 0));
        World.SceneChanged += scene => WallClock.GoTo(scene.Name == nameof(Scenes.Transition) ? new(2027, 11, 4) : WallClock.Now);
        var report = walk.Run(child);
        Assert.True(report.IsGood, report.ToString());
        Assert.Null(Root.Find("FeastCounter"));
    }

    [Theory]
    [InlineData("2028-07-15"), InlineData("2027-12-24")]
    public void Whatever_a_feast_has_put_up_answers_a_touch(string day)
    {
        var host = Begin(DateTime.Parse(day));
        Player.OpenRooms();
        host.Start("ReceptionFloor_2").Run(4);
        var deaf = new List<string>();
        foreach (var thing in Root.AllBelow<Fixture>().Where(thing => thing.Node.Name.StartsWith("stand-")).ToList())
        {
            foreach (var doll in ScriptsController.Instance!.floorController.GetAllDolls()) doll.Node.Active = false;
            ScriptsController.Instance.cameraFollow.Stop(); // the view glides to the feast's game
            var answers = 0;
            thing.Switched += _ => answers++;
            Camera.Main!.Node.X = thing.Node.WorldPosition.X;
            host.Run(0.5f).Tap(Camera.Main.ToScreen(thing.MainSprite!.WorldBounds.Center)).Run(0.2f);
            if (answers == 0) deaf.Add($"{thing.Node.Name} at {thing.Node.WorldPosition}");
        }
        Assert.True(deaf.Count == 0, string.Join("\n", deaf));
    }

    /// <summary>
    /// Dolls are brought to the places, and things are taken, found or bought, so all must be seen behind the large pieces. So must the pins
    /// that show which game begins where.
    /// </summary>
    [Theory]
    [InlineData("2028-04-10"), InlineData("2028-07-15"), InlineData("2027-10-25"), InlineData("2027-12-24")]
    public void The_large_pieces_of_a_feast_hide_no_place_no_thing_and_no_sign(string day)
    {
        const float most = 0.15f;
        var (host, hidden, signs) = (Begin(DateTime.Parse(day)), new List<string>(), new HashSet<string>());
        LookAt(Scenes.ReceptionFloor_1); // with its rooms closed
        Player.OpenRooms();
        foreach (var floor in SceneFloors.All) LookAt(floor);
        Assert.True(hidden.Count == 0, string.Join("\n", hidden));
        Assert.Equal(["Pin", "Price"], signs.Order());

        void LookAt(Scenes floor)
        {
            host.Start(floor.ToString()).Run(1);
            var places = Root.AllBelow<ActivityTaker>(inactiveToo: false).Where(place => place is Place { InActivityPosition: not null });
            var rings = Root.AllBelow<Sprite>(inactiveToo: false).Where(sprite => sprite.Node.Name == "Ring");
            var things = Root.AllBelow<ItemActivity>(inactiveToo: false).Where(thing => thing is { IsTakable: true, MainSprite: not null });
            (string Name, Box Outline)[] all =
            [
                .. places.Select(place => ($"{place.TakerType}", DollAt(place.InActivityPosition!.WorldPosition))),
                .. rings.Select(ring => ("a ring", ring.WorldBounds)),
                .. things.Select(thing => (thing.Node.Name, thing.MainSprite!.WorldBounds)),
                .. Root.AllBelow<EventCollectItem>().Select(found => ("a thing to find", found.Node.Require<Sprite>().WorldBounds)),
            ];
            var pieces = Root.AllBelow<Fixture>().Where(piece => piece.Node.Name.StartsWith("stand-")).ToArray();
            hidden.AddRange(
                from piece in pieces
                from one in all
                where one.Outline.Min.Y > piece.Node.WorldPosition.Y && Share(one.Outline, piece.MainSprite!.WorldBounds) > most
                select $"{floor}: {piece.Node.Name} at {piece.Node.WorldPosition} hides {one.Name} at {one.Outline.Center}");
            var pins = Root.AllBelow<GamePin>(inactiveToo: false).Select(pin => pin.Node.Require<Sprite>())
                .Select(pin => (pin.Node, Outline: pin.WorldBounds, pin.SortingOrder));
            var prices = Root.AllBelow<Canvas>(inactiveToo: false).Where(canvas => canvas.Node.Name == "Price")
                .Select(price => (price.Node, Outline: price.Node.Require<Frame>().Area.Transform(price.Node.ToWorld), price.SortingOrder));
            foreach (var sign in pins.Concat(prices))
            {
                signs.Add(sign.Node.Name);
                hidden.AddRange(
                    from piece in pieces
                    where piece.MainSprite!.SortingOrder > sign.SortingOrder && Share(sign.Outline, piece.MainSprite.WorldBounds) > most
                    select $"{floor}: {piece.Node.Name} at {piece.Node.WorldPosition} hides a {sign.Node.Name} at {sign.Outline.Center}");
            }
        }

        static Box DollAt(Vector2 feet) => new(feet - new Vector2(0.6f, 0), feet + new Vector2(0.6f, 2.6f));

        static float Share(Box thing, Box piece)
        {
            var (width, rim) = (thing.Width, piece.Width * 0.15f);
            var across = MathF.Min(thing.Max.X, piece.Max.X - rim) - MathF.Max(thing.Min.X, piece.Min.X + rim);
            var up = MathF.Min(thing.Max.Y, piece.Max.Y) - MathF.Max(thing.Min.Y, piece.Min.Y);
            return across > 0 && up > 0 ? across * up / (width * thing.Height) : 0;
        }
    }

    [Fact]
    public void Without_its_content_a_feast_passes_unseen()
    {
        var host = Begin(new(2027, 12, 24), withContent: false).Start("ReceptionFloor_2").Run(1);
        Assert.Equal(Event.WinterHolidays, EventsDataProvider.GetCurrentEvent());
        Assert.DoesNotContain(Root.Find("Hall")!.AllBelow<Sprite>(), sprite => sprite.Picture?.Name.StartsWith("winter/") == true);
        Assert.Null(Root.Find("FeastCounter"));
        Assert.Empty(Root.AllBelow<EventCollectItem>());
        host.Start("ReceptionFloor_2_Customization").Run(0.5f).Tap("Furnish").Run(1); // the walls had the feast's look before
        Assert.True(host.Find("Look0").Require<SelectedIconChanger>().IsSelected);
    }

    /// <summary>Easter and summer have no tune of their own.</summary>
    [Theory, InlineData("2027-10-25", "halloween_music_0"), InlineData("2027-12-24", "Winter Track 1"), InlineData("2028-07-01", "pool"),
        InlineData("2027-11-20", "pool")]
    public void A_feast_has_its_tunes(string day, string tune)
    {
        Begin(DateTime.Parse(day)).Start("ReceptionFloor_3").Run(3);
        Assert.Equal([tune], AudioController.GetGroup(StreamGroup.MUSIC).GetAllPlaying().Select(playing => playing.Clip!.Name));
        Assert.All(EventMusicalTheme.All.SelectMany(theme => theme.Playlist), name => Assert.InRange(SoundClip.Find(name)!.Length, 30, 90));
    }

    [Fact, ExpectError("This content is broken")]
    public void A_new_scene_stays_covered_until_its_last_loader_has_ended()
    {
        var host = Begin(new(2027, 10, 25)).Start("None");
        SceneList.Add("Covered", typeof(Covered));
        SceneLoaderBase.SwitchToScene("Covered");
        host.RunUntil(() => host.Scene.Name == "Covered", 5).Run(2);
        Assert.True(ServiceFade.Instance!.Node.IsLive);
        host.Run(3);
        Assert.False(ServiceFade.Instance!.Node.IsLive);
    }

    sealed class Covered : Scene
    {
        protected override void Build()
        {
            Root.Add("Camera").Add(new Camera());
            Root.Add<EventFader>();
            Root.Add(new Slow { IsBroken = true });
            Root.Add(new Slow());
        }
    }

    sealed class Slow : EventAssetLoader
    {
        public bool IsBroken { get; init; }

        protected override IEnumerator OnEventDataLoaded()
        {
            yield return Wait.Seconds(1);
            if (IsBroken) throw new InvalidOperationException("This content is broken");
            yield return Wait.Seconds(2);
        }
    }
}
