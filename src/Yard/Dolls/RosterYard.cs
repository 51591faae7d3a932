/*
 * Sets up a hall in which saved dolls can be brought in and sent home. Build first makes sure that
 * there are saved dolls, then adds the room, a gift to tap, the floor with its roster, and last
 * the creation part, which needs both the roster and the money counter.
 */
namespace Yard.Dolls;

/// <summary>A hall with the row of dolls, the counter and everything with which dolls are made, bought, brought in and sent home.</summary>
public sealed class RosterYard : Scene
{
    /// <summary>
    /// Five places, as many as RosterFloor.MaxDollsInScene allows; their heights alternate between
    /// two rows.
    /// </summary>
    static readonly Vector2[] places = [new(-6, -2.6f), new(-3, -3.2f), new(0, -2.6f), new(3, -3.2f), new(6, -2.6f)];

    protected override void Build()
    {
        // Runs before the roster is made, so that the first dolls are already saved by then.
        GiveFirstDolls();
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E2") });
        BuildHall();
        var gift = Root.Add("Gift", new(5.4f, -1.5f));
        gift.Scale = new(4);
        gift.Add(new Sprite("icons/wrapped-gift", -960));
        gift.Add(new BoxCollider { IsTrigger = true });
        gift.Add(new RosterGift());
        var floor = Root.Add("Hall").Add(new RosterFloor());
        var roster = Root.AddRoster(floor, places);
        // Floor and roster refer to each other: the floor is made first and handed to AddRoster,
        // and only then can it be given the roster.
        floor.Roster = roster;
        var counter = Root.AddCanvas("Money", 50).Node.AddFloorCounter();
        Root.AddCreation(roster, counter);
    }

    /// <summary>Adds some dolls to try, if the player has none.</summary>
    static void GiveFirstDolls()
    {
        // A single saved doll is enough to leave the player's save untouched.
        if (SaveManager.GetSkinCount() > 0) return;
        for (var id = 0; id < 7; id++)
        {
            SaveManager.SetSkinVariant(ReadyDolls.Look(id));
            SaveManager.SetSiblingIndex(id, id, DollTypeBuy.Common);
            // The remainder plus one runs through 1, 2, 3 and begins again, so ids 0 to 6 get 1,
            // 2, 3, 1, 2, 3, 1.
            SaveManager.SetDollTypeBuy(id, (DollTypeBuy)(id % 3 + 1));
        }
    }

    void BuildHall()
    {
        var room = Root.Add("Room");
        room.AddRoom();
        Put(room, "room/window", -5, 2.4f, -990);
        Put(room, "room/window", 5, 2.4f, -990);
        Put(room, "room/rug", 0, -3.3f, -980);
        // The back and front of the sofa share one place and differ by one in order, which leaves
        // no free order between them.
        Put(room, "room/sofa-back", 0, -0.6f, -970);
        Put(room, "room/sofa-front", 0, -0.6f, -969);
        Put(room, "room/plant", 8.6f, -0.2f, -970);
        Put(room, "room/floor-lamp", -8.6f, 0, -970);
    }

    static void Put(Node room, string picture, float x, float y, int order) => room.Add(picture, new(x, y)).Add(new Sprite(picture, order));
}
