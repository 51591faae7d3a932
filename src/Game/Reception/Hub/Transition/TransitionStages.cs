using Game.Reception.Arcade;
using Game.Reception.Halls;

namespace Game.Reception.Hub.Transition;

/// <summary>The rooms behind the choice of a game. They are three tiles wide, so that also the widest screens are filled.</summary>
static class TransitionStages
{
    public const float Width = 2880, Middle = Width / 2;

    public static void GameRoom(Stretch room)
    {
        Tiles(room, "game-room");
        room.Sign("game-room", Middle, ceiling: 0);
        room.Spotlights(Middle - 330, 980, ArcadeColors.Pink, ArcadeColors.Ice, ceiling: 0);
        room.Spotlights(Middle + 330, 980, ArcadeColors.Lime, ArcadeColors.Pink, ceiling: 0);
        room.Seat("game-room-armchair", Middle - 560, 1000);
        room.Seat("game-room-armchair", Middle + 560, 1000);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) room.Hang("neon-star-on", Middle + side * 640, 180);
    }

    public static void Pool(Stretch room)
    {
        var pool = new Stretch(room.Root, "floor3", room.At(0, 0));
        Reception.Pool.PoolHall.Glass(pool, 0, [250, 700], null, (300, 150));
        Reception.Pool.PoolHall.Glass(pool, 960, [90, 880], 620, (250, 130), (720, 180));
        Reception.Pool.PoolHall.Glass(pool, 1920, [300, 760], null, (500, 160));
        pool.Put("bath-mat-2", Middle, 1006, FloorDepth.Rug, 0.8f);
        pool.Stand("chaise-lounge-1", Middle - 600, 960);
        pool.Stand("chaise-lounge-2", Middle + 600, 960);
        Reception.Pool.PoolHall.OnFloor(pool, "volleyball", Middle - 290, 990, 84);
        Reception.Pool.PoolHall.OnFloor(pool, "ring-buoy", Middle + 290, 1000, 92);
    }

    public static void FreshBar(Stretch room)
    {
        Tiles(room, "fresh-bar");
        room.Sign("fresh-bar", Middle, ceiling: 0);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) room.Put("lamp-on", Middle + side * 420, 0, FloorDepth.OnWall + 500);
        var bar = room.Stand("healthy-bar", Middle, 1052);
        string[] drinks = ["drink-fresh-1", "drink-fresh-2", "drink-fresh-3", "drink-soda-1", "drink-packs-2", "drink-fresh-4"];
        for (var i = 0; i < drinks.Length; i++) room.Item(drinks[i], bar, i < 3 ? -330 + i * 62 : 206 + (i - 3) * 62, 168, 0.66f);
        room.Stand("fresh-bar-chair-1", Middle - 680, 1000);
        room.Stand("fresh-bar-chair-2", Middle + 680, 1000);
    }

    static void Tiles(Stretch room, string name)
    {
        for (var x = 0; x < Width; x += 960) room.Tile($"{name}-background", $"{name}-floor", x);
    }
}
