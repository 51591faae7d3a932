using Game.Reception.Halls;
using Game.Reception.Hub;

namespace Game.Reception.Workshops;

/// <summary>Five workshops to relax in, between two quiet corners.</summary>
[SceneName("ReceptionFloor_4")]
public sealed class ReceptionFloor4Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        var hall = Root.Add("Hall");
        foreach (var _ in WorkshopsHall.Build(hall)) yield return null;
        var workshops = Array.FindAll(WorkshopsLayout.Rooms, room => room.Cabinet != CabinetType.RECEPTION_FLOOR_IV);
        CabinetPosess Pose(CabinetType cabinet, float x) => new(cabinet, hall.Add("Pose", new(x, WorkshopsLayout.Hall.CameraY)));
        var floor = new FloorIIController
        {
            cabinetType = CabinetType.RECEPTION_FLOOR_IV,
            Hall = WorkshopsLayout.Hall,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [Pose(CabinetType.RECEPTION_FLOOR_IV, 0), .. workshops.Select(room => Pose(room.Cabinet, room.Middle))],
            Zones = [.. WorkshopsLayout.Rooms.Select(room => new CabinetData(room.Cabinet, room.Left, room.Right))],
        };
        Root.AddFloor(floor, WorkshopsLayout.Arrivals);
        floor.elevatorController = Root.AddElevator(floor, WorkshopsLayout.At(4040, 650), "floor4");
    }
}
