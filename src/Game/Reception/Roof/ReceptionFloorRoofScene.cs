/*
 * Builds the roof in steps, with a pause after the larger ones. The order matters: the terrace
 * must stand before its sellers are collected and before AddFloor looks for places that need a
 * play button, and the light on the dolls and the times of day need the finished floor. AddFloor
 * also turns the layout's return points into nodes, and AddDay adds the button that changes the
 * time of day.
 */
using Game.Reception.Activities;
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Roof.Day;
using Game.Reception.Roof.Skyline;

namespace Game.Reception.Roof;

/// <summary>The terrace on the roof, by day, in the evening and at night.</summary>
[SceneName("ReceptionFloor_Roof")]
public sealed class ReceptionFloorRoofScene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        Root.Add(new RoofSoundService(new()));
        Root.Add(new RoofPhysicLayersCollisionService());
        var hall = Root.Add("Hall");
        var sky = new RoofSky(hall);
        yield return null;
        foreach (var _ in Terrace.Build(hall)) yield return null;
        // The array holds the skeletons that are in the hall at this moment; a lazy query would
        // search again each time it was read.
        var sellers = hall.AllBelow<Skeleton>().ToArray();
        var floor = AddFloor(hall);
        yield return null;
        var dollLight = hall.Add("Light on dolls").Add(new Sprite());
        floor.Node.Add(new DollsInTheLight(dollLight, floor.floorController, sellers));
        AddDay(floor, RoofDay.Make(Root, sky, dollLight));
    }

    ScriptsController AddFloor(Node hall)
    {
        var scripts = Root.AddFloor(new FloorIIController
        {
            Plan = RoofLayout.Plan,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [Pose(CabinetType.RECEPTION_FLOOR_ROOF, 0), .. RoofLayout.Returns.Select(way => Pose(way.Cabinet, way.Place.X))],
        });
        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [.. RoofLayout.Returns.Select(way =>
                new BackFromSalonDataHolder.CabinetPosition(way.Cabinet, hall.Add("Return", way.Place)))],
        });
        // Only places with a camera focus get a play button. Such a place must also have an
        // InActivityPosition, since the button's node is added there.
        scripts.playButtonActivatorController.playButtonData = [.. hall.AllBelow<ActivityTaker>().Where(place => place.CameraFocus != null)
            .Select(place => new PlayButtonData(place.CabinetType,
                place.InActivityPosition!.Add("Play", PlayButtonActivatorController.BesideFace)))];
        return scripts;

        // Only x comes from the caller; the height is the hall's camera height for every cabinet.
        CabinetPosess Pose(CabinetType cabinet, float x) => new(cabinet, hall.Add("Pose", new(x, RoofLayout.Hall.CameraY)));
    }

    void AddDay(ScriptsController floor, DayTimeBlendStage[] stages)
    {
        var canvas = Root.AddCanvas("Day").Node;
        floor.UIController.UIToHide.Add(canvas);
        var button = canvas.AddButton("ui/buttons/round-neutral", position: CornerPlace.Right(0, 1.05f), size: CornerPlace.Size,
            at: At.TopRight, name: "Day time");
        var icon = button.Node.AddImage(stages[0].ButtonIcon, new(0, 5), new(66));
        // The icon lies on the button and would otherwise take touches meant for it.
        icon.TakesTouches = false;
        floor.Node.Add(new DayTimeChangeService(button.Node.Add(new DayTimeChangeUIMediator(button, icon)), stages));
    }
}
