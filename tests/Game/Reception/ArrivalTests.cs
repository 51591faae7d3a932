using Game.Reception.Dolls;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Walks;

namespace Tests.Game.Reception;

public class ArrivalTests
{
    /// <summary>The part of a doll that has to be visible, from the knees to the hair, around its feet.</summary>
    static readonly Box body = new(new(-0.45f, 0.8f), new(0.45f, 3));

    static readonly DateTime winter = new(2027, 12, 24);
    static readonly DateTime[] days = [new(2027, 9, 10), new(2027, 3, 28), new(2027, 7, 10), new(2027, 10, 30), winter];

    public static TheoryData<Scenes> Floors => [.. SceneFloors.All];

    static Node Served => ScriptsController.Instance!.floorController.GetCurrentDoll()!.Node;

    /// <summary>The places from which a floor is entered: the menu (NONE), and all its rooms and games.</summary>
    static IEnumerable<CabinetType> WaysTo(Scenes floor) => GameRecords.All.Where(game => game.Floor == floor)
        .Select(game => game.Room == CabinetType.NONE ? game.Cabinet : game.Room).Prepend(CabinetType.NONE).Distinct();

    static HeadlessHost Arrive(Scenes floor, CabinetType from, DateTime day, int seed = 1, Action? prepare = null)
    {
        var host = new HeadlessHost(day: day.AddHours(12), seed: seed);
        Player.FinishStartUp();
        Player.FinishLessons();
        foreach (var room in Enum.GetValues<CabinetType>()) SaveManager.SetActiveCabinet((int)room);
        prepare?.Invoke();
        (MainGameController.Instance!.currentLocation, MainGameController.Instance.currentDollSkin) = (from, 2);
        return host.Start(floor.ToString()).Run(0.5f);
    }

    [Theory]
    [MemberData(nameof(Floors))]
    public void Whoever_arrives_is_in_full_view(Scenes floor)
    {
        var hidden = new List<string>();
        foreach (var (day, from) in from day in days from way in WaysTo(floor) select (day, way))
        {
            Arrive(floor, from, day);
            var (view, place) = (Camera.Main!.View, Served.WorldPosition);
            if (MathF.Abs(place.X - view.Center.X) > 0.4f * view.Width) hidden.Add($"{day:MMMM}, from {from}: at the view's edge");
            hidden.AddRange(CoversOf(Served).Select(cover => $"{day:MMMM}, from {from}: behind {cover}"));
            var doors = ScriptsController.Instance!.floorController.elevatorController!.Node.WorldPosition;
            if (Enumerable.Range(0, 6).Any(step => ScriptsController.Instance.freePlaces!.IsHidden(doors - new Vector2(0, step / 4f))))
                hidden.Add($"{day:MMMM}: furniture stands right before the elevator's doors");
        }
        Assert.True(hidden.Count == 0, "Who comes back from a game stands where furniture hides her\n" + string.Join("\n", hidden));
    }

    /// <summary>On a narrow screen, up to five dolls stand in 14 units.</summary>
    [Theory, MemberData(nameof(Floors))]
    public void No_friend_hides_the_chosen_doll_or_is_hidden_when_one_comes_from_the_menu(Scenes floor)
    {
        for (var seed = 1; seed <= 8; seed++)
        {
            Arrive(floor, CabinetType.NONE, days[0], seed, prepare: () => Screen.Resize(960, 720));
            var friends = ScriptsController.Instance!.floorController.GetAllDolls().Where(doll => doll.Node != Served).ToList();
            Assert.All(friends, friend => Assert.True(MathF.Abs(friend.Node.WorldPosition.X - Served.WorldPosition.X) > 1.4f, $"seed {seed}"));
            Assert.All(friends, friend => Assert.False(ScriptsController.Instance!.freePlaces!.IsHidden(friend.Node.WorldPosition), $"seed {seed}"));
            Assert.Contains(friends, friend => Camera.Main!.View.Contains(friend.Node.WorldPosition));
            Assert.All(friends, friend => Assert.False(IsCut(friend.Node.WorldPosition.X, Camera.Main!.View), $"seed {seed}"));
        }
    }

    [Theory, MemberData(nameof(Floors))]
    public void Nobody_stands_behind_furniture_or_a_feasts_decoration_when_one_comes_by_elevator(Scenes floor)
    {
        foreach (var day in days)
        {
            Arrive(floor, CabinetType.RECEPTION_FLOOR_IV, day, prepare: () => SaveManager.AddSkinsForReception([0, 1, 3, 4]));
            var scripts = ScriptsController.Instance!;
            var friends = scripts.floorController.GetAllDolls().Where(doll => doll.Node != Served).ToList();
            Assert.Equal(4, friends.Count);
            Assert.All(friends, friend => Assert.False(scripts.freePlaces!.IsHidden(friend.Node.WorldPosition), $"{day:MMMM}"));
        }
    }

