using Game.Reception.Halls;

namespace Game.Reception.Salon;

/// <summary>What stands in several of the salon's rooms.</summary>
static class SalonDecor
{
    /// <summary>Adds a plant that sways when it is brushed.</summary>
    public static void Plant(this Stretch room, float x, float y, float scale = 1) =>
        room.Stand("room/plant", x, y, scale).Add(new SwayWhenBrushed { Foot = 0.3f });

    /// <summary>Adds a chandelier that always swings a little, with its light on the wall.</summary>
    public static void CeilingLight(this Stretch room, float x)
    {
        var light = room.Put("room/ceiling-light", x, HallLayout.FirstRow - 70, FloorDepth.OnWall + 600, 0.8f);
        light.Add(new Swings());
        Stretch.Glow(light, new(0, -2.3f), new(1.5f, 0.9f));
    }
}
