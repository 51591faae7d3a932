/*
 * Builds the second floor in two stages. The hall comes first and gives a frame back after each of
 * its parts, and then the floor's controller and the data for returning dolls are added in one go.
 * Both refer to marker nodes under the hall, which the local functions Pose and Return create as
 * they are called.
 */
using Game.Reception.Halls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using static Common.Infrastructure.CabinetType;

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
            Plan = ArcadeLayout.Plan,
            parentForDollPerfab = Root.Add("Persons"),
            cabinetPoses = [Pose(RECEPTION_FLOOR_II, ArcadeLayout.Dancing), Pose(GAME_ROOM, ArcadeLayout.Games),
                Pose(FRESH_BAR, ArcadeLayout.Bar), Pose(GYM, ArcadeLayout.Gym)],
        });
        scripts.avatarBackFromSalonDataHolder = scripts.Node.Add(new BackFromSalonDataHolder
        {
            positions = [Return(GAME_ROOM, ArcadeLayout.Games + 960, 800), Return(FRESH_BAR, ArcadeLayout.Bar + 1340, 980)],
        });

        // Adding 960 and 540 leads from a room's left edge to the middle of a 1920 by 1080 view,
        // whereas Return takes its place as given.
        CabinetPosess Pose(CabinetType cabinet, float x) => new(cabinet, hall.Add("Pose", ArcadeLayout.At(x + 960, 540)));
        BackFromSalonDataHolder.CabinetPosition Return(CabinetType cabinet, float x, float y) =>
            new(cabinet, hall.Add("Return", ArcadeLayout.At(x, y)));
    }
}
