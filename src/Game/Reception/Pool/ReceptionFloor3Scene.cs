using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Pool.Swimsuits;
using static Common.Infrastructure.CabinetType;

namespace Game.Reception.Pool;

/// <summary>Sauna, showers, a terrace by the sea, the great pool and a spa. Everybody wears a swimsuit here.</summary>
[SceneName("ReceptionFloor_3")]
public sealed class ReceptionFloor3Scene : Scene
{
    protected override IEnumerable BuildInParts()
    {
        var hall = Root.Add("Hall");
        foreach (var _ in PoolHall.Build(hall)) yield return null;
        var scripts = Root.AddFloor(new FloorIIIController
        {
            Plan = PoolLayout.Plan,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses =
            [
                Pose(RECEPTION_FLOOR_III, PoolLayout.Terrace), Pose(SAUNA, PoolLayout.Sauna + 480),
                Pose(POOL, PoolLayout.Pool + 960), Pose(SPA, PoolLayout.Spa + 960),
            ],
        });
        AddSwimsuitPlace(hall);
        Root.AddSwimsuits(scripts);
        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [Return(SAUNA, PoolLayout.Sauna + 560, 930), Return(POOL, PoolLayout.Pool + 700, 1000),
                Return(SPA, PoolLayout.Spa + 860, 960)],
        });

        CabinetPosess Pose(CabinetType cabinet, float x) => new(cabinet, hall.Add("Pose", PoolLayout.At(x, 540)));
        BackFromSalonDataHolder.CabinetPosition Return(CabinetType cabinet, float x, float y) =>
            new(cabinet, hall.Add("Return", PoolLayout.At(x, y)));
    }

    /// <summary>Adds the mat before the cabin with the swimsuits, and the way that leads there from the elevator's doors.</summary>
    static void AddSwimsuitPlace(Node hall)
    {
        var start = hall.Add("SwimsuitPos", PoolLayout.Elevator - new Vector2(0, 1.3f));
        start.Add("Mat").WorldPosition = PoolLayout.At(PoolLayout.Entrance + 710, 840);
    }
}
