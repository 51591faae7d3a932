using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>The player's home: a wide, warm hall between the cabinets of six masters.</summary>
[SceneName("ReceptionFloor_1")]
public sealed class ReceptionFloor1Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        var camera = Root.Add("Camera", new(0, SalonLayout.Hall.CameraY));
        camera.Add(new Camera { Background = Color.Hex("#F8D0D8"), Size = SalonLayout.Hall.CameraSize });
        var hall = Root.Add("Hall");
        SalonHall.Build(hall);
        yield return null;
        foreach (var room in SalonLayout.Rooms)
        {
            SalonRooms.Build(hall, room);
            yield return null;
        }
    }
}