    /// <summary>Whether an edge of the view goes through a doll, wide hair included.</summary>
    static bool IsCut(float x, Box view) => MathF.Min(MathF.Abs(x - view.Min.X), MathF.Abs(x - view.Max.X)) < 0.8f;

    [Theory, InlineData(1600), InlineData(960)]
    public void No_plant_grows_out_of_a_head_when_one_comes_into_the_salon(int width)
    {
        Arrive(Scenes.ReceptionFloor_1, CabinetType.NONE, days[0], prepare: () =>
        {
            Screen.Resize(width, 720);
            SaveManager.AddSkinsForReception([4]);
        });
        Box[] leaves = [.. Served.Scene!.Root.AllBelow<Sprite>().Where(sprite => sprite.Picture?.Name == "room/plant")
            .Select(plant => plant.WorldBounds).Select(plant => new Box(plant.Min + new Vector2(0, plant.Height / 3), plant.Max))];
        Assert.NotEmpty(leaves);
        var dolls = ScriptsController.Instance!.floorController.GetAllDolls();
        Assert.Equal(5, dolls.Count);
        Assert.All(dolls, doll => Assert.DoesNotContain(leaves, plant => plant.Overlaps(doll.SkinsController.Face)));
    }

    /// <summary>Photos and presents have no place on the floor. The view returns to where it was, and the dolls are there.</summary>
    [Theory, MemberData(nameof(Floors))]
    public void Who_has_looked_at_photos_or_presents_is_not_alone_afterwards(Scenes floor)
    {
        var host = Arrive(floor, CabinetType.NONE, days[0]);
        var place = Camera.Main!.Node.X += 8;
        foreach (var (way, scene) in ((string, Scenes)[])[("To COLLECTIONS", Scenes.Collections), ("To presents", Scenes.DailyReward)])
        {
            host.Tap(way).RunUntil(() => host.Scene.Name == scene.ToString(), 20);
            host.Run(1).Press(Key.Escape).RunUntil(() => host.Scene.Name == floor.ToString(), 20).Run(0.5f);
            Assert.Equal(place, Camera.Main!.Node.X, 0.1f);
            Assert.Equal(place, Served.WorldPosition.X, 0.4f * Camera.Main.View.Width);
        }
    }

    [Theory, MemberData(nameof(Floors))]
    public void Five_friends_are_still_there_after_every_game_and_every_ride(Scenes floor)
    {
        var other = floor == Scenes.ReceptionFloor_1 ? CabinetType.RECEPTION_FLOOR_II : CabinetType.RECEPTION_FLOOR_I;
        foreach (var from in WaysTo(floor).Append(CabinetType.COLLECTIONS).Append(other))
        {
            Arrive(floor, from, days[0], prepare: () => SaveManager.AddSkinsForReception([4]));
            Assert.Equal([0, 1, 2, 3, 4], ScriptsController.Instance!.floorController.GetAllDolls().Select(doll => doll.GetSkinIndex()).Order());
        }
    }

    [Fact]
    public void Who_has_had_a_juice_strolls_in_front_of_the_bar()
    {
        var behind = 0;
        for (var seed = 1; seed <= 3; seed++)
        {
            var host = Arrive(Scenes.ReceptionFloor_2, CabinetType.FRESH_BAR, winter, seed);
            for (var second = 0; second < 30; second++, host.Run(1))
                if (CoversOf(Served).Contains("floor2/healthy-bar")) behind++;
        }
        Assert.InRange(behind, 0, 5);
    }

    /// <summary>The pictures that are drawn over a doll, except for clouds and signs.</summary>
    static IEnumerable<string> CoversOf(Node doll)
    {
        var (feet, order) = (doll.WorldPosition, FloorDepth.At(doll.WorldPosition.Y));
        var things = from thing in doll.Scene!.Root.AllBelow<Sprite>()
                     let place = thing.Node.GetInParents<SortingGroup>()?.SortingOrder ?? thing.SortingOrder
                     where place > order && place < FloorDepth.Shade && thing.Node.GetInParents<PersonageController>() == null
                     let outline = thing.WorldBounds
                     let rim = outline.Width * 0.12f
                     where outline.Min.X + rim < feet.X + body.Max.X && outline.Max.X - rim > feet.X + body.Min.X
                         && outline.Min.Y < feet.Y + body.Max.Y && outline.Max.Y > feet.Y + body.Min.Y
                     select thing.Picture?.Name ?? thing.Node.Name;
        var friends = from friend in ScriptsController.Instance!.floorController.dolls
                      let way = friend.Node.WorldPosition - feet
                      where friend.Node != doll && friend.Node.IsLive && MathF.Abs(way.X) < 2 * body.Max.X && way.Y < 0 && way.Y > -2
                      select "a friend";
        return things.Concat(friends);
    }
}
