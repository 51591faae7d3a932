using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Hub.Music;
using static Game.Infrastructure.CabinetType;

namespace Game.Reception.Arcade;

/// <summary>Games, a dance floor, a bar with fresh drinks, and a gym, all in the light of coloured lamps.</summary>
[SceneName("ReceptionFloor_2")]
public sealed class ReceptionFloor2Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        var hall = Root.Add("Hall");
        foreach (var _ in ArcadeHall.Build(hall)) yield return null;
        var scripts = Root.AddFloor(new FloorIIController
        {
            cabinetType = RECEPTION_FLOOR_II,
            Hall = ArcadeLayout.Hall,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [Pose(RECEPTION_FLOOR_II, ArcadeLayout.Dancing), Pose(GAME_ROOM, ArcadeLayout.Games),
                Pose(FRESH_BAR, ArcadeLayout.Bar), Pose(GYM, ArcadeLayout.Gym)],
            Zones = ArcadeLayout.Zones,
        }, ArcadeLayout.Arrivals);
        Root.AddElevator(scripts.floorController, ArcadeLayout.Elevator, "floor2");
        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [Return(GAME_ROOM, ArcadeLayout.Games + 960, 800), Return(FRESH_BAR, ArcadeLayout.Bar + 1340, 980)],
        });
        scripts.Node.Add(new MusicPlayer("arcade"));

        CabinetPosess Pose(CabinetType cabinet, float x) => new(cabinet, hall.Add("Pose", ArcadeLayout.At(x + 960, 540)));
        BackFromSalonDataHolder.CabinetPosition Return(CabinetType cabinet, float x, float y) =>
            new(cabinet, hall.Add("Return", ArcadeLayout.At(x, y)));
    }
}
