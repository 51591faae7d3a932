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
        var workshops = Array.FindAll(WorkshopsLayout.Rooms, room => room.Cabinet != CabinetType.NONE);
        Root.AddFloor(new ReceptionController
        {
            cabinetType = CabinetType.RECEPTION_FLOOR_IV,
            Hall = WorkshopsLayout.Hall,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [.. workshops.Select(room => new CabinetPosess(room.Cabinet, hall.Add("Pose", new(room.Middle, WorkshopsLayout.Hall.CameraY))))],
            Zones = [.. workshops.Select(room => new CabinetData(room.Cabinet, room.Left, room.Right))],
        }, WorkshopsLayout.Arrivals);
    }
}
