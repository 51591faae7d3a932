using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Seasons;

/// <summary>
/// The rooms of a floor wear the feast's decoration as long as their walls wear the feast's look. What lies between them, and has no looks
/// of its own, follows the calendar.
/// </summary>
public sealed class SeasonalRooms : Component
{
    readonly Dictionary<CabinetData, (Event Feast, IReadOnlyList<Node> Decoration)> dressed = [];

    public required ReceptionController Floor { get; init; }
    public required Node Hall { get; init; }

    /// <summary>What the walls before the camera wear.</summary>
    public int LookNearby
    {
        get
        {
            var x = Camera.Main!.Node.WorldPosition.X;
            var (_, (feast, _)) = dressed.FirstOrDefault(room => x >= room.Key.posxMin && x < room.Key.posxMax);
            return EventStateHandler.UsualLookOf(feast);
        }
    }

    /// <summary>Belongs to the building of the floor, so that the pictures come with it.</summary>
    public static void AddTo(ReceptionController floor, Node hall)
    {
        var rooms = floor.Node.Add(new SeasonalRooms { Floor = floor, Hall = hall });
        var walls = hall.AllBelow<Furniture>().Where(furniture => furniture.Tiles != null).ToList();
        IEnumerable<CabinetData> all = floor.Zones.Any(room => Furniture.WallOf(room.cabinetType) != Item.None)
            ? floor.Zones.Concat(Corners(floor, hall))
            : [new(floor.cabinetType, floor.Hall.Left, floor.Hall.Right)];
        foreach (var room in all)
        {
            var wall = walls.Find(wall => wall.Item == Furniture.WallOf(room.cabinetType));
            if (wall == null)
            {
                rooms.Dress(room, EventsDataProvider.GetCurrentEvent());
                continue;
            }
            wall.LookChanged += look => rooms.Dress(room, EventStateHandler.FeastOf(wall.Item, look));
            wall.Wear(SaveManager.GetCustomizationSettings(wall.Item, 0));
        }
    }

    /// <summary>Pieces of the hall that lie beyond the last cabinets.</summary>
    static IEnumerable<CabinetData> Corners(ReceptionController floor, Node hall) =>
        from tile in hall.AllBelow<Sprite>()
        where tile.Picture?.Name.EndsWith("hall-wall", StringComparison.Ordinal) == true
        let place = tile.WorldBounds
        where !floor.Zones.Any(zone => place.Center.X > zone.posxMin && place.Center.X < zone.posxMax)
        select new CabinetData(floor.cabinetType, place.Min.X, place.Max.X);

    void Dress(CabinetData room, Event feast)
    {
        var before = dressed.GetValueOrDefault(room, (Event.None, []));
        if (before.Feast == feast) return;
        foreach (var node in before.Decoration) node.Destroy();
        dressed[room] = (feast, RoomDecoration.PutUp(Hall, room, Floor.Hall.Ceiling, feast));
    }
}
