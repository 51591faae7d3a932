using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>Raked sand before the open doors to the garden.</summary>
static class RockGarden
{
    public static void Build(Stretch room)
    {
        room.Wall("rock-garden", 480);
        room.Hang("garden-doors", 548, 604);
        room.Lantern(1, 110);
        room.Stand("rock-garden-table", 226, 738);
        room.Put("stand-mat", 520, 752, Depth.Rug);
        room.Put("sand-garden", 480, 910, Depth.Rug + 10);
    }
}
