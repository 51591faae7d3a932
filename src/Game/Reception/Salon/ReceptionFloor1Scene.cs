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
            Show(SalonRooms.Build(hall, room));
            yield return null;
        }
    }

    static void Show(CabinetNodes cabinet)
    {
        var isOpen = SaveManager.GetActiveCabinets().Contains((int)cabinet.Room.Cabinet);
        cabinet.Inside.Active = cabinet.Master.Node.Active = isOpen;
        cabinet.Front.Node.Active = cabinet.Ball.Node.Active = !isOpen;
        if (cabinet.Room.Order > 0) return;
        cabinet.Front.SetNext(true);
        cabinet.Ball.Offer();
    }
}
