/*
 * Builds the salon floor in steps: BuildInParts yields after the shared hall and again after each
 * cabinet, so whoever runs the iterator can do other work in between. SalonHall and SalonRooms
 * make the nodes, and SalonLayout says where they go. Once every cabinet stands, the floor's
 * scripts are added and given lists made from the collected CabinetNodes, so this second half
 * depends on the whole loop.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Lessons;
using Game.Reception.Salon.EggCatching;
using Game.Reception.Salon.Furniture;
using Game.Reception.Visits;

namespace Game.Reception.Salon;

/// <summary>The player's home: a wide, warm hall between the cabinets of six masters.</summary>
[SceneName("ReceptionFloor_1")]
public sealed class ReceptionFloor1Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        // Comes before the cabinets, because SalonRooms.Build asks SaveManager about each of them.
        ResetSaves.Check();
        var hall = Root.Add("Hall");
        SalonHall.Build(hall);
        // The hall holds only its own furniture at this point; the cabinets are added below the
        // same node later, and each brings its things to life under its own CabinetType.
        Furnishings.BringToLife(hall, CabinetType.RECEPTION_FLOOR_I, SalonThings.All);
        yield return null;
        var cabinets = new List<CabinetNodes>();
        foreach (var room in SalonLayout.Rooms)
        {
            cabinets.Add(SalonRooms.Build(hall, room));
            yield return null;
        }
        var scripts = Root.AddFloor(new FloorIController
        {
            Plan = SalonLayout.Plan,
            Machine = hall.GetBelow<CoffeMashineBlockerController>(),
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [.. SalonLayout.Rooms.Select(room =>
                new CabinetPosess(room.Cabinet, hall.Add("Pose", new(room.Middle, SalonLayout.Hall.CameraY))))],
        });
        scripts.Node.Add(new EggsGameLoader());
        scripts.floorController.elevatorController!.AddLock(SalonLayout.ElevatorKey);
        Root.Add("Elevator lesson").Add<TutorialForElevator>();
        scripts.cabinetsActivationController = scripts.Node.Add(new CabinetsActivationController
        {
            leftBlockers = Side(-1), rightBlockers = Side(1), allMasters = scripts.floorController.masters,
        });

        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [.. cabinets.Select(cabinet => new BackFromSalonDataHolder.CabinetPosition(cabinet.Room.Cabinet, cabinet.Return))],
        });
        scripts.playButtonActivatorController.playButtonData = [
            .. cabinets.Select(cabinet => new PlayButtonData(cabinet.Room.Cabinet, cabinet.Play))];

        Root.AddVisits(scripts, hall);
        FirstPlay.AddTo(Root, scripts);

        // Keeps the order of SalonLayout.Rooms, so Side(-1) gives the blockers of FITTING,
        // CREATE_CLOTH and CREATE_ACCESSORY, from the hall outwards.
        List<RoomBlockerController> Side(int side) =>
            [.. cabinets.Where(cabinet => cabinet.Room.Side == side).Select(cabinet => cabinet.Blocker)];
    }
}
