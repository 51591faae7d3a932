/*
 * Defines one scene per floor for choosing looks, each handing its base class a floor plan and a
 * routine that furnishes the hall. Arcade, pool and workshops pass their hall's builder directly,
 * while salon and roof wrap several steps in a Furnish iterator that yields between them. Only the
 * salon changes which things count as closed.
 */
using Game.Reception.Activities;
using Game.Reception.Arcade;
using Game.Reception.Pool;
using Game.Reception.Roof;
using Game.Reception.Roof.Skyline;
using Game.Reception.Salon;
using Game.Reception.Workshops;

namespace Game.Reception.Customization.Choosing;

[SceneName("ReceptionFloor_1_Customization")]
sealed class SalonCustomizationScene() : CustomizationScene(SalonLayout.Plan, Furnish)
{
    static IEnumerable Furnish(Node hall)
    {
        SalonHall.Build(hall);
        Furnishings.BringToLife(hall, CabinetType.RECEPTION_FLOOR_I, SalonThings.All);
        yield return null;
        foreach (var room in SalonLayout.Rooms)
        {
            var cabinet = SalonRooms.Build(hall, room);
            // Reads the same saved state as IsClosed, so what the blocker shows and what can be
            // chosen agree for each room.
            cabinet.Blocker.ShowHiddenObjects(SaveManager.ActiveCabinet((int)room.Cabinet));
            cabinet.Ball.Active = false;
            yield return null;
        }
    }

    /// <summary>Treats all things of a closed cabinet as closed, because it is furnished only after its master has come.</summary>
    protected override bool IsClosed(CustomizedItem item) => base.IsClosed(item)
        || Array.Exists(SalonLayout.Rooms,
            room => FurnitureNames.WallOf(room.Cabinet) == item.Item && !SaveManager.ActiveCabinet((int)room.Cabinet));
}

[SceneName("ReceptionFloor_2_Customization")]
sealed class ArcadeCustomizationScene() : CustomizationScene(ArcadeLayout.Plan, ArcadeHall.Build);

[SceneName("ReceptionFloor_3_Customization")]
sealed class PoolCustomizationScene() : CustomizationScene(PoolLayout.Plan, PoolHall.Build);

[SceneName("ReceptionFloor_4_Customization")]
sealed class WorkshopsCustomizationScene() : CustomizationScene(WorkshopsLayout.Plan, WorkshopsHall.Build);

[SceneName("ReceptionFloor_Roof_Customization")]
sealed class RoofCustomizationScene() : CustomizationScene(RoofLayout.Plan, Furnish)
{
    static IEnumerable Furnish(Node hall)
    {
        _ = new RoofSky(hall);
        yield return null;
        // Passes on each step of the terrace's builder, so that its pauses become pauses of this
        // routine too.
        foreach (var part in Terrace.Build(hall)) yield return part;
    }
}
