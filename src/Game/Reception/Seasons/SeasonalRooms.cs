using Game.Reception.Customization;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Seasons;

/// <summary>
/// The rooms of a floor wear the feast's decoration as long as their walls wear the feast's look. The stretches between the rooms have no
/// looks of their own and follow the calendar.
/// </summary>
public sealed class SeasonalRooms : Component
{
    /// <summary>The width of the view, in units, for which the particles' rates are meant.</summary>
    const float UsualWidth = 20;

    readonly Dictionary<CabinetData, (Event Feast, IReadOnlyList<Node> Decoration)> dressed = [];

    public required Node Hall { get; init; }
    public required HallLayout Layout { get; init; }
    public required float Elevator { get; init; }

    /// <summary>The look of the walls in front of the camera.</summary>
    public int LookNearby
    {
        get
        {
            var x = Camera.Main!.Node.WorldPosition.X;
            var (_, (feast, _)) = dressed.FirstOrDefault(room => room.Key.Contains(x));
            return EventStateHandler.UsualLookOf(feast);
        }
    }

    /// <summary>The decoration that hangs and stands in a room because of the look of its walls.</summary>
    public IEnumerable<Sprite> DecorationOf(Item wall) =>
        dressed.Where(room => FurnitureNames.WallOf(room.Key.cabinetType) == wall).SelectMany(room => room.Value.Decoration)
            .SelectMany(node => node.AllBelow<Sprite>());

    /// <summary>Called while the floor is built, so that the decoration's pictures are loaded with the floor's.</summary>
    public static SeasonalRooms AddTo(Node node, Node hall, FloorPlan plan)
    {
        var (floor, layout, zones) = (plan.Floor, plan.Hall, plan.Zones);
        var rooms = node.Add(new SeasonalRooms { Layout = layout, Hall = hall, Elevator = plan.Elevator.X });
        AddAir(hall, layout, EventsDataProvider.GetCurrentEvent());
        var walls = hall.AllBelow<CustomizedItem>().ToList();
        IEnumerable<CabinetData> all = zones.Any(room => FurnitureNames.WallOf(room.cabinetType) != Item.None)
            ? zones.Concat(Corners(floor, zones, hall))
            : [new(floor, layout.Left, layout.Right)];
        foreach (var room in all)
        {
            var wall = walls.Find(wall => wall.Item == FurnitureNames.WallOf(room.cabinetType));
            if (wall == null)
            {
                rooms.Dress(room, EventsDataProvider.GetCurrentEvent());
                continue;
            }
            wall.LookChanged += look => rooms.Dress(room, EventStateHandler.FeastOf(wall.Item, look));
            rooms.Dress(room, EventStateHandler.FeastOf(wall.Item, wall.ID));
        }
        return rooms;
    }

    /// <summary>Pieces of the hall that lie beyond the last cabinets.</summary>
    static IEnumerable<CabinetData> Corners(CabinetType floor, IReadOnlyList<CabinetData> zones, Node hall) =>
        from tile in hall.AllBelow<Sprite>()
        where tile.Picture?.Name.EndsWith("hall-wall", StringComparison.Ordinal) == true
        let place = tile.WorldBounds
        where !zones.Any(zone => zone.Contains(place.Center.X))
        select new CabinetData(floor, place.Min.X, place.Max.X);

    /// <summary>The particles that float behind everybody during a feast: petals, soap bubbles, leaves or snow.</summary>
    static ParticleEffect? AirOf(Event feast) => feast switch
    {
        Event.Easter => Effects.Petals with { Rate = 4 },
        Event.Summer => Effects.Bubbles with
        {
            Rate = 3,
            Life = (5, 8),
            Speed = (-1.2f, -0.7f),
            Size = (0.3f, 0.7f),
            AlphaOverLife = [0, 0.8f, 0.8f, 0],
        },
        Event.Halloween => Effects.Petals with { Rate = 3, Colors = [Color.Hex("#FF9A3D"), Color.Hex("#F4B335"), Color.Hex("#E5573D")] },
        Event.WinterHolidays => new("effects/dot")
        {
            Rate = 12, Loops = true, StartsFull = true, Life = (6, 9), Source = ParticleSource.Rectangle, Speed = (0.8f, 1.4f),
            Direction = -90, Fan = 24, Size = (0.16f, 0.42f),
            AlphaOverLife = [0, 0.95f, 0.95f, 0],
        },
        _ => null,
    };

    static void AddAir(Node hall, HallLayout layout, Event feast)
    {
        if (AirOf(feast) is not { } air || !feast.HasContent) return;
        var width = layout.Right - layout.Left;
        var node = hall.Add("Air", new((layout.Left + layout.Right) / 2, layout.Top));
        node.Add(new Particles(air with { Area = new(width, 0.5f), Rate = air.Rate * width / UsualWidth }, order: FloorDepth.Rug - 500));
    }

    void Dress(CabinetData room, Event feast)
    {
        var before = dressed.GetValueOrDefault(room, (Event.None, []));
        if (before.Feast == feast) return;
        foreach (var node in before.Decoration) node.Destroy();
        dressed[room] = (feast, RoomDecoration.PutUp(Hall, room, Layout.Ceiling, feast, elevator: Elevator));
    }
}
