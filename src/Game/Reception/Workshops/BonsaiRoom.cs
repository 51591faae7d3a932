/*
 * Places the furniture of a bonsai workshop on the given stretch; pot and tree hang on the table's
 * node, so the table must be created before them.
 */
using Game.Reception.Halls;

namespace Game.Reception.Workshops;

/// <summary>An old little tree, and all that it needs.</summary>
static class BonsaiRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("bonsai", 400);
        room.Hang("moon-window", 400, 296, 0.76f);
        room.Hang("bonsai-shelf", 774, 268);
        room.Hang("scroll", 112, 150, 0.9f);
        var table = room.Stand("bonsai-table", 400, 770);
        // The pot is scaled through its own node, independently of the tree's 1.5.
        var pot = room.On(table, "pot", "bonsai-pot", 1);
        pot.Scale = new(1.3f);
        room.Part(table, "bonsai-tree", new(0, -118), 2).Scale = new(1.5f);
        room.Stand("bonsai-bench", 746, 890);
        room.Bamboo(900, 724);
        room.Stand("pouf", 470, 960);
    }
}
