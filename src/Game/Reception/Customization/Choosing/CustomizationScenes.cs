using Game.Reception.Activities;
using Game.Reception.Arcade;
using Game.Reception.Halls;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Pool;
using Game.Reception.Roof;
using Game.Reception.Roof.Skyline;
using Game.Reception.Salon;
using Game.Reception.Workshops;

namespace Game.Reception.Customization.Choosing;

[SceneName("ReceptionFloor_1_Customization")]
sealed class SalonCustomizationScene : CustomizationScene
{
    protected override CabinetType Floor => CabinetType.RECEPTION_FLOOR_I;
    protected override HallLayout Layout => SalonLayout.Hall;
    protected override IReadOnlyList<CabinetData> Zones => SalonLayout.Zones;
    protected override (Vector2, string) Elevator => (SalonLayout.Elevator, "room");
    protected override string Tune => "Salon Music 0 Loop";

    protected override IEnumerable Furnish(Node hall)
    {
        SalonHall.Build(hall);
        Furnishings.BringToLife(hall, Floor, SalonThings.All);
        yield return null;
        foreach (var room in SalonLayout.Rooms)
        {
            var cabinet = SalonRooms.Build(hall, room);
            cabinet.Blocker.ShowHiddenObjects(SaveManager.ActiveCabinet((int)room.Cabinet));
            cabinet.Ball.Active = false;
            yield return null;
        }
    }

    /// <summary>A closed cabinet is furnished after its master has come.</summary>
    protected override bool IsClosed(CustomizedItem item) => base.IsClosed(item)
        || Array.Exists(SalonLayout.Rooms,
            room => Furnishing.WallOf(room.Cabinet) == item.Item && !SaveManager.ActiveCabinet((int)room.Cabinet));
}

[SceneName("ReceptionFloor_2_Customization")]
sealed class ArcadeCustomizationScene : CustomizationScene
{
    protected override CabinetType Floor => CabinetType.RECEPTION_FLOOR_II;
    protected override HallLayout Layout => ArcadeLayout.Hall;
    protected override IReadOnlyList<CabinetData> Zones => ArcadeLayout.Zones;
    protected override (Vector2, string) Elevator => (ArcadeLayout.Elevator, "floor2");
    protected override string Tune => "arcade";

    protected override IEnumerable Furnish(Node hall) => ArcadeHall.Build(hall);
}

[SceneName("ReceptionFloor_3_Customization")]
sealed class PoolCustomizationScene : CustomizationScene
{
    protected override CabinetType Floor => CabinetType.RECEPTION_FLOOR_III;
    protected override HallLayout Layout => PoolLayout.Hall;
    protected override IReadOnlyList<CabinetData> Zones => PoolLayout.Zones;
    protected override (Vector2, string) Elevator => (PoolLayout.Elevator, "floor3");
    protected override string Tune => "pool";

    protected override IEnumerable Furnish(Node hall) => PoolHall.Build(hall);
}

[SceneName("ReceptionFloor_4_Customization")]
sealed class WorkshopsCustomizationScene : CustomizationScene
{
    protected override CabinetType Floor => CabinetType.RECEPTION_FLOOR_IV;
    protected override HallLayout Layout => WorkshopsLayout.Hall;
    protected override IReadOnlyList<CabinetData> Zones =>
        [.. WorkshopsLayout.Rooms.Select(room => new CabinetData(room.Cabinet, room.Left, room.Right))];
    protected override (Vector2, string) Elevator => (WorkshopsLayout.At(4040, 650), "floor4");
    protected override string Tune => "workshops";

    protected override IEnumerable Furnish(Node hall) => WorkshopsHall.Build(hall);
}

[SceneName("ReceptionFloor_Roof_Customization")]
sealed class RoofCustomizationScene : CustomizationScene
{
    protected override CabinetType Floor => CabinetType.RECEPTION_FLOOR_ROOF;
    protected override HallLayout Layout => RoofLayout.Hall;
    protected override IReadOnlyList<CabinetData> Zones => RoofLayout.Zones;
    protected override (Vector2, string) Elevator => (RoofLayout.Elevator, "roof");
    protected override string Tune => "Salon Music 3 Loop";

    protected override IEnumerable Furnish(Node hall)
    {
        _ = new RoofSky(hall);
        yield return null;
        foreach (var part in Terrace.Build(hall)) yield return part;
    }
}
