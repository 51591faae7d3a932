using Game.Reception.Halls;
using Game.Reception.Hub;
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
        var persons = Root.Add("Persons");
        var dollLight = hall.Add("Light on dolls").Add(new Sprite());
        persons.Add(new DollsInTheLight(dollLight));
        hall.Add(new DollsInTheLight(dollLight));
        Root.AddFloor(new ReceptionController
        {
            cabinetType = CabinetType.RECEPTION_FLOOR_ROOF,
            Hall = RoofLayout.Hall,
            parentForDollPerfab = persons,
            cabinetPoses = [.. RoofLayout.Zones.Select(zone => new CabinetPosess(zone.cabinetType, hall.Add("Pose", new((zone.posxMin + zone.posxMax) / 2, RoofLayout.Hall.CameraY))))],
            Zones = RoofLayout.Zones,
        }, RoofLayout.Arrivals);
        yield return null;
        var stages = RoofDay.Make(hall, sky, dollLight);
        var button = Root.AddCanvas("Day").Node.AddButton("ui/buttons/round-neutral", position: new(-126, -320), at: At.TopRight, name: "Day time");
        var icon = button.Node.AddImage(stages[0].ButtonIcon, new(0, 8), new(92, 92));
        icon.TakesTouches = false;
        Root.Add("Day").Add(new DayTimeChangeService(Root.Add(new DayTimeChangeUIMediator(button, icon)), stages));
    }
}
