using Game.Reception.Activities;
using Game.Reception.Arcade;
using Game.Reception.Customization;
using Game.Reception.Pool;
using Game.Reception.Roof;
using Game.Reception.Salon;
using Game.Reception.Workshops;
using SkiaSharp;
using Tests.Engine;

namespace Tests.Game.Reception;

public class HallTests
{
    static readonly Dictionary<string, Action<Node>> halls = new()
    {
        ["salon"] = hall =>
        {
            SalonHall.Build(hall);
            Furnishings.BringToLife(hall, CabinetType.RECEPTION_FLOOR_I, SalonThings.All);
            foreach (var room in SalonLayout.Rooms) SalonRooms.Build(hall, room);
        },
        ["arcade"] = hall => ArcadeHall.Build(hall).Count(),
        ["pool"] = hall => PoolHall.Build(hall).Count(),
        ["workshops"] = hall => WorkshopsHall.Build(hall).Count(),
        ["roof"] = hall => Terrace.Build(hall).Count(),
    };

    /// <summary>The scenes for choosing furniture show a hall without dolls.</summary>
    [Theory]
    [InlineData("salon")]
    [InlineData("arcade")]
    [InlineData("pool")]
    [InlineData("workshops")]
    [InlineData("roof")]
    public void A_hall_can_be_looked_at_without_a_floor_around_it(string name)
    {
        var host = Stage.Start();
        host.Scene.Root.Add("Camera").Add(new Camera());
        halls[name](host.Scene.Root.Add("Hall"));
        host.Tap(new Vector2(400, 300)).Run(3);
    }

    [Fact]
    public void Each_piece_of_furniture_is_known_by_one_name()
    {
        var host = new HeadlessHost();
        List<CustomizedItem> all = [];
        foreach (var floor in SceneFloors.All)
        {
            CustomizedItem[] here = [.. host.Start(floor.ToString()).Scene.Root.AllBelow<CustomizedItem>()];
            Assert.Distinct(here.Select(thing => thing.Item));
            all.AddRange(here);
        }
        Assert.Equal(Enum.GetValues<Item>().Length - 1, all.Select(thing => thing.Item).Distinct().Count());
        var wall = all.Find(thing => thing.Item == Item.Reception_Background)!;
        Assert.InRange(wall.Parts.Count, 5, 40);
    }

    /// <summary>Furniture without a picture for the look stays as it is, and so do seats and other points.</summary>
    [Fact]
    public void A_look_changes_only_what_it_has_pictures_for()
    {
        Assert.Equal("floor1/chair", Looks.In("floor1/chair", 99));
        Assert.Equal("floor1/chair", Looks.Usual("looks/99/floor1/chair"));
        Assert.Equal(ArtPoints.All("floor1/chair", "seats"), ArtPoints.All("looks/99/floor1/chair", "seats"));
    }

    /// <summary>Else another drink would come than the machine's button shows, and a taken ball would change its colour.</summary>
    [Fact]
    public void Things_on_furniture_keep_their_colours_in_all_looks()
    {
        (string Furniture, Vector2[] Things)[] all =
        [
            ("floor1/coffee-machine", ArtPoints.All("floor1/coffee-machine", "buttons")),
            ("floor1/nails-stand", [new(68, 78), new(120, 78), new(120, 165)]), ("floor1/barber-trolley", [new(125, 165), new(88, 250)]),
        ];
        foreach (var (furniture, things) in all)
            foreach (var look in Looks.All) Assert.Equal(Colours(furniture, things), Colours(Looks.In(furniture, look), things));

        static SKColor[] Colours(string picture, Vector2[] things)
        {
            using var pixels = SKBitmap.FromImage(Picture.Load(picture).Pixels(1));
            return [.. things.Select(at => pixels.GetPixel((int)at.X, (int)at.Y))];
        }
    }
}
