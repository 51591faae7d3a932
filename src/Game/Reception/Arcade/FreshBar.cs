using Game.Reception.Activities.Fixtures;
using Game.Reception.Halls;

namespace Game.Reception.Arcade;

/// <summary>Drinks, fruit, and somebody behind the counter who is glad of every guest.</summary>
static class FreshBar
{
    /// <summary>On this stool a doll is asked what it wants to prepare.</summary>
    public const string FirstStool = "First stool";

    /// <summary>From the foot of the counter to its top.</summary>
    const float Top = 172;

    public static void Build(Stretch room)
    {
        room.Sign("fresh-bar");
        foreach (var x in (ReadOnlySpan<float>)[660, 1260]) room.Put("lamp-on", x, 0, Depth.OnWall + 500);
        room.Hang("fresh-bar-menu", 400, 370, 0.9f);
        room.Hang("neon-drink-on", 1440, 330);
        Icons(room, room.Hang("fresh-bar-shelf", 960, 430), "spots", 58, "grapes", "lemon", "red-apple", "pineapple", "banana", "strawberry", "watermelon", "kiwi-fruit");
        var fridge = room.Stand("fresh-bar-fridge", 1720, 720);
        Icons(room, fridge, "spots", 50, "watermelon", "green-salad", "red-apple", "lemon", "sandwich", "grapes");
        Counter(room);
        Table(room, 240);
        room.Stand("floor1/trash", 1500, 724);
        room.Stand("floor1/garbage-2", 1330, 1000, 0.7f);
        room.Stand("fresh-bar-chair", 1700, 960);
    }

    static void Icons(Stretch room, Node on, string point, float size, params string[] icons)
    {
        for (var i = 0; i < icons.Length; i++) room.Icon(on, icons[i], point, i, size);
    }

    static void Counter(Stretch room)
    {
        var bar = room.Stand("healthy-bar", 900, 850);
        var behind = room.At(1014, 770);
        Seller.AddTo(room.Root, 27, behind, Depth.At(behind.Y));
        room.Item("blender", bar, -310, Top, 0.84f);
        for (var i = 0; i < 3; i++) room.Item($"drink-fresh-{i + 1}", bar, -190 + i * 56, Top - 4, 0.62f);
        for (var i = 0; i < 2; i++) room.Item($"drink-packs-{i * 2 + 1}", bar, 196 + i * 50, Top - 4, 0.6f);
        for (var i = 0; i < 2; i++) room.Item($"drink-soda-{i + 2}", bar, 296 + i * 44, Top - 4, 0.58f);
        Cake(room, bar, 386, Top - 6, "shortcake");
        room.Stand("fresh-bar-chair", 670, 960);
        room.Stand("fresh-bar-chair-1", 900, 960).Name = FirstStool;
        room.Stand("fresh-bar-chair-2", 1130, 960, flip: true);
    }

    static void Cake(Stretch room, Node on, float right, float up, string icon)
    {
        var cake = room.Item($"icons/{icon}", on, right, up, 2);
        cake.Require<Sprite>().Pivot = new(16, 30.5f);
    }

    static void Table(Stretch room, float x)
    {
        room.Stand("fresh-bar-chair-2", x - 130, 900);
        room.Stand("fresh-bar-chair-1", x + 130, 900, flip: true);
        var table = room.Stand("fresh-bar-table", x, 930);
        room.Item("drink-fresh-4", table, -40, 132, 0.62f);
        Cake(room, table, 34, 128, "cookie");
    }
}
