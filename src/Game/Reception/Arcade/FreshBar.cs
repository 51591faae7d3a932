using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;

namespace Game.Reception.Arcade;

/// <summary>The bar, with drinks, fruit and a seller who is glad of every guest.</summary>
static class FreshBar
{
    /// <summary>The name of the stool on which a doll is asked what it wants to prepare.</summary>
    public const string FirstStool = "First stool";

    /// <summary>The height of the counter, from its foot to its top.</summary>
    const float Top = 172;

    /// <summary>Stands for a spot that stays empty.</summary>
    const string None = "";

    public static void Build(Stretch room)
    {
        room.Sign("fresh-bar");
        foreach (var x in (ReadOnlySpan<float>)[660, 1260]) room.Put("lamp-on", x, HallLayout.FirstRow - 80, FloorDepth.OnWall + 500);
        room.Hang("fresh-bar-menu", 400, 370, 0.9f);
        room.Hang("neon-drink-on", 1440, 330);
        // nothing lies where the pin and the seller would hide it, because dolls wish for all of it
        Icons(room, room.Hang("fresh-bar-shelf", 960, 430, 1.12f), "spots", 76, "grapes", None, "red-apple", "pineapple", None, None,
            "watermelon", "kiwi-fruit");
        var fridge = room.Stand("fresh-bar-fridge", 1720, 720, 1.2f);
        Icons(room, fridge, "spots", 50, "watermelon", "green-salad", "red-apple", "lemon", "sandwich", "grapes");
        Counter(room);
        Table(room, 240);
        room.Stand("floor1/trash", 1500, 724);
        room.Stand("floor1/garbage-2", 1390, 960);
        room.Stand("fresh-bar-chair", 1700, 960, Stretch.ForDolls);
    }

    static void Icons(Stretch room, Node on, string point, float size, params string[] icons)
    {
        for (var i = 0; i < icons.Length; i++)
            if (icons[i] != None) room.Icon(on, icons[i], point, i, size);
    }

    static void Counter(Stretch room)
    {
        var bar = room.Stand("healthy-bar", 900, 850);
        var behind = room.At(1014, 770);
        Seller.AddTo(room.Root, 27, behind, FloorDepth.At(behind.Y));
        room.Item("blender", bar, -386, Top);
        for (var i = 0; i < 3; i++) room.Item($"drink-fresh-{i + 1}", bar, -222 + i * 74, Top - 4, 0.86f);
        for (var i = 0; i < 2; i++) room.Item($"drink-packs-{i * 2 + 1}", bar, 176 + i * 64, Top - 4, 0.84f);
        for (var i = 0; i < 2; i++) room.Item($"drink-soda-{i + 2}", bar, 300 + i * 56, Top - 4, 0.82f);
        room.Icon("icons/shortcake", bar, -303, Top - 6); // not on the right, where those stand who come from a game
        room.Stand("fresh-bar-chair", 660, 960, Stretch.ForDolls);
        room.Stand("fresh-bar-chair-1", 900, 960, Stretch.ForDolls).Name = FirstStool;
        room.Stand("fresh-bar-chair-2", 1140, 960, Stretch.ForDolls, flip: true);
    }

    static void Table(Stretch room, float x)
    {
        room.Stand("fresh-bar-chair-2", x - 150, 900, Stretch.ForDolls);
        room.Stand("fresh-bar-chair-1", x + 150, 900, Stretch.ForDolls, flip: true);
        var table = room.Stand("fresh-bar-table", x, 930, 1.15f);
        room.Item("drink-fresh-4", table, -42, 132, 0.86f);
        room.Icon("icons/cookie", table, 36, 128);
    }
}
