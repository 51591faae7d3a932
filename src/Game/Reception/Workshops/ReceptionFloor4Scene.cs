/*
 * Builds the fourth floor of the reception in steps. The house comes first, one part for each
 * yield, then the floor controller with its camera poses, and last the play buttons and the
 * positions for dolls that come back. Those last two are made from the places found below the hall
 * node, so the hall must be complete before they are looked up.
 */
using Game.Reception.Activities.Places;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;

namespace Game.Reception.Workshops;

/// <summary>Five workshops to relax in, between two quiet corners.</summary>
[SceneName("ReceptionFloor_4")]
public sealed class ReceptionFloor4Scene : Scene
{
    /// <summary>The height of the play button above the place of the doll that is about to begin.</summary>
    const float PlayHeight = 4.8f;

    protected override IEnumerable BuildInParts()
    {
        var hall = Root.Add("Hall");
        foreach (var _ in WorkshopsHall.Build(hall)) yield return null;
        Node Pose(float x) => hall.Add("Pose", new(x, WorkshopsLayout.Hall.CameraY));
        // Garden, Elevator and Tea share the floor's own cabinet, so they are filtered out and
        // that cabinet gets one pose, at x 0.
        var scripts = Root.AddFloor(new FloorIIController
        {
            Plan = WorkshopsLayout.Plan,
            FirstPlace = WorkshopsLayout.BesideBonsai,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses =
            [
                new(CabinetType.RECEPTION_FLOOR_IV, Pose(0)),
                .. WorkshopsLayout.Rooms.Where(room => room.Cabinet != CabinetType.RECEPTION_FLOOR_IV)
                    .Select(room => new CabinetPosess(room.Cabinet, Pose(room.Middle))),
            ],
        });
        // AddStart gives a place its camera focus. Whatever has one must also have both activity
        // positions, which are read below without a null check.
        var starts = hall.AllBelow<Place>().Where(place => place.CameraFocus != null).ToArray();
        scripts.playButtonActivatorController.playButtonData = [
            .. starts.Select(place => new PlayButtonData(place.CabinetType, place.InActivityPosition!.Add("Play", new(0, PlayHeight))))];
        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [.. starts.Select(place =>
                new BackFromSalonDataHolder.CabinetPosition(place.CabinetType, place.NearActivityPosition!))],
        });
    }
}
