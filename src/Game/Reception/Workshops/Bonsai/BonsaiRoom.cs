/*
 * Furnishes a workshop stretch around a little tree: wall and hangings, a table that carries pot
 * and tree, steps, a start point for "BonsaiGrowing", and a bench with tools. Build keeps the
 * nodes of table, bench and pouf, because the things that belong on them are attached through
 * those nodes and so must come later.
 */
using Game.Reception.Halls;

namespace Game.Reception.Workshops.Bonsai;

/// <summary>The workshop with an old little tree and all that the tree needs.</summary>
static class BonsaiRoom
{
    public static void Build(Stretch room)
    {
        room.Wall("bonsai", 400);
        room.Hang("moon-window", 400, 296, 0.76f);
        room.Hang("bonsai-shelf", 774, 300);
        room.Hang("scroll", 112, 190, 0.9f).Add(new SwayWhenBrushed { Hangs = true, Most = 20 });
        var table = room.Stand("bonsai-table", 400, 770);
        room.On(table, "pot", "bonsai-pot", 1).Scale = new(1.3f);
        var tree = room.Part(table, "bonsai-tree", new(0, -118), 2);
        tree.Scale = new(1.5f);
        tree.Add(new SwayWhenBrushed { Foot = 0.35f, Most = 30 });
        // The steps stand 132 to the left and right of the table's middle at 400.
        foreach (var x in (ReadOnlySpan<float>)[268, 532]) room.Stand("bonsai-step", x, 798);
        room.AddStart(96, 860, TakerType.BONSAI_TABLE, "BonsaiGrowing", toRight: true,
            Floor4CameraIndents.BonsaiCameraPosOnTableFocus, Floor4CameraIndents.BonsaiCameraSizeOnTableFocus);
        var bench = room.Stand("bonsai-bench", 730, 985, 1.15f);
        string[] tools = ["watering-can", "bonsai-spray-1", "bonsai-spray-0", "soil-pack"];
        // Each tool takes the place of the same index in the bench's art, so the art needs at
        // least four places; subtracting 210 turns a place's X into an offset on the bench.
        for (var i = 0; i < tools.Length; i++)
            room.Item(tools[i], bench, ArtPoints.All("floor4/bonsai-bench", "places")[i].X - 210, 74, 0.96f);
        room.Bamboo(900, 724);
        var pouf = room.Stand("pouf", 420, 990);
        room.Item("icons/teddy-bear", pouf, 0, 66, 3.2f);
    }
}
