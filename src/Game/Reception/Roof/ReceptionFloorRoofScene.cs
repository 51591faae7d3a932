using Game.Reception.Halls;
using Game.Reception.Roof.Day;
using Game.Reception.Roof.Skyline;

namespace Game.Reception.Roof;

/// <summary>The terrace on the roof, by day, in the evening and at night.</summary>
[SceneName("ReceptionFloor_Roof")]
public sealed class ReceptionFloorRoofScene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        Root.Add("Camera", new(0, RoofLayout.Hall.CameraY)).Add(new Camera { Background = Color.Hex("#7CC8F8"), Size = RoofLayout.Hall.CameraSize });
        Root.Add(new RoofSoundService(new()));
        Root.Add(new RoofPhysicLayersCollisionService());
        var hall = Root.Add("Hall");
        var sky = new RoofSky(hall);
        yield return null;
        foreach (var _ in Terrace.Build(hall)) yield return null;
        var dollLight = hall.Add("Light on dolls").Add(new Sprite());
        hall.Add(new DollsInTheLight(dollLight));
        var stages = RoofDay.Make(hall, sky, dollLight);
        yield return null;
        var button = Root.AddCanvas("Day").Node.AddButton("ui/buttons/round-neutral", position: new(-110, 300), at: At.Right, name: "Day time");
        var icon = button.Node.AddImage(stages[0].ButtonIcon, new(0, 8), new(92, 92));
        icon.TakesTouches = false;
        Root.Add("Day").Add(new DayTimeChangeService(Root.Add(new DayTimeChangeUIMediator(button, icon)), stages));
    }
}
